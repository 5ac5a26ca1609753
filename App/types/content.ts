import { ProductListItem } from './product';
import {
  anything,
  flag,
  id,
  list,
  maybe,
  needed,
  number,
  type Read,
  record,
  text,
  word,
} from './readers';

/** What a tap opens: a route of the app, or "Browser" with an address. */
export const ContentTarget = record({
  dir: maybe(text),
  url_key: maybe(text),
  target_link: maybe(text),
  company_code: maybe(text),
  category_id: maybe(id),
  promo_type: maybe(text),
});
export type ContentTarget = Read<typeof ContentTarget>;

export const CmsTile = record({
  ...ContentTarget.fields,
  title: maybe(text),
  name: maybe(text),
  image: maybe(text),
  /** A web address; its `q` is a keyword. */
  target_url: maybe(text),
});
export type CmsTile = Read<typeof CmsTile>;

export const HeaderButton = record({
  buttonText: maybe(text),
  /** The name of a look, such as "primary-flat". */
  buttonColor: maybe(text),
  /** A route, or "browser" with an address as `buttonUrlKey`. */
  buttonPageDirectory: maybe(text),
  buttonUrlKey: maybe(text),
  buttonLink: maybe(text),
  categoryID: maybe(text),
});
export type HeaderButton = Read<typeof HeaderButton>;

export const HeaderTerms = record({
  tncTitle: maybe(text),
  /** HTML; the first text is shown. */
  tncDescription: maybe(list(text)),
  voucher: maybe(text),
  useTnc: maybe(flag),
  button: maybe(HeaderButton),
});
export type HeaderTerms = Read<typeof HeaderTerms>;

export const HeaderDescriptionEntry = record({
  type_header: word<'customBanner' | 'coverBanner'>(),
  title: maybe(text),
  /** HTML. */
  description_header: maybe(text),
  click: maybe(
    record({
      clickTitle: maybe(flag),
      clickDesc: maybe(flag),
      clickTerm: maybe(flag),
      clickButton: maybe(flag),
    }),
  ),
  button: maybe(HeaderButton),
  tncContainer: maybe(HeaderTerms),
  imageURL: maybe(text),
  imageWidth: maybe(text),
  imageHeight: maybe(text),
  imageAction: maybe(word<'tnc' | 'redirect'>()),
  dir: maybe(text),
  urlLink: maybe(text),
  urlKey: maybe(text),
});
export type HeaderDescriptionEntry = Read<typeof HeaderDescriptionEntry>;

/** What a block of the content platform shows. */
export const CmsBlock = record({
  /** 0: tiles; else rows. It arrives as a number, as its text, or empty for 0. */
  page_layout: maybe(anything),
  layout_title: maybe(text),
  content: maybe(list(CmsTile)),
  header_description: maybe(list(HeaderDescriptionEntry)),
});

/** It is shown only while its status reads as 10. */
export const CmsBlockDetail = record({
  ...CmsBlock.fields,
  identifier: maybe(text),
  status: maybe(number),
});
export type CmsBlockDetail = Read<typeof CmsBlockDetail>;

export const HomeBanner = record({
  ...ContentTarget.fields,
  _id: maybe(id),
  img_src: text,
  img_alt: maybe(text),
  url_link: maybe(text),
  /** The date and time whose content the promotion page shows. */
  date: maybe(text),
  time: maybe(text),
});
export type HomeBanner = Read<typeof HomeBanner>;

export const HomeBrand = record({
  name: text,
  url_key: text,
  image: text,
});
export type HomeBrand = Read<typeof HomeBrand>;

export const HomeContent = record({
  banner: list(HomeBanner),
  brand: list(HomeBrand),
});
export type HomeContent = Read<typeof HomeContent>;

export const PromoBanner = record({
  ...ContentTarget.fields,
  img_src: text,
});
export type PromoBanner = Read<typeof PromoBanner>;

/** A list of entries that the back end keeps as one JSON text. */
export const CustomValues = record({
  identifier: text,
  value_list: text,
});
export type CustomValues = Read<typeof CustomValues>;

/** An entry of such a list. */
export const NamedPromotion = record({
  ...ContentTarget.fields,
  name: needed(text),
});
export type NamedPromotion = Read<typeof NamedPromotion>;

/** A sale with a beginning and an end: the flash sale, the deals of the day. */
export const PromoEvent = record({
  /** The text "0": switched off. */
  status: maybe(id),
  title: text,
  url_key: maybe(text),
  start_date: text,
  end_date: text,
  /** A path; the address of the picture service goes in front. */
  small_banner: text,
  /** HTML. */
  term_conditions: text,
  products: list(ProductListItem),
});
export type PromoEvent = Read<typeof PromoEvent>;

export const NewsEntry = record({
  id: id,
  title: text,
  description: maybe(text),
  created_at: text,
});
export type NewsEntry = Read<typeof NewsEntry>;

export const NewsFeed = record({
  data: list(NewsEntry),
  sortedArr: list(NewsEntry),
  show: flag,
});
export type NewsFeed = Read<typeof NewsFeed>;

export const StaticPage = record({
  title: text,
  url_key: text,
  /** HTML. */
  content: text,
});
export type StaticPage = Read<typeof StaticPage>;

/** What a path of the mobile site shows. */
export const StaticRoute = record({
  /** Contains "category", "product", "promo_page" or "static". */
  section: text,
  url_key: text,
  /** The id of its campaign. */
  reference_id: id,
});
export type StaticRoute = Read<typeof StaticRoute>;

/** A thing in the picture of a room. */
export const LookPoint = record({
  /** In percent of the picture, from its upper left corner. */
  x: number,
  y: number,
  product: ProductListItem,
});
export type LookPoint = Read<typeof LookPoint>;

export const ShopTheLook = record({
  title: text,
  image: text,
  points: list(LookPoint),
});
export type ShopTheLook = Read<typeof ShopTheLook>;

export const WordingContent = record({
  title: text,
  /** HTML. */
  mobile: record({
    body: text,
  }),
});
export type WordingContent = Read<typeof WordingContent>;
