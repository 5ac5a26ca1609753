import type {
  CardRemoval,
  CardVerification,
  CardVerificationRequest,
  SavedCard,
} from '@/types/creditCard';
import { noFields, storeRecord, withCallback, withData, withErr } from './storeRecord';

interface CardError {
  messages: string;
}

const fetchingState = { fetching: true };
const successState = { fetching: false, success: true };
const failureState = { fetching: false, success: false };

const setData = (_: unknown, { data }: { data: unknown }) => ({ ...successState, data });
const setError = (_: unknown, { err }: { err: CardError }) => ({ ...failureState, err });
const setMidtransError = (_: unknown, { err }: { err: string }) => ({
  ...failureState,
  midtransErr: err,
});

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
    creditCardReset: define(noFields, {
      ...failureState,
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
      ...successState,
      savedData: data,
    })),
    creditCardGetSavedFailure: define((err?: unknown) => ({ err }), failureState),

    creditCardDeleteRequest: define(withCallback<CardRemoval>, fetchingState),
    creditCardDeleteSuccess: define(withData<unknown>, (_, { data }) => ({
      ...successState,
      deleteData: data,
      savedData: null,
    })),
    creditCardDeleteFailure: define((err: CardError) => ({ err }), setError),

    midtransRedirectUrlRequest: define(withCallback<CardVerificationRequest, CardVerification>, {
      fetching: true,
      success: false,
      midtransErr: null,
      midtrans: null,
    }),
    midtransRedirectUrlSuccess: define(withData<CardVerification>, (_, { data }) => ({
      ...successState,
      midtrans: data,
    })),
    midtransRedirectUrlFailure: define(withErr, setMidtransError),

    // Offered to code added by a build: the app itself uses none of these.
    creditCardSaveRequest: define(withData<CardVerificationRequest>, fetchingState),
    creditCardSaveSuccess: define(withData<unknown>, setData),
    creditCardSaveFailure: define((err: CardError) => ({ err }), setError),
    creditCardUpdateRequest: define(withData<CardVerificationRequest>, fetchingState),
    creditCardUpdateSuccess: define(withData<unknown>, setData),
    creditCardUpdateFailure: define((err: CardError) => ({ err }), setError),

    midtransTokenRequest: define(withData<CardVerificationRequest>, fetchingState),
    midtransTokenSuccess: define(withData<CardVerification>, (_, { data }) => ({
      ...successState,
      midtrans: data,
    })),
    midtransTokenFailure: define(withErr, setMidtransError),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: CreditCardTypes } = creditCard;
export default creditCard.creators;
