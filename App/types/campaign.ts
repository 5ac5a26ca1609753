import type { CmsBlockDetail } from './content';
import type { CustomInspirations } from './inspiration';
import type { ProductListItem } from './product';

/** One building block of a campaign page; its family says what `current_schedule` holds. */
export interface CampaignComponent {
  component: string;
  name?: string;
  type?: number | string;
  total?: number;
  current_schedule?: unknown;
  image_type?: string;
  product_position?: string;
  half_image?: boolean;
  use_voucher?: boolean;
  image_slider_type?: string;
}

export interface CampaignTemplate {
  template_components: CampaignComponent[];
  /** The next `offset` brings more components. */
  has_more?: boolean;
  /** The address of a picture, or the digits of a colour. */
  background?: string;
  calendar_styles?: { background_color?: string };
  url?: string;
  product_category?: boolean | string;
  product_category_url_key?: string;
  brand_id?: string | number;
}

export interface Campaign {
  /** Only the first entry counts. */
  template: CampaignTemplate[];
}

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
