import { isEmail } from '@/basics/contact';
import type { Enquiry } from '@/types/account';
import { firstBroken, isEmpty, phoneRules } from './rules';

const SHORTEST_PHONE = 5;

/** The business enquiry form. */
export const b2bConstraints = ({ email, name, phone, message }: Partial<Enquiry>) =>
  firstBroken(
    [isEmpty(email), 'Email tidak boleh kosong'],
    [!isEmail(email), 'Email tidak valid'],
    [isEmpty(name), 'Nama tidak boleh kosong'],
    ...phoneRules(phone, SHORTEST_PHONE),
    [isEmpty(message), 'Pesan tidak boleh kosong'],
  );
