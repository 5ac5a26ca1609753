import { journey } from './journey';
import type { Shopper } from './Shopper';

const open = (shopper: Shopper, email: string) =>
  shopper.device('openScreen', 'ConfirmationReorder', {
    itemData: { invoiceId: 'INV2600141', email },
  });

journey('A moved order is delivered, once its customer has signed in and paid', async (shopper) => {
  await shopper.open();
  await shopper.signIn('agus@example.test');
  await shopper.see('Agus');
  await open(shopper, 'rina@example.test');
  await shopper.see(/^Email Anda tidak sesuai/);
  await shopper.tap('Login');
  await shopper.fillSignIn();

  await shopper.backend.rule({ path: '/api/domvela/customer/address/list', status: 503 });
  await shopper.tap('Dikirim ke Alamat Anda');
  await shopper.see('Daftar alamat belum dapat dimuat');
  await shopper.backend.clearRules();
  await shopper.tap('Coba Lagi');
  await shopper.tap('Pilih Alamat');
  await shopper.tap('Kantor');
  await shopper.tap('Pilih');
  await shopper.see('Rp.25.000');
  const choice = (await shopper.backend.requests()).find(({ path }) => path.endsWith('/choice'));
  expect(choice?.body).toMatchObject({ data: { customer_address_id: 502 } });
  await shopper.tap('Ya');
  await (await shopper.pageInFrame()).getByRole('button', { name: 'Bayar sekarang' }).tap();
  await shopper.see('Detail Pesanan');
  await shopper.back();
  await shopper.see('Terima kasih atas konfirmasi Anda. Pesanan Anda sedang diproses.');
});

journey('The refusal of one choice isn’t shown for another', async (shopper) => {
  await shopper.open();
  await shopper.signIn();
  await shopper.see('Rina');
  await shopper.tap('Order');
  await shopper.tap('Detail pesanan UVR260014');
  await shopper.tap('disini');
  await shopper.control('Pengembalian Dana').waitFor();
  // Opens the same order with the e-mail address that she had before.
  await open(shopper, 'rina.lama@example.test');
  await shopper.tap('Pengembalian Dana');
  const body = { error: true, message: 'Belum dapat diproses' };
  await shopper.backend.rule({ path: '/api/domvela/order/moved/choice', times: 1, body });
  await shopper.tap('Ya');
  await shopper.see(body.message);
  await shopper.tap('Coba Lagi');

  await shopper.tap('Penjemputan Mandiri');
  await shopper.see(/^Apakah Anda yakin akan melakukan penjemputan mandiri/);
  await shopper.tap('Ya');
  await shopper.see(/^Terima kasih. Silahkan mengambil pesanan Anda/);
  await shopper.dontSee('UVR260014');
});
