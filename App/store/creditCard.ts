import type {
  CardRemoval,
  CardVerification,
  CardVerificationRequest,
  SavedCard,
} from '@/types/creditCard';
import { none, storeRecord, withCallback, withData, withErr } from './storeRecord';

interface CardError {
  messages: string;
}

const requested = { fetching: true };
const succeeded = { fetching: false, success: true };
const failed = { fetching: false, success: false };

const saved = (_: unknown, { data }: { data: unknown }) => ({ ...succeeded, data });
const refused = (_: unknown, { err }: { err: CardError }) => ({ ...failed, err });
const stopped = (_: unknown, { err }: { err: string }) => ({ ...failed, midtransErr: err });

const creditCard = storeRecord(
  {
    /** One flag for all requests of this record. */
    fetching: false,
    success: false,
    savedData: null as SavedCard[] | null,
    deleteData: null as unknown,
    /** The page of the payment service that verifies a card. */
    midtrans: null as CardVerification | null,
    midtransErr: null as string | null,
    err: null as CardError | null,
    data: null as unknown,
  },
  (define) => ({
    creditCardReset: define(none, {
      ...failed,
      deleteData: null,
      midtrans: null,
      midtransErr: null,
      err: null,
      data: null,
    }),
    creditCardGetSavedRequest: define(withData<number | string>, {
      fetching: true,
      savedData: null,
    }),
    creditCardGetSavedSuccess: define(withData<SavedCard[]>, (_, { data }) => ({
      ...succeeded,
      savedData: data,
    })),
    creditCardGetSavedFailure: define((err?: unknown) => ({ err }), failed),

    creditCardSaveRequest: define(withData<CardVerificationRequest>, requested),
    creditCardSaveSuccess: define(withData<unknown>, saved),
    creditCardSaveFailure: define((err: CardError) => ({ err }), refused),
    creditCardDeleteRequest: define(withCallback<CardRemoval>, requested),
    creditCardDeleteSuccess: define(withData<unknown>, (_, { data }) => ({
      ...succeeded,
      deleteData: data,
      savedData: null,
    })),
    creditCardDeleteFailure: define((err: CardError) => ({ err }), refused),
    creditCardUpdateRequest: define(withData<CardVerificationRequest>, requested),
    creditCardUpdateSuccess: define(withData<unknown>, saved),
    creditCardUpdateFailure: define((err: CardError) => ({ err }), refused),

    midtransTokenRequest: define(withData<CardVerificationRequest>, requested),
    midtransTokenSuccess: define(withData<CardVerification>, (_, { data }) => ({
      ...succeeded,
      midtrans: data,
    })),
    midtransTokenFailure: define(withErr, stopped),
    midtransRedirectUrlRequest: define(withCallback<CardVerificationRequest, CardVerification>, {
      fetching: true,
      success: false,
      midtransErr: null,
      midtrans: null,
    }),
    midtransRedirectUrlSuccess: define(withData<CardVerification>, (_, { data }) => ({
      ...succeeded,
      midtrans: data,
    })),
    midtransRedirectUrlFailure: define(withErr, stopped),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: CreditCardTypes } = creditCard;
export default creditCard.creators;
