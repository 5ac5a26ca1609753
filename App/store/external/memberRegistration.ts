import { noFields, storeRecord, withData } from '../storeRecord';

const initialState = {
  /** The parts of a birth date, as typed. */
  date: null as string | null,
  month: null as string | null,
  year: null as string | null,
  otp: null as string | null,
  isFulfilled: false,
  isValidatedDate: true,
  /** The upgraded membership is in the cart. */
  cartSuccess: false,
  goToPayment: false,
};

/** A real day of the calendar, from 1900 on. */
function isCalendarDate(record: typeof initialState): boolean {
  const [date, month, year] = [Number(record.date), Number(record.month), Number(record.year)];
  const day = new Date(Date.UTC(year, month - 1, date));
  return year >= 1900 && day.getUTCMonth() === month - 1 && day.getUTCDate() === date;
}

/** The app's own form holds its values itself, not in this record. */
const memberRegistration = storeRecord(
  initialState,
  (define) => ({
    memberRegChangeDate: define(withData<string>, (_, { data }) => ({ date: data })),
    memberRegChangeMonth: define(withData<string>, (_, { data }) => ({ month: data })),
    memberRegChangeYear: define(withData<string>, (_, { data }) => ({ year: data })),
    memberRegDate: define(
      (memberRegistration?: unknown) => ({ memberRegistration }),
      (record) => ({ isValidatedDate: isCalendarDate(record) }),
    ),
    memberRegChangeOtp: define(withData<string>, (_, { data }) => ({ otp: data })),
    memberRegFulfilledTrue: define((memberRegistration?: unknown) => ({ memberRegistration }), {
      isFulfilled: true,
    }),
    memberRegFulfilledFalse: define((memberRegistration?: unknown) => ({ memberRegistration }), {
      isFulfilled: false,
    }),
    memberRegCartSuccess: define(
      (cartSuccess: boolean) => ({ cartSuccess }),
      (_, { cartSuccess }) => ({ cartSuccess }),
    ),
    memberRegGoToPayment: define(
      (goToPayment: boolean) => ({ goToPayment }),
      (_, { goToPayment }) => ({ goToPayment }),
    ),
    memberRegResetState: define(noFields, {
      date: null,
      month: null,
      year: null,
      otp: null,
      isFulfilled: false,
      isValidatedDate: true,
    }),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: MemberRegistrationTypes } = memberRegistration;
export default memberRegistration.creators;
