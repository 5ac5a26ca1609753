import { StyleSheet, View } from 'react-native';
import type { CampaignPicture } from '@/types/campaign';
import PictureLink, { type OnPicture } from './PictureLink';
import { bannerSizes } from './pictureSizes';

interface Props {
  pictures: CampaignPicture[];
  width: number;
  hidden?: boolean;
  onPress: OnPicture;
}

/** One banner, or two beside each other. */
export default function BannerRow({ pictures, width, hidden, onPress }: Props) {
  const sizes = bannerSizes(pictures, width);
  return (
    <View style={styles.row}>
      {pictures.map((picture, index) => {
        const { width: pictureWidth = width, height = 0, ...margins } = sizes[index] ?? {};
        return (
          <PictureLink
            // biome-ignore lint/suspicious/noArrayIndexKey: a picture may appear twice in a row
            key={index}
            picture={picture}
            width={pictureWidth}
            height={height}
            hidden={hidden}
            onPress={onPress}
            style={margins}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'flex-start' } });
