import { type Campaign, CampaignPicture } from '@/types/campaign';
import { oneOrMore, read } from '@/types/readers';

export interface Article {
  key: string;
  title: string;
  picture?: string;
  /** Width divided by height. */
  ratio: number;
}

/** The width and the height of a picture that comes without them. */
const SIDE = 50;

/** Reads the articles from the page that lists them: each of its pictures links to one. */
export const articlesOf = (page: Campaign | null): Article[] =>
  (page?.template[0]?.template_components ?? [])
    .filter(({ component }) => component === 'image')
    .flatMap(({ current_schedule }) => read(oneOrMore(CampaignPicture), current_schedule) ?? [])
    .map(({ target_url_key: key = '', image_name_ver, img_src, width, height }) => ({
      key,
      title: image_name_ver || key.replaceAll('-', ' ') || 'Artikel',
      picture: img_src,
      ratio: (width || SIDE) / (height || SIDE),
    }));
