import type { CmsBlockDetail, CustomInspirations } from './content';
import type { ProductListItem } from './product';

/** The hours of a day in which vouchers and products are on offer. */
export interface PromoTimeSlot {
  /** "10:00:00" */
  start_time: string;
  end_time: string;
  /** -1: over, 0: to come, 10: now. */
  status: number;
  vouchers: SlotVoucher[];
  products: ProductListItem[];
}

export interface SlotVoucher {
  /** What the voucher gives. */
  title: string;
  description?: string;
  voucher_code?: string;
}

export interface PromoBrandEntry {
  /** For analytics. */
  name: string;
  title: string;
  /** The list of products that the button opens. */
  url_key: string;
  small_banner_mobile: string;
  products: ProductListItem[];
}

export interface PromoBrands {
  /** "official_store" for the shops of brands. */
  promo_url_key?: string;
  promo_detail?: PromoBrandEntry[];
}

/** How a campaign wants a flash sale to look. */
export interface BandLook {
  /** "white" keeps the red of sales. */
  backgroundColor?: string;
  timeColor?: string;
  timeTextColor?: string;
  tncColor?: string;
  textColor?: string;
  buttonText?: string;
  useButton?: boolean;
}

export interface CampaignVideo {
  /** Its id at the video service. */
  vid_id: string;
}

/** What `current_schedule` of a campaign's component holds, by its kind. */
export interface CampaignSchedules {
  timeSlots?: PromoTimeSlot[];
  promoBrands?: PromoBrands;
  customInspirations?: CustomInspirations & { promo_detail?: unknown[] };
  event?: { other?: BandLook };
  block?: Omit<CmsBlockDetail, 'identifier' | 'status'>;
  videos?: CampaignVideo[];
  /** "24px" */
  divider?: { height?: string };
}
