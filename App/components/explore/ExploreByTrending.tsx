import { useEffect } from 'react';
import { cmsLayoutStyles } from '@/components/content/cmsLayoutStyles';
import TileStrip from '@/components/content/TileStrip';
import Section from '@/kit/section/Section';
import SectionPlaceholder from '@/kit/section/SectionPlaceholder';
import { openContent } from '@/navigation/openContent';
import { eventType, setItmOrigin, trackTap } from '@/shop/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ZimoActions from '@/store/zimo';
import type { CmsTile } from '@/types/content';
import { tileListParams } from './tileLinks';

const STATUS_SHOWN = 10;

function open(tile: CmsTile) {
  trackTap(eventType.PEOPLE_CHOICE, { 'Page Title': tile.title || tile.url_key });
  const params = tileListParams(tile);
  if (tile.dir !== 'Browser') setItmOrigin(params.itmData.itm_source);
  openContent({ dir: tile.dir, address: tile.target_link, params });
}

/** The categories that everybody looks at. */
export default function ExploreByTrending() {
  const dispatch = useAppDispatch();
  const block = useAppSelector(({ zimo }) => zimo.dataExploreByTrending);
  const error = useAppSelector(({ zimo }) => zimo.errorExploreByTrending);
  useEffect(() => {
    dispatch(ZimoActions.exploreByTrendingRequest());
  }, [dispatch]);

  if (!block && !error) return <SectionPlaceholder />;
  const { width, height } =
    Number(block?.page_layout) === 0
      ? cmsLayoutStyles.layoutImageFirst
      : cmsLayoutStyles.layoutImageSecond;
  if (Number(block?.status) !== STATUS_SHOWN || !block?.content?.length) return null;
  return (
    <Section title={block.layout_title}>
      <TileStrip rows={2} tiles={block.content} width={width} height={height} onPress={open} />
    </Section>
  );
}
