import { Image, Pressable, StyleSheet, View } from 'react-native';
import { PrimaryText, radii, SecondaryTextMedium, space } from '@/theme';
import SpeechBubble from '../../SpeechBubble';
import type { VariantDetail } from './mattressVariants';

interface Props {
  data: VariantDetail;
  /** Another card of the group is selected. */
  isDimmed: boolean;
  /** The description stands elsewhere. */
  hidesDescription?: boolean;
  onPress: () => void;
}

export default function VariantGuideCard({ data, isDimmed, hidesDescription, onPress }: Props) {
  const { name, image, description } = data;
  return (
    <Pressable
      role="button"
      aria-label={name}
      onPress={onPress}
      style={[{ width: description ? 200 : 150 }, isDimmed && styles.dimmed]}
    >
      <Image source={image} style={styles.picture} />
      <SecondaryTextMedium style={styles.name}>{name}</SecondaryTextMedium>
      {!!description && !hidesDescription && (
        <View>
          <SpeechBubble bubblePosition={85} style={styles.bubble}>
            <PrimaryText style={styles.text}>{description}</PrimaryText>
          </SpeechBubble>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  dimmed: { opacity: 0.5 },
  picture: { width: '100%', height: 200, borderRadius: radii.md, resizeMode: 'cover' },
  name: { marginTop: space.sm, fontSize: 13, textAlign: 'center' },
  bubble: { padding: space.md },
  text: { fontSize: 12, lineHeight: 18, textAlign: 'center' },
});
