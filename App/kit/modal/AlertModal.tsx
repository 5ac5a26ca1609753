import { useState } from 'react';
import {
  Animated,
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {
  colors,
  dimensions,
  ErrorText,
  PrimaryTextMedium,
  SecondaryTextMedium,
  space,
} from '@/theme';
import Button from '../controls/Button';
import { useAppDimensions } from '../page/useAppDimensions';
import { type AlertImage, alertImages, ImageName } from './alertImages';
import DialogCard from './DialogCard';
import Overlay from './Overlay';
import TapOutside from './TapOutside';

export { ImageName };

export interface AlertButton {
  buttonPrimary?: boolean;
  text: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

interface Props {
  modalVisible: boolean;
  /** Runs when the shopper taps beside the card, presses the back key or Escape. */
  onDismiss?: () => void;
  /** Runs on the back key and Escape in place of `onDismiss`. */
  onRequestClose?: () => void;
  disableAnimation?: boolean;
  /** Slides in from the right and out again, not from below. */
  fromRight?: boolean;
  modalWidth?: number;
  imageName?: AlertImage | '';
  title?: string;
  message?: string;
  /** Why the action has failed. The card stays open for another try. */
  error?: string;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  titleStyle?: StyleProp<TextStyle>;
  messageStyle?: StyleProp<TextStyle>;
  buttons?: AlertButton[];
  /** Primary buttons take no presses, and the one that was pressed shows moving dots. */
  isLoading?: boolean;
}

const WIDTH = dimensions.width * 0.7;

function slideIn(
  progress: Animated.Value,
  room: { width: number; height: number },
  fromRight = false,
) {
  const distance = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [fromRight ? room.width : room.height, 0],
  });
  return { transform: [fromRight ? { translateX: distance } : { translateY: distance }] };
}

/** A card in the middle of the screen. Its owner opens and closes it with `modalVisible`. */
export default function AlertModal({
  modalVisible,
  onDismiss,
  onRequestClose = onDismiss,
  disableAnimation,
  fromRight,
  modalWidth = WIDTH,
  imageName,
  title,
  message,
  error,
  containerStyle,
  imageStyle,
  titleStyle,
  messageStyle,
  buttons = [],
  isLoading,
}: Props) {
  const room = useAppDimensions();
  const [pressedButton, setPressedButton] = useState<string>();
  const isPressed = (text: string) => !pressedButton || pressedButton === text;
  return (
    <Overlay
      role="alertdialog"
      label={title || message}
      open={modalVisible}
      isStill={disableAnimation}
      onRequestClose={() => onRequestClose?.()}
    >
      {(progress) => (
        <View style={styles.screen}>
          <Animated.View style={[StyleSheet.absoluteFill, styles.dim, { opacity: progress }]}>
            <TapOutside onPress={onDismiss} />
          </Animated.View>
          <Animated.View style={[styles.place, slideIn(progress, room, fromRight)]}>
            <DialogCard style={[styles.card, { width: modalWidth }, containerStyle]}>
              {!!imageName && (
                <Image
                  source={alertImages[imageName]}
                  style={[
                    styles.picture,
                    { width: modalWidth * 0.8, height: modalWidth * 0.5 },
                    imageStyle,
                  ]}
                />
              )}
              {!!title && (
                <SecondaryTextMedium role="heading" style={[styles.title, titleStyle]}>
                  {title}
                </SecondaryTextMedium>
              )}
              {!!message && (
                <PrimaryTextMedium style={[styles.message, messageStyle]}>
                  {message}
                </PrimaryTextMedium>
              )}
              {!!error && (
                <ErrorText role="alert" style={styles.error}>
                  Error Message: {error}
                </ErrorText>
              )}
              {buttons.map(({ buttonPrimary, text, onPress, style, textStyle }) => (
                <Button
                  key={text}
                  fullWidth
                  kind={buttonPrimary ? 'filled' : 'outlined'}
                  title={text}
                  busy={buttonPrimary && isLoading && isPressed(text)}
                  disabled={buttonPrimary && isLoading && !isPressed(text)}
                  onPress={() => {
                    if (buttonPrimary) setPressedButton(text);
                    onPress();
                  }}
                  style={[styles.button, style]}
                  textStyle={textStyle}
                />
              ))}
            </DialogCard>
          </Animated.View>
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // A tap on the margin between the card and the edges of the screen reaches the backdrop.
  place: { maxHeight: '100%', pointerEvents: 'box-none' },
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  card: { gap: space.md, padding: space.lg, borderRadius: 20, backgroundColor: 'white' },
  picture: { alignSelf: 'center', resizeMode: 'contain' },
  title: { fontSize: 16, textAlign: 'center' },
  message: { color: colors.primary, fontSize: 14, lineHeight: 20, textAlign: 'center' },
  error: { fontSize: 12, textAlign: 'center' },
  button: { borderRadius: 4 },
});
