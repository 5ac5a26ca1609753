import { startPhone } from '../nodePhone/startPhone.mjs';

const REASON = 'Kakinya patah satu saat dibuka';
const takenPhoto = { link: 'file:///cache/ImagePicker/taken.jpeg' };
const chosenPhoto = { link: 'content://media/picker/1' };

/** Android kills the app while another one is in front, and restarts it with that one's result. */
const startAgain = (phone, opening) => startPhone('android', { on: phone.end(), ...opening });

async function signedIn(route) {
  const phone = await startPhone('android');
  await phone.signIn();
  await phone.open(route);
  return phone;
}

/**
 * Files a return while Android kills the app at each step. If the app loses an entry, a later tap
 * fails.
 */
async function returnSofa() {
  let phone = await signedIn('ReturnRefundPage');
  await phone.tap(/^Kembalikan .*Sofa/);
  await phone.tap('Selanjutnya');
  await phone.tap('Pilih alasan pengembalian');
  await phone.tap(/rusak/);
  await phone.type('Detail Alasan', REASON);
  await phone.tap('Selanjutnya');

  phone.setCamera('stays');
  await phone.tap(/^Foto keseluruhan/);
  phone = await startAgain(phone, takenPhoto);
  await phone.tap('Gunakan Foto');
  phone.setCamera('gives');
  await phone.tap(/^Foto kerusakan/);
  await phone.tap('Gunakan Foto');
  await phone.tap(/^Foto kondisi/);
  await phone.leave();
  phone = await startAgain(phone);
  await phone.tap('Gunakan Foto');
  await phone.tap('Selanjutnya');
  await phone.tap('Pilih metode pengembalian');
  await phone.tap('Pengembalian Dana');
  await phone.tap('Selanjutnya');
  await phone.leave();
  phone = await startAgain(phone, { notification: { page_type: 'wishlist' } });
  await phone.goBack();

  const { network } = phone;
  let isSent = false;
  network.breaksOff = ({ path }) => {
    isSent ||= path.endsWith('/refund/request');
    return isSent && path.includes('/refund/');
  };
  await phone.tap('Selanjutnya');
  await phone.leave();
  network.breaksOff = () => false;
  phone = await startAgain(phone);
  await phone.tap('Selanjutnya');
  const sent = (await network.backend.requests()).filter(({ path }) =>
    path.endsWith('/refund/request'),
  );
  const { returns } = await network.backend.data();
  const sofaReturns = Object.values(returns).filter(({ item }) => /Sofa/.test(item.name));
  if (sofaReturns.length !== 1 || !JSON.stringify(sent[0].body).includes(REASON))
    throw new Error(`The return was made ${sofaReturns.length} times: ${JSON.stringify(sent)}`);
  phone.end();
}

async function reviewSofa() {
  let phone = await signedIn('ReviewRatingPage');
  await phone.tap('Beri Ulasan');
  await phone.tap('4 bintang');
  await phone.type('Ulasan Anda', REASON);
  phone.setCamera('stays');
  await phone.tap('Tambah foto 1');
  phone = await startAgain(phone, chosenPhoto);
  await phone.tap('Gunakan Foto');
  await phone.tap('Kirim Ulasan');
  const { reviews } = await phone.network.backend.data();
  const review = Object.values(reviews).find(({ description }) => description === REASON);
  if (review?.rating !== 4 || review.review_images.length !== 1)
    throw new Error(`The review is ${JSON.stringify(review)}`);
  await phone.leave();
  phone = await startAgain(phone);
  if (phone.openRoutes().length > 1)
    throw new Error('The app reopens a form that was already sent');
  phone.end();
}

/** Replaces two photos of a return; the one between them stays. */
async function replacePhotos() {
  let phone = await signedIn('EditRefundStatusImagePage');
  phone.setCamera('gives');
  await phone.tap('Ubah Foto');
  await phone.tap('Gunakan Foto');
  await phone.tap('Pilih foto 3');
  phone.setCamera('stays');
  await phone.tap('Ubah Foto');
  phone = await startAgain(phone, takenPhoto);
  const { backend } = phone.network;
  const photosNow = async () =>
    Object.values((await backend.data()).returns)[0].item.images.map(({ image_url }) => image_url);
  const before = await photosNow();
  await phone.tap('Gunakan Foto');
  await phone.tap('Kirim');
  const isNew = (await photosNow()).map((photo, index) => photo !== before[index]);
  if (isNew.join() !== 'true,false,true') throw new Error(`The new photos are ${isNew}`);
  phone.end();
}

