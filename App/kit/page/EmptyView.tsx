import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { dropBreaksIfScaled, PrimaryText, SecondaryTextBold, space } from '@/theme';
import Button from '../controls/Button';
import type { IconName } from '../icon/paths';
import { useAppDimensions } from './useAppDimensions';

interface Props {
  /** A picture of the app, or any part such as an animation. */
  picture?: ImageSourcePropType;
  children?: ReactNode;
  title?: string;
  text: string;
  /** Makes screen readers announce the text. */
  role?: 'alert';
  action?: { title: string; icon?: IconName; onPress: () => void };
}

/** What a page or list says when it has nothing to show, and what the shopper can do then. */
export default function EmptyView({ picture, children, title, text, role, action }: Props) {
  // In a low window the text and the button need the room.
  const height = Math.min(160, useAppDimensions().height / 5);
  return (
    <View style={styles.place}>
      {picture && <Image source={picture} style={[styles.picture, { height }]} />}
      {children}
      {!!title && (
        <SecondaryTextBold role="heading" style={styles.title}>
          {dropBreaksIfScaled(title)}
        </SecondaryTextBold>
      )}
      <PrimaryText role={role} style={styles.text}>
        {dropBreaksIfScaled(text)}
      </PrimaryText>
      {action && <Button {...action} style={styles.action} />}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    padding: space.xl,
  },
  picture: { width: 200, flexShrink: 1, resizeMode: 'contain' },
  title: { fontSize: 18, textAlign: 'center' },
  text: { maxWidth: 300, fontSize: 14, lineHeight: 21, textAlign: 'center' },
  action: { marginTop: space.md },
});
