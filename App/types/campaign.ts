import { CustomInspirations } from './inspiration';
import { ProductListItem } from './product';
import {
  alignedList,
  anything,
  flag,
  id,
  list,
  maybe,
  number,
  type Read,
  record,
  text,
} from './readers';

/** One building block of a campaign page; its family says what `current_schedule` holds. */
export const CampaignComponent = record({
  component: text,
  name: maybe(text),
  /** The layout code, which sets the width: a number, or a text that begins with one. */
  type: maybe(id),
  total: maybe(number),
  current_schedule: maybe(anything),
  image_type: maybe(text),
  product_position: maybe(text),
  half_image: maybe(flag),
  use_voucher: maybe(flag),
  image_slider_type: maybe(text),
});
export type CampaignComponent = Read<typeof CampaignComponent>;

export const CampaignTemplate = record({
  template_components: maybe(list(CampaignComponent)),
  /** The next `offset` loads more components. */
  has_more: maybe(flag),
  /** The address of a picture, or the digits of a colour. */
  background: maybe(text),
  calendar_styles: maybe(
    record({
      background_color: maybe(text),
    }),
  ),
  url: maybe(text),
  product_category: maybe(flag),
  product_category_url_key: maybe(text),
  brand_id: maybe(id),
});
export type CampaignTemplate = Read<typeof CampaignTemplate>;

export const Campaign = record({
  /** Only the first entry counts. */
  template: list(CampaignTemplate),
});
export type Campaign = Read<typeof Campaign>;

export const SlotVoucher = record({
  /** What the voucher gives. */
  title: text,
  description: maybe(text),
  voucher_code: text,
});
export type SlotVoucher = Read<typeof SlotVoucher>;

/** The hours of a day in which vouchers and products are on offer. */
export const PromoTimeSlot = record({
  /** "10:00:00" */
  start_time: text,
  end_time: text,
  /** -1: over, 0: to come, 10: now. */
  status: number,
  /** Each voucher is for the product in the same place. */
  vouchers: alignedList(SlotVoucher),
  products: alignedList(ProductListItem),
});
export type PromoTimeSlot = Read<typeof PromoTimeSlot>;

export const PromoBrandEntry = record({
  /** For analytics. */
  name: text,
  title: text,
  /** The list of products that the button opens. */
  url_key: text,
  small_banner_mobile: text,
  products: list(ProductListItem),
});
export type PromoBrandEntry = Read<typeof PromoBrandEntry>;

export const PromoBrands = record({
  /** "official_store" for the shops of brands. */
  promo_url_key: maybe(text),
  promo_detail: maybe(list(PromoBrandEntry)),
});
export type PromoBrands = Read<typeof PromoBrands>;

/** How a campaign wants a flash sale to look. */
export const BandLook = record({
  /** "white" stands for the usual red. */
  backgroundColor: maybe(text),
  timeColor: maybe(text),
  timeTextColor: maybe(text),
  tncColor: maybe(text),
  textColor: maybe(text),
  buttonText: maybe(text),
  useButton: maybe(flag),
});
export type BandLook = Read<typeof BandLook>;

export const CampaignVideo = record({
  /** Its id at the video service. */
  vid_id: text,
});
export type CampaignVideo = Read<typeof CampaignVideo>;

export const CampaignText = record({
  title: maybe(text),
  text_color: maybe(text),
  /** HTML, in which "{brand}" and "{marketplace}" stand for those of a marketplace order. */
  description: maybe(text),
  paddingContainer: maybe(text),
  background_color: maybe(text),
  background_transparent: maybe(flag),
  useVoucher: maybe(flag),
  codeVoucher: maybe(text),
  use_button: maybe(flag),
  cta_title: maybe(text),
  /** Names of looks, such as "btn-primary" and "btn-m". */
  button_color: maybe(text),
  button_size: maybe(text),
  /** A route, or "Browser"; empty for the profile. */
  dir: maybe(text),
  button_link: maybe(text),
  /** Opened in place of `button_link`. */
  textLink: maybe(text),
  target_url_key: maybe(text),
  target_company_code: maybe(text),
});
export type CampaignText = Read<typeof CampaignText>;

export const CampaignPicture = record({
  img_src: text,
  /** As it was designed. */
  width: maybe(number),
  height: maybe(number),
  /** How wide a lone banner is shown, if 400 is the full width of its place. */
  setSize: maybe(
    record({
      width: maybe(number),
    }),
  ),
  marginLeft: maybe(text),
  marginRight: maybe(text),
  /** "modal", "redirect" or "none". */
  action_click: maybe(text),
  /** A route, "Browser", or "StaticPage" for `img_link` outside the app. */
  dir: maybe(text),
  img_link: maybe(text),
  target_url_key: maybe(text),
  category_id: maybe(id),
  target_company_code: maybe(text),
  voucher: maybe(text),
  tnc_title: maybe(text),
  /** HTML. */
  tnc_description: maybe(text),
  useButtonTnc: maybe(flag),
  buttonName: maybe(text),
  dir_link_tnc: maybe(text),
  img_link_tnc: maybe(text),
  target_url_key_tnc: maybe(text),
  /** For analytics. */
  image_name_ver: maybe(text),
});
export type CampaignPicture = Read<typeof CampaignPicture>;

/** What the event part of a campaign holds. */
export const CampaignEvent = record({ other: maybe(BandLook) });

export const CampaignInspirations = record({
  ...CustomInspirations.fields,
  promo_detail: maybe(list(anything)),
});

export const CampaignDivider = record({
  /** "24px" */
  height: maybe(text),
});
