import { storage } from '@/platform/storage';
import MembershipActions, { CARD_TAKEN } from '@/store/membership';
import { type RootState, storeReducer } from '@/store/records';
import { pointExpiry } from './alerts/expiringPoints';
import { getUpperBound, renewQrCodeIfDue } from './qrSession';
import { cardToConnect, invitationOf, isEmailTaken, isPhoneMissing, linkedPart } from './questions';

const start = storeReducer(undefined, { type: 'start' });

type Profile = NonNullable<RootState['user']['user']>;

/** The records of a customer, and what the back end has answered about a member card. */
const customer = (profile: Partial<Profile>, status?: number): RootState => {
  const check_result = { card_id: 'NDR0001002', status };
  const phone = { phone: '081200000001', is_phone_valid: true };
  const user = { is_allow_upgrade_member: true, ...phone, ...profile } as Profile;
  return {
    ...start,
    user: { ...start.user, user },
    membership: {
      ...start.membership,
      ...(status !== undefined && {
        fetchingMembershipStatus: false,
        memberStatus: { check_result },
      }),
    },
  };
};

const noPhone = { phone: '', is_phone_valid: false };
test.each<[string, RootState, string[]]>([
  ['without a phone number', customer(noPhone), ['add a phone number']],
  ['whose phone number isn’t verified', customer({ is_phone_valid: false }), []],
  ['who may have a card', customer({}), ['invitation: checking']],
  ['with a card to connect', customer({}, 1), ['connect NDR0001002']],
  ['without a card', customer({}, 0), ['invitation: open']],
  ['whose address somebody else’s card has', customer({}, 3), ['use another address']],
  ['who has just become a member', customer({ is_paid_member: true }, 1), []],
  [
    'who has just connected a card, before the profile says so',
    storeReducer(
      storeReducer(customer({}), MembershipActions.membershipConnectSuccess()),
      MembershipActions.membershipStatusSuccess({
        check_result: { card_id: '', status: 0 },
        new_member: [],
      }),
    ),
    [],
  ],
])('what the profile page asks a customer %s', (_, records, expected) => {
  const invitation = invitationOf(records);
  const card = cardToConnect(records);
  expect([
    ...(isPhoneMissing(records) ? ['add a phone number'] : []),
    ...(card ? [`connect ${card}`] : []),
    ...(isEmailTaken(records) ? ['use another address'] : []),
    ...(invitation ? [`invitation: ${invitation}`] : []),
  ]).toEqual(expected);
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
