import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import Picture from '@/kit/picture/Picture';
import type { CampaignPicture } from '@/types/campaign';

export type OnPicture = (picture: CampaignPicture) => void;

interface Props {
  picture: CampaignPicture;
  width: number;
  height: number;
  onPress: OnPicture;
  /** The slide is out of sight, so the keyboard skips the link. */
  hidden?: boolean;
  style?: StyleProp<ViewStyle>;
}

export default function PictureLink({ picture, width, height, onPress, hidden, style }: Props) {
  const { action_click, image_name_ver, tnc_title, target_url_key, img_src } = picture;
  const isLink = action_click === 'redirect' || action_click === 'modal';
  return (
    <Pressable
      role={isLink ? 'link' : 'img'}
      aria-label={image_name_ver || tnc_title || target_url_key || 'Promo'}
      tabIndex={isLink && !hidden ? 0 : -1}
      onPress={() => onPress(picture)}
      style={({ pressed }) => [style, isLink && pressed && { opacity: 0.8 }]}
    >
      <Picture path={img_src} width={width} height={height} />
    </Pressable>
  );
}
