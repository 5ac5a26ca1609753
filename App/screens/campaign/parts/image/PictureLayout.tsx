import { StyleSheet, View } from 'react-native';
import { type CampaignComponent, CampaignPicture } from '@/types/campaign';
import { oneOrMore } from '@/types/readers';
import { currentContentOf } from '../../partProps';
import BannerCarousel from './BannerCarousel';
import BannerRow from './BannerRow';
import PictureColumn from './PictureColumn';
import type { OnPicture } from './PictureLink';
import PictureRows from './PictureRows';
import PictureSlider from './PictureSlider';
import { sizeOnPage } from './pictureSizes';

interface Props {
  part: CampaignComponent;
  /** Each group holds the pictures of one row, column or slide. */
  groups: CampaignPicture[][];
  width: number;
  onPress: OnPicture;
}

/** Lays out pictures by their kind; an unknown kind is shown as a banner. */
export default function PictureLayout({ part, groups, width, onPress }: Props) {
  const { name = '', image_type } = part;
  if (name.includes('carousel'))
    return <BannerCarousel slides={groups} width={width} onPress={onPress} />;
  if (name === 'custom-image-static') {
    const row = currentContentOf(oneOrMore(CampaignPicture), part);
    return <PictureRows rows={row?.length ? [row] : groups} onPress={onPress} />;
  }
  if (name === 'custom-image-slider' || (name === 'custom-image' && image_type === 'slider-image'))
    return <PictureSlider part={part} columns={groups} onPress={onPress} />;
  if (name !== 'custom-image')
    return <BannerRow pictures={groups.flat()} width={width} onPress={onPress} />;
  if (image_type !== 'static-image') return null;
  return (
    <View style={styles.columns}>
      {groups.map((pictures, index) => (
        <PictureColumn
          // biome-ignore lint/suspicious/noArrayIndexKey: columns never move
          key={index}
          pictures={pictures}
          sizeOf={(picture) => sizeOnPage(picture)}
          onPress={onPress}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ columns: { flexDirection: 'row' } });
