import type { CustomValues, PromoBanner } from '@/types/content';
import type { BankInstallment, CreditPlan, CreditQuery } from '@/types/credit';
import type { CrashFeedback } from '@/types/misc';
import type { City, ExpressDelivery, Kecamatan, Province } from '@/types/region';
import { createSlice, none, withData, withPayload } from './slice';

const failureOf = (err?: string) => ({ err });

const failed = (_: unknown, { err }: { err?: string }) => ({ fetching: false, err });
// Lists of a region that is no longer chosen are not waited for.
const noCities = { fetchingCity: false, city: null };
const noDistricts = { fetchingKecamatan: false, kecamatan: null };

const misc = createSlice(
  {
    /** Shared by the provinces, instalments, calculators, promo banner and value lists. */
    fetching: false,
    fetchingExpressDelivery: false,
    fetchingCity: false,
    fetchingKecamatan: false,
    fetchingStaticUrl: false,
    bankInstallment: null as BankInstallment[] | null,
    kredivoCalculator: null as CreditPlan[] | null,
    danakiniSimulation: null as CreditPlan[] | null,
    province: null as Province[] | null,
    city: null as City[] | null,
    kecamatan: null as Kecamatan[] | null,
    expressDelivery: null as ExpressDelivery | null,
    /** Hosts and paths that may load inside the app's web view. */
    staticUrl: [] as string[],
    promoBanner: null as PromoBanner[] | null,
    getCustom: null as CustomValues | null,
    err: null as string | null | undefined,
    errStaticUrl: null as string | null | undefined,
  },
  (define) => ({
    miscProvinceRequest: define((id?: string) => ({ id }), {
      fetching: true,
      ...noCities,
      ...noDistricts,
    }),
    miscProvinceSuccess: define(withPayload<Province[]>, (_, { payload }) => ({
      fetching: false,
      province: payload,
    })),
    miscProvinceFailure: define(failureOf, failed),
    miscCityRequest: define((id: string) => ({ id }), {
      fetchingCity: true,
      ...noDistricts,
    }),
    miscCitySuccess: define(withPayload<City[]>, (_, { payload }) => ({
      fetchingCity: false,
      city: payload,
    })),
    miscCityFailure: define(failureOf, (_, { err }) => ({ ...noCities, err })),
    miscKecamatanRequest: define((id: string) => ({ id }), { fetchingKecamatan: true }),
    miscKecamatanSuccess: define(withPayload<Kecamatan[]>, (_, { payload }) => ({
      fetchingKecamatan: false,
      kecamatan: payload,
    })),
    miscKecamatanFailure: define(failureOf, (_, { err }) => ({ ...noDistricts, err })),

    miscBankInstallmentServer: define(none),

    miscBankInstallmentSuccess: define(withPayload<BankInstallment[]>, (_, { payload }) => ({
      fetching: false,
      bankInstallment: payload,
    })),
    miscBankInstallmentFailure: define(failureOf, failed),
    miscKredivoCalculatorRequest: define(withData<CreditQuery>, {
      fetching: true,
      kredivoCalculator: null,
    }),
    miscKredivoCalculatorSuccess: define(withPayload<CreditPlan[]>, (_, { payload }) => ({
      fetching: false,
      kredivoCalculator: payload,
    })),
    miscKredivoCalculatorFailure: define(failureOf, failed),
    miscDanakiniSimulationRequest: define((amount: number) => ({ amount }), {
      fetching: true,
      danakiniSimulation: null,
    }),
    miscDanakiniSimulationSuccess: define(withPayload<CreditPlan[]>, (_, { payload }) => ({
      fetching: false,
      danakiniSimulation: payload,
    })),
    miscDanakiniSimulationFailure: define(failureOf, failed),

    miscExpressDeliveryRequest: define((id: string) => ({ id }), { fetchingExpressDelivery: true }),
    miscExpressDeliverySuccess: define(withPayload<ExpressDelivery>, (_, { payload }) => ({
      fetchingExpressDelivery: false,
      expressDelivery: payload,
    })),
    miscExpressDeliveryFailure: define(failureOf, (_, { err }) => ({
      fetchingExpressDelivery: false,
      err,
    })),

    miscPromoBannerRequest: define(none, { fetching: true }),
    miscPromoBannerSuccess: define(withData<PromoBanner[]>, (_, { data }) => ({
      fetching: false,
      promoBanner: data,
    })),
    miscPromoBannerFailure: define(failureOf, failed),
    miscGetCustomRequest: define(withData<string>, { fetching: true }),
    miscGetCustomSuccess: define(withData<CustomValues>, (_, { data }) => ({
      fetching: false,
      getCustom: data,
    })),
    miscGetCustomFailure: define(failureOf, failed),

    miscGetStaticUrlRequest: define(none, { fetchingStaticUrl: true, errStaticUrl: null }),
    miscGetStaticUrlSuccess: define(withData<string[]>, (_, { data }) => ({
      fetchingStaticUrl: false,
      staticUrl: data,
    })),
    miscGetStaticUrlFailure: define(failureOf, (_, { err }) => ({
      fetchingStaticUrl: false,
      errStaticUrl: err,
    })),

    miscSendCrashUserFeedback: define(withData<CrashFeedback>),
  }),
);

export const { INITIAL_STATE, reducer, types: MiscTypes } = misc;
export default misc.creators;
