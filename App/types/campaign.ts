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

export interface CampaignText {
  title?: string;
  text_color?: string;
  /** HTML, in which "{brand}" and "{marketplace}" stand for those of a marketplace order. */
  description?: string;
  paddingContainer?: string;
  background_color?: string;
  background_transparent?: boolean;
  useVoucher?: boolean;
  codeVoucher?: string;
  use_button?: boolean;
  cta_title?: string;
  /** Names of looks, such as "btn-primary" and "btn-m". */
  button_color?: string;
  button_size?: string;
  /** A route, or "Browser"; empty for the profile. */
  dir?: string;
  button_link?: string;
  /** Opened in place of `button_link`. */
  textLink?: string;
  target_url_key?: string;
  target_company_code?: string;
}

export interface CampaignPicture {
  img_src: string;
  /** As it was designed. */
  width?: number;
  height?: number;
  /** How wide a lone banner shows, where its place is 400 wide. */
  setSize?: { width?: number };
  marginLeft?: string;
  marginRight?: string;
  /** "modal", "redirect" or "none". */
  action_click?: string;
  /** A route, "Browser", or "StaticPage" for `img_link` outside the app. */
  dir?: string;
  img_link?: string;
  target_url_key?: string;
  category_id?: string | number;
  target_company_code?: string;
  voucher?: string;
  tnc_title?: string;
  /** HTML. */
  tnc_description?: string;
  useButtonTnc?: boolean;
  buttonName?: string;
  dir_link_tnc?: string;
  img_link_tnc?: string;
  target_url_key_tnc?: string;
  /** For analytics. */
  image_name_ver?: string;
}

/** What `current_schedule` of a campaign's component holds, by its kind. */
export interface CampaignSchedules {
  timeSlots?: PromoTimeSlot[];
  promoBrands?: PromoBrands;
  customInspirations?: CustomInspirations & { promo_detail?: unknown[] };
  text?: CampaignText;
  /** Those of a row, a column or a slide together. */
  pictures?: CampaignPicture[][];
  event?: { other?: BandLook };
  block?: Omit<CmsBlockDetail, 'identifier' | 'status'>;
  videos?: CampaignVideo[];
  /** "24px" */
  divider?: { height?: string };
}
