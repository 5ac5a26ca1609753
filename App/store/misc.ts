import type { CmsBlockDetail, CustomValues, PromoBanner, StaticRoute } from '@/types/content';
import type { BankInstallment, CreditPlan, CreditQuery } from '@/types/credit';
import type { CrashFeedback, MarketplaceAcquisition } from '@/types/misc';
import type { Id } from '@/types/readers';
import type { City, ExpressDelivery, Kecamatan, Province } from '@/types/region';
import { noFields, storeRecord, withData, withPayload } from './storeRecord';

const withOptionalErr = (err?: string) => ({ err });

const setError = (_: unknown, { err }: { err?: string }) => ({ fetching: false, err });
// The lists of the last chosen province or city are dropped when another one is chosen, even while
// they load.
const noCities = { fetchingCity: false, city: null };
const noDistricts = { fetchingKecamatan: false, kecamatan: null };

const setVerifyError = (_: unknown, { err }: { err?: string }) => ({
  fetching: false,
  errVerifyStatic: err,
});

const misc = storeRecord(
  {
    /** Shared by the provinces, instalments, calculators, paths, promo banner and value lists. */
    fetching: false,
    fetchingFavoriteCategory: false,
    favoriteCategory: null as CmsBlockDetail | null,
    fetchingExploreByCategory: false,
    fetchingExpressDelivery: false,
    fetchingSubcategory: false,
    fetchingExploreByTrending: false,
    fetchingPromoBank: false,
    /** The provinces alone: an answer for anything else ends `fetching`. */
    fetchingProvince: false,
    fetchingCity: false,
    fetchingKecamatan: false,
    fetchingVerifyMarketplaceAcquisition: false,
    fetchingStaticUrl: false,
    exploreByCategory: null as CmsBlockDetail | null,
    bankInstallment: null as BankInstallment[] | null,
    kredivoCalculator: null as CreditPlan[] | null,
    danakiniSimulation: null as CreditPlan[] | null,
    province: null as Province[] | null,
    city: null as City[] | null,
    kecamatan: null as Kecamatan[] | null,
    expressDelivery: null as ExpressDelivery | null,
    /** Hosts and paths that may load inside the app's web view. */
    staticUrl: [] as string[],
    verifyStatic: null as StaticRoute | null,
    verifyStaticZimo: null as StaticRoute | null,
    verifyMarketplaceAcquisition: null as MarketplaceAcquisition | null,
    subcategory: null as CmsBlockDetail | null,
    exploreByTrending: null as CmsBlockDetail | null,
    promoBank: null as CmsBlockDetail | null,
    promoBanner: null as PromoBanner[] | null,
    getCustom: null as CustomValues | null,
    err: null as string | null | undefined,
    errVerifyStatic: null as string | null | undefined,
    errStaticUrl: null as string | null | undefined,
  },
  (define) => ({
    miscResetAddress: define(noFields, { ...noCities, ...noDistricts }),
    miscProvinceRequest: define((id?: string) => ({ id }), {
      fetching: true,
      fetchingProvince: true,
      ...noCities,
      ...noDistricts,
    }),
    miscProvinceSuccess: define(withPayload<Province[]>, (_, { payload }) => ({
      fetching: false,
      fetchingProvince: false,
      province: payload,
    })),
    miscProvinceFailure: define(withOptionalErr, (_, { err }) => ({
      fetching: false,
      fetchingProvince: false,
      err,
    })),
    miscCityRequest: define((id: Id) => ({ id }), {
      fetchingCity: true,
      ...noDistricts,
    }),
    miscCitySuccess: define(withPayload<City[]>, (_, { payload }) => ({
      fetchingCity: false,
      city: payload,
    })),
    miscCityFailure: define(withOptionalErr, (_, { err }) => ({ ...noCities, err })),
    miscKecamatanRequest: define((id: Id) => ({ id }), { fetchingKecamatan: true }),
    miscKecamatanSuccess: define(withPayload<Kecamatan[]>, (_, { payload }) => ({
      fetchingKecamatan: false,
      kecamatan: payload,
    })),
    miscKecamatanFailure: define(withOptionalErr, (_, { err }) => ({ ...noDistricts, err })),

    miscBankInstallmentServer: define(noFields),
    miscBankInstallmentRequest: define(noFields, { fetching: true, bankInstallment: null }),
    miscBankInstallmentSuccess: define(withPayload<BankInstallment[]>, (_, { payload }) => ({
      fetching: false,
      bankInstallment: payload,
    })),
    miscBankInstallmentFailure: define(withOptionalErr, setError),
    miscKredivoCalculatorRequest: define(withData<CreditQuery>, {
      fetching: true,
      kredivoCalculator: null,
    }),
    miscKredivoCalculatorSuccess: define(withPayload<CreditPlan[]>, (_, { payload }) => ({
      fetching: false,
      kredivoCalculator: payload,
    })),
    miscKredivoCalculatorFailure: define(withOptionalErr, setError),
    miscDanakiniSimulationRequest: define((amount: number) => ({ amount }), {
      fetching: true,
      danakiniSimulation: null,
    }),
    miscDanakiniSimulationSuccess: define(withPayload<CreditPlan[]>, (_, { payload }) => ({
      fetching: false,
      danakiniSimulation: payload,
    })),
    miscDanakiniSimulationFailure: define(withOptionalErr, setError),

    miscExpressDeliveryRequest: define((id: Id) => ({ id }), { fetchingExpressDelivery: true }),
    miscExpressDeliverySuccess: define(withPayload<ExpressDelivery>, (_, { payload }) => ({
      fetchingExpressDelivery: false,
      expressDelivery: payload,
    })),
    miscExpressDeliveryFailure: define(withOptionalErr, (_, { err }) => ({
      fetchingExpressDelivery: false,
      err,
    })),

    miscPromoBannerRequest: define(noFields, { fetching: true }),
    miscPromoBannerSuccess: define(withData<PromoBanner[]>, (_, { data }) => ({
      fetching: false,
      promoBanner: data,
    })),
    miscPromoBannerFailure: define(withOptionalErr, setError),
    miscGetCustomRequest: define(withData<string>, { fetching: true }),
    miscGetCustomSuccess: define(withData<CustomValues>, (_, { data }) => ({
      fetching: false,
      getCustom: data,
    })),
    miscGetCustomFailure: define(withOptionalErr, setError),

    miscGetStaticUrlRequest: define(noFields, { fetchingStaticUrl: true, errStaticUrl: null }),
    miscGetStaticUrlSuccess: define(withData<string[]>, (_, { data }) => ({
      fetchingStaticUrl: false,
      staticUrl: data,
    })),
    miscGetStaticUrlFailure: define(withOptionalErr, (_, { err }) => ({
      fetchingStaticUrl: false,
      errStaticUrl: err,
    })),

    miscSendCrashUserFeedback: define(withData<CrashFeedback>),

    // Offered to code added by a build: the app itself uses none of these.
    miscRequest: define((data?: unknown) => ({ data })),
    miscFailure: define(withOptionalErr),

    miscGetExploreByCategory: define((identifier: string) => ({ identifier }), {
      fetchingExploreByCategory: true,
      exploreByCategory: null,
    }),
    miscGetExploreByCategorySuccess: define(withPayload<CmsBlockDetail>, (_, { payload }) => ({
      fetchingExploreByCategory: false,
      exploreByCategory: payload,
    })),
    miscGetExploreByCategoryFailure: define(withOptionalErr, (_, { err }) => ({
      fetchingExploreByCategory: false,
      err,
    })),

    miscGetFavoriteCategory: define((identifier: string) => ({ identifier }), {
      fetchingFavoriteCategory: true,
      favoriteCategory: null,
    }),
    miscGetFavoriteCategorySuccess: define(withPayload<CmsBlockDetail>, (_, { payload }) => ({
      fetchingFavoriteCategory: false,
      favoriteCategory: payload,
    })),
    miscGetFavoriteCategoryFailure: define(withOptionalErr, (_, { err }) => ({
      fetchingFavoriteCategory: false,
      err,
    })),

    miscSubcategoryRequest: define((identifier: string) => ({ identifier }), {
      fetchingSubcategory: true,
      subcategory: null,
    }),
    miscSubcategorySuccess: define(withPayload<CmsBlockDetail>, (_, { payload }) => ({
      fetchingSubcategory: false,
      subcategory: payload,
    })),
    miscSubcategoryFailure: define(withOptionalErr, (_, { err }) => ({
      fetchingSubcategory: false,
      subcategory: null,
      err,
    })),
    miscSubcategoryInit: define(noFields, { fetchingSubcategory: false, subcategory: null }),

    miscGetExploreByTrending: define((identifier: string) => ({ identifier }), {
      fetchingExploreByTrending: true,
      exploreByTrending: null,
    }),
    miscGetExploreByTrendingSuccess: define(withPayload<CmsBlockDetail>, (_, { payload }) => ({
      fetchingExploreByTrending: false,
      exploreByTrending: payload,
    })),
    miscGetExploreByTrendingFailure: define(withOptionalErr, (_, { err }) => ({
      fetchingExploreByTrending: false,
      err,
    })),

    miscPromoBankRequest: define((identifier: string) => ({ identifier }), {
      fetchingPromoBank: true,
      promoBank: null,
    }),
    miscPromoBankSuccess: define(withPayload<CmsBlockDetail>, (_, { payload }) => ({
      fetchingPromoBank: false,
      promoBank: payload,
    })),
    miscPromoBankFailure: define(withOptionalErr, (_, { err }) => ({
      fetchingPromoBank: false,
      promoBank: null,
      err,
    })),

    miscVerifyStaticRequest: define(withData<string>, {
      fetching: true,
      verifyStatic: null,
    }),
    miscVerifyStaticSuccess: define(withPayload<StaticRoute>, (_, { payload }) => ({
      fetching: false,
      verifyStatic: payload,
    })),
    miscVerifyStaticFailure: define(withOptionalErr, setVerifyError),
    miscVerifyStaticInit: define(noFields, { verifyStatic: null, errVerifyStatic: null }),
    miscVerifyStaticZimoRequest: define(withData<string>, {
      fetching: true,
      verifyStaticZimo: null,
    }),
    miscVerifyStaticZimoSuccess: define(withPayload<StaticRoute>, (_, { payload }) => ({
      fetching: false,
      verifyStaticZimo: payload,
    })),
    miscVerifyStaticZimoInit: define(noFields, { verifyStaticZimo: null }),

    miscVerifyMarketplaceAcquisitionRequest: define(withData<string>, {
      fetchingVerifyMarketplaceAcquisition: true,
      verifyMarketplaceAcquisition: null,
    }),
    miscVerifyMarketplaceAcquisitionSuccess: define(
      withPayload<MarketplaceAcquisition>,
      (_, { payload }) => ({
        fetchingVerifyMarketplaceAcquisition: false,
        verifyMarketplaceAcquisition: payload,
      }),
    ),
    miscVerifyMarketplaceAcquisitionFailure: define(withOptionalErr, (_, { err }) => ({
      fetchingVerifyMarketplaceAcquisition: false,
      err,
    })),
  }),
);

export const { INITIAL_STATE, reducer, types: MiscTypes } = misc;
export default misc.creators;
