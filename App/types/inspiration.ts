import type { Destination } from './content';
import type { ProductListItem } from './product';

export interface Inspiration {
  /** "0" hides it. */
  status: string;
  name: string;
  url_key: string;
  small_banner_mobile: string;
  total: number;
  products: ProductListItem[];
}

interface InspirationLink {
  company_code?: string;
}

/** An inspiration as editors put it on a page of their own. */
export interface CustomInspiration {
  /** "0" hides it. */
  status?: string;
  image?: {
    image_title?: string;
    mobile?: InspirationLink & {
      image_src?: string;
      image_url_key?: string;
      image_page?: string;
      image_link?: string;
    };
  };
  button?: {
    button_title?: string;
    mobile?: InspirationLink & {
      button_color?: string;
      button_url_key?: string;
      button_page?: string;
      button_link?: string;
    };
  };
  product?: ProductListItem[];
}

export interface CustomInspirations {
  title?: string;
  inspiration_data?: CustomInspiration[];
}

export type PromotionType = 'special_offer' | 'shop_by_style';

/** The shop of a brand, or another promotion that has a banner of its own. */
export interface InspirationPromotion extends Destination {
  title: string;
  small_banner_mobile: string;
  products: ProductListItem[];
}

interface IdeaLink extends Destination {
  _id?: string;
  title?: string;
  /** Its query value names the campaign. */
  url_link?: string;
  img_alt?: string;
}

export interface IdeaTile extends IdeaLink {
  image: string;
}

export interface IdeaCategory extends IdeaLink {
  thumbnail?: string;
  description?: string;
  contents: IdeaTile[];
}

export interface IdeasAnswer {
  menu: { id: number | string; title: string }[];
  categories: IdeaCategory[];
}
