import { PhoneOrEmail } from '@/basics/contact';
import { firstBroken, isEmpty } from '@/shop/validators/rules';

const SHORTEST_PASSWORD = 8;

export const checkContact = (contact: string) =>
  firstBroken([isEmpty(contact), 'Isi email atau nomor HP Anda']) ?? PhoneOrEmail(contact).err;

const checkNewPassword = (password: string) =>
  firstBroken(
    [isEmpty(password), 'Kata sandi tidak boleh kosong'],
    [password.length < SHORTEST_PASSWORD, `Kata sandi minimal ${SHORTEST_PASSWORD} karakter`],
  );

export const checkSignIn = ({ contact, password }: { contact: string; password: string }) => ({
  contact: checkContact(contact),
  password: firstBroken([isEmpty(password), 'Kata sandi tidak boleh kosong']),
});

interface NewAccount {
  name: string;
  email: string;
  phone: string;
  password: string;
}

export const checkSignUp = ({ name, email, phone, password }: NewAccount) => ({
  name: firstBroken([isEmpty(name), 'Nama lengkap tidak boleh kosong']),
  email: firstBroken(
    [isEmpty(email), 'Email tidak boleh kosong'],
    [!PhoneOrEmail(email).email, 'Email tidak valid'],
  ),
  phone: firstBroken(
    [isEmpty(phone), 'Nomor HP tidak boleh kosong'],
    [!PhoneOrEmail(phone).phone, 'Nomor HP tidak valid'],
  ),
  password: checkNewPassword(password),
});

export const checkNewSecret = ({ otp, password }: { otp: string; password: string }) => ({
  otp: firstBroken([isEmpty(otp), 'Isi kode yang kami kirim']),
  password: checkNewPassword(password),
});
