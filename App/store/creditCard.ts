import type {
  CardRemoval,
  CardVerification,
  CardVerificationRequest,
  SavedCard,
} from '@/types/creditCard';
import { createSlice, none } from './slice';

interface CardError {
  messages: string;
}

const requested = { fetching: true };
const succeeded = { fetching: false, success: true };
const failed = { fetching: false, success: false };

const withData = (data: unknown) => ({ data });
const saved = (_: unknown, { data }: { data: unknown }) => ({ ...succeeded, data });
const refused = (_: unknown, { err }: { err: CardError }) => ({ ...failed, err });
const stopped = (_: unknown, { err }: { err: string }) => ({ ...failed, midtransErr: err });

const creditCard = createSlice(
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
    creditCardGetSavedRequest: define((data: number | string) => ({ data }), {
      fetching: true,
      savedData: null,
    }),
    creditCardGetSavedSuccess: define(
      (data: SavedCard[]) => ({ data }),
      (_, { data }) => ({ ...succeeded, savedData: data }),
    ),
    creditCardGetSavedFailure: define((err?: unknown) => ({ err }), failed),

    creditCardSaveRequest: define((data: CardVerificationRequest) => ({ data }), requested),
    creditCardSaveSuccess: define(withData, saved),
    creditCardSaveFailure: define((err: CardError) => ({ err }), refused),
    creditCardDeleteRequest: define((data: CardRemoval) => ({ data }), requested),
    creditCardDeleteSuccess: define(withData, (_, { data }) => ({
      ...succeeded,
      deleteData: data,
      savedData: null,
    })),
    creditCardDeleteFailure: define((err: CardError) => ({ err }), refused),
    creditCardUpdateRequest: define((data: CardVerificationRequest) => ({ data }), requested),
    creditCardUpdateSuccess: define(withData, saved),
    creditCardUpdateFailure: define((err: CardError) => ({ err }), refused),

    midtransTokenRequest: define((data: CardVerificationRequest) => ({ data }), requested),
    midtransTokenSuccess: define(
      (data: CardVerification) => ({ data }),
      (_, { data }) => ({ ...succeeded, midtrans: data }),
    ),
    midtransTokenFailure: define((err: string) => ({ err }), stopped),
    midtransRedirectUrlRequest: define((data: CardVerificationRequest) => ({ data }), {
      fetching: true,
      success: false,
      midtransErr: null,
      midtrans: null,
    }),
    midtransRedirectUrlSuccess: define(
      (data: CardVerification) => ({ data }),
      (_, { data }) => ({ ...succeeded, midtrans: data }),
    ),
    midtransRedirectUrlFailure: define((err: string) => ({ err }), stopped),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: CreditCardTypes } = creditCard;
export default creditCard.creators;
