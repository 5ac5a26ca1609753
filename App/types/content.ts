import type { ProductListItem } from './product';

/** Where a tap leads: a route, or "Browser" with an address. */
export interface Destination {
  dir?: string;
  url_key?: string;
  target_link?: string;
  company_code?: string;
  category_id?: string;
  promo_type?: string;
}

export interface CmsTile extends Destination {
  title?: string;
  name?: string;
  image?: string;
  /** A web address; its `q` is a keyword. */
  target_url?: string;
}

export interface HeaderButton {
  buttonText?: string;
  /** The name of a look, such as "primary-flat". */
  buttonColor?: string;
  /** A route, or "browser" with an address as `buttonUrlKey`. */
  buttonPageDirectory?: string;
  buttonUrlKey?: string;
  buttonLink?: string;
  categoryID?: string;
}

export interface HeaderTerms {
  tncTitle?: string;
  /** HTML; the first text is shown. */
  tncDescription?: string[];
  voucher?: string;
  useTnc?: boolean;
  button?: HeaderButton;
}

export interface HeaderDescriptionEntry {
  type_header: 'customBanner' | 'coverBanner';
  title?: string;
  /** HTML. */
  description_header?: string;
  click?: {
    clickTitle?: boolean;
    clickDesc?: boolean;
    clickTerm?: boolean;
    clickButton?: boolean;
  };
  button?: HeaderButton;
  tncContainer?: HeaderTerms;
  imageURL?: string;
  imageWidth?: string;
  imageHeight?: string;
  imageAction?: 'tnc' | 'redirect';
  dir?: string;
  urlLink?: string;
  urlKey?: string;
}

/** A block of the content platform. It is shown only while its status reads as 10. */
export interface CmsBlockDetail {
  identifier: string;
  status: number | string;
  /** 0: tiles; else rows. */
  page_layout: number | string;
  layout_title?: string;
  content?: CmsTile[];
  header_description?: HeaderDescriptionEntry[];
}

export interface HomeBanner extends Destination {
  _id: string;
  img_src: string;
  img_alt?: string;
  url_link?: string;
  /** Asks a promotion page for what it shows at another time. */
  date?: string;
  time?: string;
}

export interface HomeBrand {
  name: string;
  url_key: string;
  image: string;
}

export interface HomeContent {
  banner: HomeBanner[];
  brand: HomeBrand[];
}

export interface PromoBanner extends Destination {
  img_src: string;
}

/** A list of entries that the back end keeps as one JSON text. */
export interface CustomValues {
  identifier: string;
  value_list: string;
}

/** A sale with a beginning and an end: the flash sale, the deals of the day. */
export interface PromoEvent {
  /** "0": switched off. */
  status: string;
  title: string;
  url_key?: string;
  start_date: string;
  end_date: string;
  /** A path; the address of the picture service goes in front. */
  small_banner: string;
  /** HTML. */
  term_conditions: string;
  products: ProductListItem[];
}

export interface ArticleImage {
  component: string;
  current_schedule?: {
    img_src: string;
    width: number | string;
    height: number | string;
    target_url_key?: string;
    /** What the picture says. */
    image_name_ver?: string;
  };
}

/** A campaign page whose pictures lead to articles. */
export interface ArticlePage {
  template: { template_components: ArticleImage[] }[];
}

export interface NewsEntry {
  id: number | string;
  title: string;
  description?: string;
  created_at: string;
}

export interface NewsFeed {
  data: NewsEntry[];
  sortedArr: NewsEntry[];
  show: boolean;
}

export interface StaticPage {
  title: string;
  url_key: string;
  /** HTML. */
  content: string;
}

/** What a path of the mobile site shows. */
export interface StaticRoute {
  /** Contains "category", "product", "promo_page" or "static". */
  section: string;
  url_key: string;
  reference_id?: string;
}

/** A thing in the picture of a room. */
export interface LookPoint {
  /** In percent of the picture, from its upper left corner. */
  x: number;
  y: number;
  product: ProductListItem;
}

export interface ShopTheLook {
  title: string;
  image: string;
  points: LookPoint[];
}

export interface PopupImage extends Destination {
  img_src: string;
  img_alt?: string;
}

export interface WordingContent {
  title: string;
  /** HTML. */
  mobile: { body: string };
}
