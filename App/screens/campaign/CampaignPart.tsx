import { type ComponentType, memo, Suspense } from 'react';
import { View } from 'react-native';
import { lazyExtra } from '@/components/kit/loading/lazyExtra';
import { dimensions } from '@/theme';
import type { CampaignComponent } from '@/types/campaign';
import { type CampaignPage, type CampaignPartProps, cellOf, hasContent } from './partProps';
import TemplateDivider from './parts/TemplateDivider';

/**
 * The families that editors build campaigns of, by `component`. What isn't named here shows
 * nothing. Their code comes with the first page that needs it.
 */
const families: Partial<Record<string, ComponentType<CampaignPartProps>>> = {
  divider: TemplateDivider,
  event: lazyExtra(() => import('./parts/TemplateEvent')),
  image: lazyExtra(() => import('./parts/image/TemplateImage')),
  special: lazyExtra(() => import('./parts/special/TemplateSpecial')),
  text: lazyExtra(() => import('./parts/text/TemplateText')),
  video: lazyExtra(() => import('./parts/TemplateVideo')),
  product: lazyExtra(() => import('./products/TemplateProduct')),
};

interface Props {
  part: CampaignComponent;
  page: CampaignPage;
}

/** One part of a campaign, drawn as its family is. */
export default memo(function CampaignPart({ part, page }: Props) {
  const Family = families[part.component];
  if (!Family || !hasContent(part)) return null;
  const cell = cellOf(part, dimensions.width);
  return (
    <Suspense fallback={<View style={cell} />}>
      <Family part={part} page={page} {...cell} />
    </Suspense>
  );
});
