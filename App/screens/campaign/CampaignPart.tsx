import { type ComponentType, memo } from 'react';
import { dimensions } from '@/theme';
import type { CampaignComponent } from '@/types/content';
import { type CampaignPage, type CampaignPartProps, cellOf, hasContent } from './partProps';

/**
 * The families that editors build campaigns of, by `component`. What isn't named here shows
 * nothing. Their code comes with the first page that needs it:
 * `image: lazyExtra(() => import('./parts/TemplateImage'))`.
 */
const families: Partial<Record<string, ComponentType<CampaignPartProps>>> = {};

interface Props {
  part: CampaignComponent;
  page: CampaignPage;
}

/** One part of a campaign, drawn as its family is. */
export default memo(function CampaignPart({ part, page }: Props) {
  const Family = families[part.component];
  if (!Family || !hasContent(part)) return null;
  return <Family part={part} page={page} {...cellOf(part, dimensions.width)} />;
});
