import MembershipActions from '@/store/membership';
import OtpActions from '@/store/otp';
import RegisterActions from '@/store/register';
import type { StoredCustomer } from '../../backend/stored';
import { createCustomerStore, otp } from '../../scripts/test/customerStore';

const { backend, store, ask, until, signIn } = createCustomerStore();
const BUDI = 1002;

const budi = async () => (await backend.data()).customers[BUDI] as StoredCustomer;

/** The customer gets a card of the sister brand on another device. */
const getCard = (ZBT: string) =>
  backend.patch({ customers: { [BUDI]: { profile: { group: { ZBT } } } } });

test('an account isn’t closed over an order that was placed while its code was on the way', async () => {
  await signIn('budi@example.test');
  await ask(
    OtpActions.otpDeleteAccountRequest({ data: { channel: 'chat' } }, { reasonId: 1 }),
    ({ otp: flow }) => flow.successGenerateOtpDeleteAccount,
  );
  await backend.patch({ orders: { UVR260001: { customer_id: BUDI, status: 'processing' } } });
  store.dispatch(OtpActions.otpVerifyDeleteAccountRequest({ data: { reasonId: 1, otp } }));
  expect(await until(({ otp: flow }) => flow.err)).toMatch(/selesaikan transaksi/);
  expect(await budi()).toBeDefined();
});

test('a card that was connected meanwhile is replaced only once the shopper knows of it', async () => {
  await signIn('budi@example.test');
  await getCard('ORE0001002');
  const link = () =>
    new Promise<string | null>((resolve) => {
      const card = { company_id: 'ZBT', member_id: 'ORE0002001', member_pass: '654321' } as const;
      const change = { group: { ZBT: card.member_id } };
      store.dispatch(MembershipActions.retrieveMembership(card, change, resolve));
    });
  expect(await link()).toMatch(/^Kartu ORE0001002 baru saja terhubung/);
  expect((await budi()).profile.group?.ZBT).toBe('ORE0001002');
  await until(({ user }) => user.user?.group?.ZBT);
  expect(await link()).toBeNull();
  expect((await budi()).profile.group?.ZBT).toBe('ORE0002001');
});

test('whoever has become a member meanwhile gets no temporary card in place of the paid one', async () => {
  await signIn('budi@example.test');
  await ask(
    OtpActions.otpOrvRequest({ phone: '081200000002', action: 'register' }),
    ({ otp: flow }) => !flow.fetching,
  );
  await getCard('ORE0001002');
  const member = { phone: '081200000002', otp, email: '', full_name: '', birth_date: '1990-1-1' };
  const failure = await new Promise((resolve) => {
    store.dispatch(RegisterActions.registerOrvRequest(member, resolve));
  });
  expect(failure).toBe('Anda sudah menjadi member');
  expect((await budi()).profile.group?.ZBT).toBe('ORE0001002');
});
