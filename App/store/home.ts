import type { HomeBanner, HomeBrand } from '@/types/content';
import { noFields, storeRecord } from './storeRecord';

const home = storeRecord(
  {
    /** Shared by banners and brands. */
    fetching: false,
    bannerError: null as string | null,
    brandError: null as string | null,
    brand: null as HomeBrand[] | null,
    banner: null as HomeBanner[] | null,
  },
  (define) => ({
    homeRequest: define((data?: unknown) => ({ data }), { fetching: true }),
    homeServer: define((data?: unknown) => ({ data })),
    homeBannerSuccess: define(
      (banner: HomeBanner[]) => ({ banner }),
      (_, { banner }) => ({ fetching: false, banner, bannerError: null }),
    ),
    homeBrandSuccess: define(
      (brand: HomeBrand[]) => ({ brand }),
      (_, { brand }) => ({ fetching: false, brand, brandError: null }),
    ),
    homeBannerFailure: define(
      (bannerError: string) => ({ bannerError }),
      (_, { bannerError }) => ({ fetching: false, bannerError }),
    ),
    homeBrandFailure: define(
      (brandError: string) => ({ brandError }),
      (_, { brandError }) => ({ fetching: false, brandError }),
    ),

    // Offered to code added by a build: the app itself uses none of these.
    homeFailure: define(noFields, { fetching: false }),
  }),
);

export const { INITIAL_STATE, reducer, types: BannerTypes } = home;
export default home.creators;
