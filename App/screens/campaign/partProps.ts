import type { SnackbarType } from '@/kit/page/Snackbar';
import type { CampaignComponent } from '@/types/campaign';
import type { MarketplaceAcquisition } from '@/types/misc';
import { type Reader, read } from '@/types/readers';
import type { RecommendationAnswer } from '@/types/recommendation';

/** What all parts of a campaign get from its page. */
export interface CampaignPage {
  /** The name of the campaign in analytics events. */
  event: string;
  /** The key that the page was opened with. */
  from: string;
  /** The article that led here. */
  fromArticle?: string;
  companyCode: string;
  /** The key of the page, or of the category that it ends with. */
  urlKey: string;
  /** The campaign's own name; a page opened by a route key has none. */
  micrositeName?: string;
  /** The day and hour whose content the page shows; empty means the present. */
  date: string;
  time: string;
  /** Null while it is loading. */
  recommendationRes?: Partial<RecommendationAnswer> | null;
  /** The marketplace order that led here; only the page that welcomes its buyer has one. */
  marketplaceAcquisition?: Partial<MarketplaceAcquisition> & { order: string; marketplace: string };
  /** Shows a message about the wishlist, with a link to it. */
  toggleWishlist: (message: string) => void;
  /** Shows a message in the page's message bar. */
  callSnackbar: (message: string, type?: SnackbarType) => void;
}

/** What each part of a campaign gets; `useInFront` tells whether its page is in front. */
export interface CampaignPartProps {
  part: CampaignComponent;
  /** The room that the part has, and the height of a picture in the usual shape. */
  width: number;
  height: number;
  page: CampaignPage;
}

/** The content that is due now; undefined when it is of another kind than the part needs. */
export const currentContentOf = <Content>(
  schema: Reader<Content>,
  { current_schedule }: Pick<CampaignComponent, 'current_schedule'>,
) => read(schema, current_schedule);

/** Whether anything is due now; a part without content takes no room. */
export const hasContent = ({ current_schedule: content }: CampaignComponent) =>
  typeof content === 'object' && content !== null && Object.keys(content).length > 0;

/** Once its time has passed, a campaign still has its parts, but nothing in them. */
export const isCampaignOver = (entries: { part: CampaignComponent }[]) =>
  entries.every(({ part }) => part.component && !hasContent(part));

/** Editors design pages on a canvas of this width, where most pictures are half as high as wide. */
const CANVAS = 640;

/** A single picture, videos and round tiles may share a row; anything else has its own. */
const isNarrow = ({ component, name = '', current_schedule }: CampaignComponent) =>
  component === 'image'
    ? !/carousel|custom/.test(name) && [current_schedule].flat(2).length === 1
    : component === 'video' || name === 'peoplesChoice';

export function cellSizeOf(part: CampaignComponent, screenWidth: number) {
  const { type, total = 0 } = part;
  const layout = Number.parseInt(`${type}`, 10);
  const height = (screenWidth / CANVAS) * 320;
  if (!isNarrow(part)) return { width: screenWidth, height };
  if (layout === 3 || layout === 4) return { width: screenWidth / 2, height };
  return { width: layout === 6 && total > 0 ? screenWidth / total : screenWidth, height };
}
