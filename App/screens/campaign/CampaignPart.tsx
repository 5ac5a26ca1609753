import { type ComponentType, memo } from 'react';
import { entryOf } from '@/basics/entryOf';
import { lazyExtra } from '@/kit/loading/lazyExtra';
import { dimensions } from '@/theme';
import type { CampaignComponent } from '@/types/campaign';
import { type CampaignPage, type CampaignPartProps, cellOf, hasContent } from './partProps';
import TemplateImage from './parts/image/TemplateImage';
import TemplateDivider from './parts/TemplateDivider';
import TemplateText from './parts/text/TemplateText';

/**
 * The families that editors build campaigns of, by `component`. What isn't named here shows
 * nothing. What only some pages have comes with the first of them.
 */
const families: Partial<Record<string, ComponentType<CampaignPartProps>>> = {
  divider: TemplateDivider,
  image: TemplateImage,
  text: TemplateText,
  event: lazyExtra(() => import('./parts/TemplateEvent')),
  special: lazyExtra(() => import('./parts/special/TemplateSpecial')),
  video: lazyExtra(() => import('./parts/TemplateVideo')),
  product: lazyExtra(() => import('./products/TemplateProduct')),
};

interface Props {
  part: CampaignComponent;
  page: CampaignPage;
}

/** One part of a campaign, drawn by the component of its family. */
export default memo(function CampaignPart({ part, page }: Props) {
  const Family = entryOf(families, part.component);
  if (!Family || !hasContent(part)) return null;
  return <Family part={part} page={page} {...cellOf(part, dimensions.width)} />;
});
