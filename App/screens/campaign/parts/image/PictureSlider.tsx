import { ScrollView } from 'react-native';
import { dimensions } from '@/theme';
import type { CampaignComponent, CampaignPicture } from '@/types/campaign';
import PictureColumn from './PictureColumn';
import type { OnPicture } from './PictureLink';
import { ratioOf, sizeIn, sizeOnPage } from './pictureSizes';
import SnapSlider from './SnapSlider';

interface Props {
  part: CampaignComponent;
  columns: CampaignPicture[][];
  onPress: OnPicture;
}

/** Columns of pictures to slide through. */
export default function PictureSlider({ part, columns, onPress }: Props) {
  const { width } = dimensions;
  const { total, half_image, image_slider_type } = part;
  if (image_slider_type === 'useNothing')
    return (
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        {columns.map((pictures, index) => (
          <PictureColumn
            // biome-ignore lint/suspicious/noArrayIndexKey: columns never move
            key={index}
            pictures={pictures}
            sizeOf={(picture) => sizeOnPage(picture, width - 24)}
            onPress={onPress}
            pictureStyle={{ marginLeft: 12, marginVertical: 6 }}
          />
        ))}
      </ScrollView>
    );

  const itemWidth = width / (Number(total) || 1) + (half_image ? 0.5 : 0);
  const [firstColumn = []] = columns;
  return (
    <SnapSlider
      items={columns.map((pictures) => (
        <PictureColumn
          key={pictures[0]?.img_src}
          pictures={pictures}
          sizeOf={(picture) => sizeIn(picture, Math.min(sizeOnPage(picture).width, itemWidth))}
          onPress={onPress}
        />
      ))}
      itemWidth={itemWidth}
      height={firstColumn[0] ? itemWidth * ratioOf(firstColumn[0]) * firstColumn.length : 0}
      hasDots={image_slider_type !== 'useArrow'}
    />
  );
}
