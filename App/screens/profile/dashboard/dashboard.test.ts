import { storage } from '@/platform/storage';
import MembershipActions, { CARD_TAKEN } from '@/store/membership';
import { type RootState, storeReducer } from '@/store/records';
import { pointExpiry } from './alerts/expiringPoints';
import { getUpperBound, renewQrCodeIfDue } from './qrSession';
import {
  cardToConnect,
  isCheckingCard,
  isEmailTaken,
  linkedPart,
  phoneCheck,
  type Records,
  reactionsTo,
} from './reactions';

const start = storeReducer(undefined, { type: 'start' });

type Profile = NonNullable<RootState['user']['user']>;
type Changes = { [Key in keyof Records]?: Partial<RootState[Key]> };

const records = (changes: Changes): Records => ({
  user: { ...start.user, ...changes.user },
  membership: { ...start.membership, ...changes.membership },
});

test.each<[string, Changes, Changes, string[]]>([
  [
    'a card that can’t be connected says why',
    { membership: { fetching: true } },
    { membership: { err: 'Nomor member tidak ditemukan' } },
    ['say Nomor member tidak ditemukan'],
  ],
  [
    'a customer who is a member already needs no message',
    { membership: { fetching: true } },
    { membership: { err: 'User is already a paid member' } },
    [],
  ],
  [
    'a failure from before is not shown again',
    { membership: { err: 'Nomor member tidak ditemukan' } },
    { membership: { err: 'Nomor member tidak ditemukan' } },
    [],
  ],
  [
    'several things at once keep their order',
    { user: { fetching: true }, membership: { fetching: true } },
    { membership: { err: 'Nomor member tidak ditemukan' } },
    ['say Nomor member tidak ditemukan', 'checkPhone'],
  ],
  [
    'a phone number that was just added is checked, though the profile was loaded in the background',
    { user: { user: { phone: '' } as Profile } },
    { user: { user: { phone: '081200000003', is_phone_valid: true } as Profile } },
    ['checkPhone'],
  ],
])('%s', (_name, before, now, expected) => {
  const reactions = reactionsTo(records(before), records(now));
  expect(reactions.map(({ type, ...more }) => [type, ...Object.values(more)].join(' '))).toEqual(
    expected,
  );
});

test('the page asks for a missing phone number, or loads the status of a card that may exist', () => {
  const check = (user: object | null, membership = {}) =>
    phoneCheck(records({ user: { user: user as RootState['user']['user'] }, membership }));
  const phone = { phone: '081200000001', is_phone_valid: true };
  expect(check({ phone: '', is_phone_valid: false })).toBe('ask');
  expect(check(phone)).toBe('status');
  expect(check({ ...phone, is_phone_valid: false })).toBeNull();
  expect(check({ ...phone, is_paid_member: true })).toBeNull();
  expect(check(phone, { memberStatus: {} })).toBeNull();
  expect(check(null)).toBeNull();
});

test('a card that turns out to be somebody else’s isn’t asked about again, whatever is loaded', () => {
  const statusLoaded = MembershipActions.membershipStatusSuccess({
    check_result: { card_id: 'NDR0001002', status: 1 },
    new_member: [],
  });
  const waitingState = storeReducer(start, statusLoaded);
  expect(cardToConnect(waitingState)).toBe('NDR0001002');
  const cardAfter = (reason: string) => {
    const refusedState = storeReducer(
      waitingState,
      MembershipActions.membershipConnectFailure(reason),
    );
    return cardToConnect(storeReducer(refusedState, statusLoaded));
  };
  expect(cardAfter('Terjadi kesalahan koneksi')).toBe('NDR0001002');
  expect(cardAfter(CARD_TAKEN)).toBeNull();
});

test('a member isn’t asked about their own card, which the back end may go on naming', () => {
  const member = (status: number) =>
    records({
      user: { user: { is_paid_member: true } as Profile },
      membership: { memberStatus: { check_result: { card_id: 'NDR0001002', status } } },
    });
  expect(cardToConnect(member(1))).toBeNull();
  expect(isEmailTaken(member(3))).toBe(false);
});

test('the invitation to become a member keeps its place after a look at a member card', () => {
  const user = { user: { phone: '081200000001', is_phone_valid: true } as Profile };
  const membership = { fetchingMembershipStatus: false, memberStatus: { check_result: {} } };
  expect(isCheckingCard(records({ user, membership }))).toBe(false);
  const afterLook = { ...membership, memberStatus: null };
  expect(isCheckingCard(records({ user, membership: afterLook }))).toBe(true);
});

test('a link waits for the part of the page that it names', () => {
  const link = (destination: string) => ({ from: 'deeplink', destination });
  expect(linkedPart(link('membership'), false)).toBeNull();
  expect(linkedPart(link('membership'), true)).toBe('benefits');
  expect(linkedPart(link('voucherRedeem'), false)).toBe('vouchers');
  expect(linkedPart({ from: 'VoucherDeals' }, true)).toBeNull();
});

test.each([
  ['2026-03-05T00:30:00', '2026-03-05T01:00:00'],
  ['2026-03-05T01:00:00', '2026-03-05T13:00:00'],
  ['2026-03-05T12:59:59', '2026-03-05T13:00:00'],
  ['2026-03-05T13:00:00', '2026-03-06T01:00:00'],
  ['2026-12-31T23:59:00', '2027-01-01T01:00:00'],
])('a QR code of %s lasts until %s', (time, bound) => {
  expect(getUpperBound(new Date(time))).toEqual(new Date(bound));
});

test('the QR code is renewed once in half a day, and at once if its persisted time is invalid', async () => {
  const renewalsAt = async (time: string, hasCode = true) => {
    const renew = jest.fn();
    await renewQrCodeIfDue(hasCode, renew, new Date(time));
    return renew.mock.calls.length;
  };
  // The sign-in has just loaded a code.
  expect(await renewalsAt('2026-03-05T12:30:00')).toBe(0);
  expect(await storage.getItem('@qrSession')).toMatch(/^Thu Mar 05 2026 12:30:00 GMT[+-]\d{4}/);
  expect(await renewalsAt('2026-03-05T12:59:59')).toBe(0);
  expect(await renewalsAt('2026-03-05T13:00:00')).toBe(1);
  expect(await renewalsAt('2026-03-05T13:00:01')).toBe(0);
  await storage.setItem('@qrSession', 'kemarin');
  expect(await renewalsAt('2026-03-05T13:00:02')).toBe(1);
  await storage.removeItem('@qrSession');
  expect(await renewalsAt('2026-03-05T13:00:03', false)).toBe(1);
});

test('points that expire are named with their day', () => {
  expect(pointExpiry({ Point_exp: 120, point_exp_date: '27/05/09' })).toBe(
    '-120 point pada 09 Mei 2027',
  );
  expect(pointExpiry({ Point_exp: 0 })).toBe('0 point pada -');
});