/** Fills in an address, with a look into another app in between. */
async function writeAddress() {
  let phone = await signedIn('AddEditAddressPage');
  await phone.type('Ex: Rumah, Kantor', 'Rumah anak');
  await phone.type('Nama Penerima', 'Sri Lestari');
  await phone.type('No Telepon', '081299990001');
  await phone.tap('Pilih Provinsi');
  for (const place of ['DKI Jakarta', 'Kota. Jakarta Barat', 'Kembangan']) await phone.tap(place);
  await phone.leave();
  phone = await startAgain(phone);
  await phone.type('Alamat', 'Jl. Mawar No. 5');
  await phone.type('Kode Pos', '11620');
  await phone.tap('Simpan');
  const { customers } = await phone.network.backend.data();
  const { first_name, kecamatan } = customers[1001].addresses.at(-1);
  if (first_name !== 'Sri' || kecamatan.kecamatan_name !== 'KEMBANGAN')
    throw new Error(`The address of ${first_name} is in ${JSON.stringify(kecamatan)}`);
  phone.end();
}

/** Signs up, then replaces a forgotten password. The shopper reads both codes in another app. */
async function readCodes() {
  const readMessage = async (phone) => {
    await phone.leave();
    return startAgain(phone);
  };
  let phone = await startPhone('android');
  await phone.tap('Profile');
  await phone.tap('Daftar sekarang');
  await phone.type('Nama lengkap', 'Sri Lestari');
  await phone.type('Email', 'sri@example.test');
  await phone.type('0812…', '081299990001');
  await phone.type('Minimal 8 karakter', 'mawar1950');
  await phone.tap('Daftar');
  await phone.tap(/^Kirim SMS/);
  phone = await readMessage(phone);
  await phone.type('Minimal 8 karakter', 'mawar1950');
  await phone.tap('Daftar');
  await phone.tap(/^Kirim SMS/);
  await phone.type('Kode OTP', '123456');
  if (!phone.texts().includes('Sri Lestari')) throw new Error('The new customer is not signed in');
  phone.end();

  phone = await startPhone('android');
  await phone.tap('Profile');
  await phone.type('Email atau nomor HP', 'rina@example.test');
  await phone.tap('Lupa kata sandi?');
  await phone.tap('Kirim kode');
  phone = await readMessage(phone);
  await phone.type('Kode', '123456');
  await phone.type('Minimal 8 karakter', 'melati1950');
  await phone.tap('Simpan kata sandi');
  await phone.type('Kata sandi', 'melati1950');
  await phone.tap('Masuk');
  if (phone.texts().includes('Masuk')) throw new Error('The new password is not accepted');
  phone.end();
}

/** Leaves an open form, lets `spoil` damage what the phone has stored, and starts the app again. */
async function startOn(spoil) {
  const phone = await signedIn('ReturnRefundPage');
  await phone.tap(/^Kembalikan .*Sofa/);
  await phone.leave();
  const endedPhone = phone.end();
  const { values } = endedPhone.storage;
  values.set('open_form', spoil(values.get('open_form'), endedPhone));
  return startPhone('android', { on: endedPhone });
}

async function forgetForms() {
  const reasons = {
    'of another customer': (kept) => kept.replace('"customer":1001', '"customer":1002'),
    'of the day before yesterday': (kept, { clock }) => {
      clock.next(clock.now() + 48 * 3_600_000);
      return kept;
    },
    'that crashes the app': (kept) => kept.replace(/\/selection":\{/, '/selection":7,"former":{'),
  };
  for (const [which, spoil] of Object.entries(reasons)) {
    const phone = await startOn(spoil);
    if (phone.texts().includes('Buka Kembali')) await phone.tap('Buka Kembali');
    if (phone.openRoutes().length > 1) throw new Error(`The app reopens a form ${which}`);
    phone.end();
  }
}

await returnSofa();
await reviewSofa();
await replacePhotos();
await writeAddress();
await readCodes();
await forgetForms();
