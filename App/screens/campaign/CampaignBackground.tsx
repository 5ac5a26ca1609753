import { Image, StyleSheet, View } from 'react-native';
import { dimensions } from '@/theme';

interface Props {
  /** The address of a picture, or the digits of a colour. */
  background?: string;
}

const isColor = (digits: string) => /^([0-9a-f]{3}|[0-9a-f]{6})$/i.test(digits);

/** The background of a campaign: a picture or a colour. */
export default function CampaignBackground({ background = '' }: Props) {
  if (background.includes('http'))
    return <Image source={{ uri: background }} resizeMode="cover" style={styles.picture} />;
  return (
    isColor(background) && (
      <View style={[StyleSheet.absoluteFill, { backgroundColor: `#${background}` }]} />
    )
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, left: 0, ...dimensions },
});
