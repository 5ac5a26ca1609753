import { useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { useAppDimensions } from '@/kit/page/useAppDimensions';
import DecorativePicture from '@/kit/picture/DecorativePicture';
import {
  colors,
  PrimaryText,
  SecondaryTextBold,
  SecondaryTextMedium,
  space,
  TertiaryTextBold,
} from '@/theme';
import Bubble from './Bubble';
import { homeSteps } from './homeSteps';
import Light from './Light';
import type { MarksProps } from './marksProps';
import Spotlight from './Spotlight';

/** The sizes of the lit places: a disc for a button at the top, a card for a tab with its name. */
const DISC = 52;
const CARD = { width: 84, height: 66 };

const lightOver = (
  { x, y, width, height }: LayoutRectangle,
  size: { width: number; height: number },
  appWidth: number,
) => {
  const centredX = x + (width - size.width) / 2;
  const maxX = appWidth - size.width - space.xs;
  return {
    ...size,
    x: Math.min(Math.max(centredX, space.xs), maxX),
    y: y + (height - size.height) / 2,
  };
};

/** Explains the tabs and the buttons at the top of the home tab; each tap shows the next one. */
export default function HomeMarks({ open, onFinish }: MarksProps) {
  const [index, setIndex] = useState(0);
  const { width: appWidth } = useAppDimensions();
  const step = homeSteps[index];
  if (!step) return null;

  const isLast = index === homeSteps.length - 1;
  const nextLabel = isLast ? 'Selesai' : 'Lanjut';
  return (
    <Spotlight
      open={open}
      control={step.control}
      label={`${step.message}. ${nextLabel}`}
      onPress={() => (isLast ? onFinish() : setIndex(index + 1))}
    >
      {(control) => {
        const place = lightOver(
          control,
          step.label ? CARD : { width: DISC, height: DISC },
          appWidth,
        );
        return (
          <>
            <Light place={place} radius={DISC / 2} style={styles.light}>
              <DecorativePicture
                source={step.picture}
                width={26}
                height={26}
                color={colors.secondary}
              />
              {step.label && (
                <SecondaryTextBold maxFontSizeMultiplier={1} numberOfLines={1} style={styles.label}>
                  {step.label}
                </SecondaryTextBold>
              )}
            </Light>
            <Bubble place={place}>
              <SecondaryTextMedium style={styles.message}>{step.message}</SecondaryTextMedium>
              <View style={styles.foot}>
                <PrimaryText style={styles.count}>
                  {index + 1}/{homeSteps.length}
                </PrimaryText>
                <TertiaryTextBold>{nextLabel}</TertiaryTextBold>
              </View>
            </Bubble>
          </>
        );
      }}
    </Spotlight>
  );
}

const styles = StyleSheet.create({
  light: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    backgroundColor: 'white',
  },
  label: { fontSize: 10 },
  message: { fontSize: 15, lineHeight: 22 },
  foot: { flexDirection: 'row', justifyContent: 'space-between', marginTop: space.md },
  count: { fontSize: 13 },
});
