import { reportPromotionTap } from '@/components/content/reportPromotionTap';
import { openContent } from '@/navigation/openContent';
import { eventType, itmSuperProperties, setItmOrigin, trackMixpanel } from '@/shop/analytics';
import type { IdeaCategory, IdeasAnswer, IdeaTile } from '@/types/inspiration';

export interface IdeasPlace {
  /** The company whose pages the ideas lead to. */
  bu?: string;
  /** Whether a promotion page shows the ideas, and that page's name. */
  fromZimo?: boolean;
  micrositeName?: string;
  /** Passed on to the page that opens. */
  officialData?: unknown;
}

export type IdeaKind = 'image' | 'button' | 'category';

const kinds: Record<IdeaKind, string> = {
  image: 'Banner',
  button: 'Button',
  category: 'Kategori',
};

const withDashes = (text: string) => text.replaceAll('+', '-');

/**
 * "…?cat=ruang+tamu" → "ruang-tamu"; without such a link, the second part of the key:
 * "furniture/sofa.html" → "sofa"
 */
function campaignOf({ url_link, url_key = '' }: IdeaCategory | IdeaTile) {
  const word = url_link?.split('=')[1];
  return word ? withDashes(word) : (url_key.split('/')[1]?.replace('.html', '') ?? url_key);
}

/** The tracking origin for the page that an idea opens. */
export function ideaOrigin(
  item: IdeaCategory | IdeaTile,
  kind: IdeaKind,
  firstTheme: string,
  { fromZimo, micrositeName = '' }: IdeasPlace,
) {
  const page = fromZimo
    ? `${kind === 'button' ? 'button-' : ''}microsite-${micrositeName}`
    : 'homepage';
  const term = kind === 'category' ? `-${withDashes(item.target_link?.split('=')[1] ?? '')}` : '';
  return {
    itm_source: `inspiration-${page}-${firstTheme.toLowerCase().replace(/\s+/g, '-')}${term}`,
    itm_campaign: fromZimo ? micrositeName : campaignOf(item),
    promo: item.url_key,
  };
}

/** Opens what an idea, one of its categories or its button links to. */
export function openIdea(
  item: IdeaCategory | IdeaTile,
  kind: IdeaKind,
  menu: IdeasAnswer['menu'],
  theme: string,
  place: IdeasPlace,
) {
  const itmData = ideaOrigin(item, kind, menu[0]?.title ?? '', place);
  reportPromotionTap(item);
  itmSuperProperties(itmData);
  setItmOrigin(itmData.itm_source);
  trackMixpanel(eventType.IDE_DAN_INSPIRASI, {
    'Banner Title': item.title || item.url_key || 'none',
    'Click Location': kinds[kind],
    'Kategori Inspirasi': theme,
    Location: place.fromZimo ? 'Microsite' : 'Homepage',
    'Microsite Name': (place.fromZimo && place.micrositeName) || 'none',
  });
  const { url_key, category_id, promo_type, dir } = item;
  const company_code = place.bu?.toUpperCase() ?? '';
  openContent({
    dir,
    address: url_key,
    params: {
      itemDetail: { data: { url_key, category_id, promo_type, company_code }, search: '' },
      itmData,
      officialData: place.officialData,
    },
  });
}
