import { Navigate } from '@/navigation/NavigationService';
import { eventType, trackMixpanel } from '@/shop/analytics';
import type { ArticlePage } from '@/types/content';

export interface Article {
  key: string;
  title: string;
  picture?: string;
  /** Width divided by height. */
  ratio: number;
}

/** What a picture without a size counts as. */
const SIDE = 50;

/** Reads the articles from the page that lists them: each of its pictures links to one. */
export const articlesOf = (page: ArticlePage | null): Article[] =>
  (page?.template?.[0]?.template_components ?? [])
    .filter(({ component }) => component === 'image')
    .map(({ current_schedule: shown }) => {
      const key = shown?.target_url_key ?? '';
      return {
        key,
        title: shown?.image_name_ver || key.replaceAll('-', ' ') || 'Artikel',
        picture: shown?.img_src,
        ratio: (Number(shown?.width) || SIDE) / (Number(shown?.height) || SIDE),
      };
    });

const SOURCE = "what's-hype-now";

export function openArticle({ key }: Article) {
  Navigate('PromoPage', {
    itemDetail: { data: { url_key: key, fromArticle: `${SOURCE}-${key}` } },
    itmData: { itm_source: SOURCE, itm_campaign: SOURCE },
  });
  trackMixpanel(eventType.WHATS_HYPE_NOW, { 'Article Name': key.replaceAll('-', ' ') });
}
