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
 * The families of parts that editors build campaigns of, by `component`; any other shows nothing.
 * The code of a `lazyExtra` is loaded with the first campaign that has such a part.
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

/** One part of a campaign, rendered by the component of its family. */
export default memo(function CampaignPart({ part, page }: Props) {
  const Family = entryOf(families, part.component);
  if (!Family || !hasContent(part)) return null;
  return <Family part={part} page={page} {...cellOf(part, dimensions.width)} />;
});
