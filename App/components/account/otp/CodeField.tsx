import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { digitsWithin } from '@/basics/inputText';
import { useFirstFocus } from '@/kit/modal/useFirstFocus';
import { loneFieldName } from '@/platform/screenReader';
import { colors, SecondaryTextBold } from '@/theme';

export const CODE_LENGTH = 6;
const cells = Array.from({ length: CODE_LENGTH }, (_, index) => index);

interface Props {
  code: string;
  /** The last code that has failed. A digit typed behind it begins the next code. */
  failedCode: string;
  onChange: (code: string) => void;
}

/**
 * Shows a cell for each digit. One invisible text field covers the cells, so that the phone can
 * fill in the whole code from a message.
 */
export default function CodeField({ code, failedCode, onChange }: Props) {
  const field = useFirstFocus();
  const [isFocused, setIsFocused] = useState(false);
  const type = (text: string) => {
    const isNextCode = text.length > CODE_LENGTH && text.slice(0, CODE_LENGTH) === failedCode;
    onChange(digitsWithin(CODE_LENGTH, isNextCode ? text.slice(CODE_LENGTH) : text, code));
  };
  return (
    <View style={styles.row}>
      {cells.map((index) => (
        <View
          key={index}
          aria-hidden
          style={[styles.cell, isFocused && index === code.length && styles.current]}
        >
          {!!code[index] && (
            <SecondaryTextBold style={styles.digit}>{code[index]}</SecondaryTextBold>
          )}
        </View>
      ))}
      <TextInput
        ref={field}
        // Android offers "Paste" in an empty field only if that has a caret. With digits before it, a
        // tap would show the handle that moves the caret.
        caretHidden={code !== ''}
        {...loneFieldName('Kode OTP')}
        inputMode="numeric"
        autoComplete="one-time-code"
        value={code}
        onChangeText={type}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={styles.field}
      />
    </View>
  );
}

/** On iPhones, browsers show the caret of a field that is nearly transparent. */
const withoutCaret = { caretColor: 'transparent' };

const styles = StyleSheet.create({
  row: {
    width: 240,
    height: 80,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'space-between',
  },
  cell: {
    width: 30,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: colors.inactive,
  },
  current: { borderBottomColor: colors.secondary },
  digit: { fontSize: 26 },
  // Phones neither focus nor read out a fully transparent field.
  field: {
    ...StyleSheet.absoluteFill,
    ...withoutCaret,
    color: 'transparent',
    // The digits are so close together that a tap on any cell puts the caret after the last one.
    fontSize: 16,
    letterSpacing: -8.5,
    opacity: 0.02,
    // The browser's default focus ring ignores `outlineWidth`.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
