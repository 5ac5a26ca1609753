import CategoryHeaderDescription from '@/components/content/CategoryHeaderDescription';
import CmsTiles from '@/components/content/CmsTiles';
import ShopTheLook from '@/components/shopTheLook/ShopTheLook';
import { CmsBlock } from '@/types/content';
import { type CampaignPartProps, scheduleOf } from '../../partProps';
import { openRoundTile } from './openRoundTile';
import RoundTiles from './RoundTiles';

/** Links to categories, as round tiles or as an editors' block, or furnished rooms. */
export default function TemplateSpecial({ part, page, width }: CampaignPartProps) {
  const { companyCode, urlKey } = page;
  if (part.name === 'shopTheLook') return <ShopTheLook identifier={urlKey} />;

  const block = scheduleOf(CmsBlock, part);
  if (!block) return null;
  const { layout_title, page_layout, header_description = [], content = [] } = block;
  const isBlock = part.name === 'cmsBlock';
  if (part.name === 'peoplesChoice' || (isBlock && Number(page_layout) === 2))
    return (
      <RoundTiles
        title={layout_title}
        tiles={content}
        width={width}
        onPress={(tile) => openRoundTile(tile, page)}
      />
    );
  if (!isBlock) return null;
  return (
    <>
      <CategoryHeaderDescription headerdescription={header_description} companyCode={companyCode} />
      <CmsTiles tiles={content} layout={page_layout} place={{ urlKey, companyCode }} />
    </>
  );
}
