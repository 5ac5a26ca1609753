import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { CampaignPicture } from '@/types/campaign';
import PictureLink, { type OnPicture } from './PictureLink';

interface Props {
  pictures: CampaignPicture[];
  sizeOf: (picture: CampaignPicture) => { width: number; height: number };
  onPress: OnPicture;
  pictureStyle?: StyleProp<ViewStyle>;
}

/** Pictures below each other. */
export default function PictureColumn({ pictures, sizeOf, onPress, pictureStyle }: Props) {
  return (
    <View>
      {pictures.map((picture, index) => (
        <PictureLink
          // biome-ignore lint/suspicious/noArrayIndexKey: a picture may appear twice in a column
          key={index}
          picture={picture}
          {...sizeOf(picture)}
          onPress={onPress}
          style={pictureStyle}
        />
      ))}
    </View>
  );
}
