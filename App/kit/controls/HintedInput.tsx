import { type ComponentProps, useState } from 'react';
import { StyleSheet, Text, TextInput } from 'react-native';
import { scaling } from '@/theme';

/** Leaves some room, because Android rounds font sizes up to whole pixels. */
const SPARE = 0.97;

/**
 * A text input without padding at its sides. Phones would cut off a placeholder that is too long
 * for its line: such a placeholder is shown smaller.
 */
export default function HintedInput({
  placeholder = '',
  style,
  onLayout,
  ...props
}: ComponentProps<typeof TextInput>) {
  const [fieldWidth, setFieldWidth] = useState(0);
  const [measurement, setMeasurement] = useState({ hint: '', width: 0 });
  const canBeCutOff = !!placeholder && !props.value && !props.multiline;
  const isMeasured = measurement.hint === placeholder;
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};
  const scale =
    canBeCutOff && isMeasured && fieldWidth > 0 ? (fieldWidth * SPARE) / measurement.width : 1;
  return (
    <>
      <TextInput
        {...scaling}
        {...props}
        placeholder={placeholder}
        onLayout={(event) => {
          setFieldWidth(event.nativeEvent.layout.width);
          onLayout?.(event);
        }}
        style={[style, scale < 1 && { fontSize: fontSize * scale }]}
      />
      {canBeCutOff && !isMeasured && (
        <Text
          {...scaling}
          aria-hidden
          onTextLayout={({ nativeEvent: { lines } }) =>
            setMeasurement({ hint: placeholder, width: lines[0]?.width ?? 0 })
          }
          style={[style, styles.unseen]}
        >
          {placeholder}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1000, opacity: 0, pointerEvents: 'none' },
});
