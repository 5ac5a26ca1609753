import CategoryHeaderDescription from '@/components/content/CategoryHeaderDescription';
import CmsTiles from '@/components/content/CmsTiles';
import Section from '@/kit/section/Section';
import { CmsBlock } from '@/types/content';
import { type CampaignPartProps, currentContentOf } from '../../partProps';
import { openRoundTile } from './openRoundTile';
import RoundTiles from './RoundTiles';

/** Links to categories or furnished rooms, as round tiles or as an editors' block. */
export default function TemplateSpecial({ part, page, width }: CampaignPartProps) {
  const { companyCode, urlKey } = page;
  const block = currentContentOf(CmsBlock, part);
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
  const tiles = (
    <>
      <CategoryHeaderDescription headerdescription={header_description} companyCode={companyCode} />
      <CmsTiles tiles={content} layout={page_layout} place={{ urlKey, companyCode }} />
    </>
  );
  if (isBlock) return tiles;
  if (part.name !== 'shopTheLook' || !(content.length || header_description.length)) return null;
  return <Section title={layout_title || 'Shop the Look'}>{tiles}</Section>;
}
