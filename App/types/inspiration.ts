import { ContentTarget } from './content';
import { ProductListItem } from './product';
import { id, list, maybe, number, type Read, record, text } from './readers';

export const Inspiration = record({
  /** The text "0" hides it. */
  status: maybe(id),
  name: text,
  url_key: text,
  small_banner_mobile: text,
  total: number,
  products: list(ProductListItem),
});
export type Inspiration = Read<typeof Inspiration>;

const InspirationLink = record({
  company_code: maybe(text),
});

/** An inspiration as editors put it on a page of their own. */
export const CustomInspiration = record({
  /** The text "0" hides it. */
  status: maybe(id),
  image: maybe(
    record({
      image_title: maybe(text),
      mobile: maybe(
        record({
          ...InspirationLink.fields,
          image_src: maybe(text),
          image_url_key: maybe(text),
          image_page: maybe(text),
          image_link: maybe(text),
        }),
      ),
    }),
  ),
  button: maybe(
    record({
      button_title: maybe(text),
      mobile: maybe(
        record({
          ...InspirationLink.fields,
          button_color: maybe(text),
          button_url_key: maybe(text),
          button_page: maybe(text),
          button_link: maybe(text),
        }),
      ),
    }),
  ),
  product: maybe(list(ProductListItem)),
});
export type CustomInspiration = Read<typeof CustomInspiration>;

export const CustomInspirations = record({
  title: maybe(text),
  inspiration_data: maybe(list(CustomInspiration)),
});
export type CustomInspirations = Read<typeof CustomInspirations>;

export type PromotionType = 'special_offer' | 'shop_by_style';

/** The shop of a brand, or another promotion that has a banner of its own. */
export const InspirationPromotion = record({
  ...ContentTarget.fields,
  title: text,
  small_banner_mobile: text,
  products: list(ProductListItem),
});
export type InspirationPromotion = Read<typeof InspirationPromotion>;

const IdeaLink = record({
  ...ContentTarget.fields,
  _id: maybe(id),
  title: maybe(text),
  /** Its query value names the campaign. */
  url_link: maybe(text),
  img_alt: maybe(text),
});

export const IdeaTile = record({
  ...IdeaLink.fields,
  image: maybe(text),
});
export type IdeaTile = Read<typeof IdeaTile>;

export const IdeaCategory = record({
  ...IdeaLink.fields,
  thumbnail: maybe(text),
  description: maybe(text),
  contents: maybe(list(IdeaTile)),
});
export type IdeaCategory = Read<typeof IdeaCategory>;

export const IdeasAnswer = record({
  menu: list(
    record({
      id: id,
      title: text,
    }),
  ),
  categories: list(IdeaCategory),
});
export type IdeasAnswer = Read<typeof IdeasAnswer>;
