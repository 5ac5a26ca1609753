import { type ComponentType, memo } from 'react';
import { entryOf } from '@/basics/entryOf';
import { lazyExtra } from '@/kit/loading/lazyExtra';
import { dimensions } from '@/theme';
import type { CampaignComponent } from '@/types/campaign';
import { type CampaignPage, type CampaignPartProps, cellSizeOf, hasContent } from './partProps';
import TemplateImage from './parts/image/TemplateImage';
import TemplateDivider from './parts/TemplateDivider';
import TemplateText from './parts/text/TemplateText';

/**
 * Renders each kind of part, by its `component`; a part of any other kind shows nothing. The code
 * of a `lazyExtra` is loaded with the first campaign that has such a part.
 */
const renderers: Partial<Record<string, ComponentType<CampaignPartProps>>> = {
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

/** One part of a campaign. */
export default memo(function CampaignPart({ part, page }: Props) {
  const Renderer = entryOf(renderers, part.component);
  if (!Renderer || !hasContent(part)) return null;
  return <Renderer part={part} page={page} {...cellSizeOf(part, dimensions.width)} />;
});
