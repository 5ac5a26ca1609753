import { type ReactNode, type Ref, useEffect, useId, useRef, useState } from 'react';
import {
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewInstance,
} from 'react-native';
import { bringIntoSight } from '@/platform/bringIntoSight';
import { fieldName } from '@/platform/screenReader';
import { showTypedField } from '@/platform/showTypedField';
import { colors, ErrorText, SecondaryTextMedium, scaling, space } from '@/theme';
import { fieldFrame, typedText } from './fieldFrame';
import HintedInput from './HintedInput';
import IconButton from './IconButton';
import LabeledField from './LabeledField';
import { cleanText, type TypingRules, typedValue } from './typedValue';
import { useHandlerAfterRender } from './useHandlerAfterRender';

interface Props extends TextInputProps {
  ref?: Ref<TextInputInstance>;
  label: string;
  /** The label stands inside the empty field, unless a placeholder does. */
  labelInside?: boolean;
  /** Shown below the field, which turns red. */
  error?: string | null;
  /** The frame's colour, for a field that shows more than "wrong" and "not wrong". */
  frameColor?: (isFocused: boolean) => string;
  /** Hides what is typed; a button shows it. */
  secure?: boolean;
  takes?: TypingRules['takes'];
  /** Stand inside the field, before and after the text: "Rp", a button. */
  start?: ReactNode;
  end?: ReactNode;
}

/**
 * The field shows the text as typed until it loses the focus, but reports it cleaned: without
 * blanks at the ends and the marks that come with a paste. `maxLength` limits the cleaned text.
 */
export default function TextField({
  ref,
  label,
  labelInside,
  error,
  frameColor,
  secure,
  takes,
  start,
  end,
  style,
  maxLength,
  value,
  onChangeText,
  onFocus,
  onBlur,
  onSubmitEditing,
  ...input
}: Props) {
  const labelId = useId();
  const [isFocused, setIsFocused] = useState(false);
  const [isVisible, setIsVisible] = useState(false);
  const [rawText, setRawText] = useState('');
  const kind = { ...input, takes, secure, maxLength, value };
  const isAsTyped = takes !== 'digits' && cleanText(rawText, kind) === value;
  // The phone mustn't capitalise or correct a password or an e-mail address. Nor a name to search:
  // an iPhone would make "Tibet" of the district "Tebet".
  const isExact = secure || input.inputMode === 'email' || input.enterKeyHint === 'search';
  const isFixed = input.editable === false;
  // A field that becomes read-only while it has the focus gets no `onBlur`.
  if (isFixed && isFocused) setIsFocused(false);

  const submit = useHandlerAfterRender<Parameters<NonNullable<typeof onSubmitEditing>>>((event) =>
    onSubmitEditing?.(event),
  );

  const frame = useRef<ViewInstance>(null);
  // The shopper may have tapped a button far below the field.
  useEffect(() => {
    if (error && frame.current) bringIntoSight(frame.current);
  }, [error]);
  return (
    <LabeledField label={labelInside ? undefined : label} labelId={labelId} isSaid={isFixed}>
      <View
        ref={frame}
        style={[
          fieldFrame,
          isFocused && styles.focused,
          !!error && styles.wrong,
          isFixed && styles.fixed,
          frameColor && { borderColor: frameColor(isFocused) },
        ]}
      >
        {start}
        {isFixed ? (
          <SecondaryTextMedium style={[styles.text, !value && styles.missing]}>
            {value || input.placeholder || '-'}
          </SecondaryTextMedium>
        ) : (
          <HintedInput
            {...scaling}
            ref={ref}
            {...fieldName(label, labelId, labelInside ? label : value || input.placeholder)}
            placeholder={labelInside ? label : undefined}
            placeholderTextColor={labelInside ? colors.primary : colors.grey}
            secureTextEntry={secure && !isVisible}
            autoCapitalize={isExact ? 'none' : undefined}
            autoCorrect={isExact ? false : undefined}
            onFocus={(event) => {
              setIsFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setIsFocused(false);
              setRawText('');
              onBlur?.(event);
            }}
            // The end of a growing text would disappear behind the keyboard.
            onLayout={input.multiline ? showTypedField : undefined}
            // A full field ignores further digits. Where they are hidden, nobody would see that the
            // wrong ones are still there: so what is typed after a tap replaces them.
            selectTextOnFocus={secure && takes === 'digits'}
            {...input}
            inputMode={takes === 'digits' ? 'numeric' : input.inputMode}
            // Phones and browsers would cut a paste before it is cleaned.
            maxLength={input.multiline ? maxLength : undefined}
            value={isAsTyped ? rawText : value}
            onSubmitEditing={onSubmitEditing && submit}
            onChangeText={(text) => {
              setRawText(text);
              const newValue = typedValue(text, kind);
              // If a full field ignores a digit, a message about its number must stay.
              const isIgnored =
                takes === 'digits' && newValue === value && text.length > newValue.length;
              if (!isIgnored) onChangeText?.(newValue);
            }}
            style={[typedText, styles.input, input.multiline && styles.tall, style]}
          />
        )}
        {end}
        {secure && (
          <IconButton
            icon={isVisible ? 'eye-off' : 'eye'}
            label={`${isVisible ? 'Sembunyikan' : 'Tampilkan'} ${label}`}
            size={22}
            hitSlop={16}
            onPress={() => setIsVisible(!isVisible)}
          />
        )}
      </View>
      {!!error && (
        <ErrorText role="alert" style={styles.error}>
          {error}
        </ErrorText>
      )}
    </LabeledField>
  );
}

const styles = StyleSheet.create({
  focused: { borderColor: colors.tertiary },
  wrong: { borderColor: colors.error },
  fixed: { backgroundColor: colors.blueBackground },
  // A long value takes several lines.
  text: { flex: 1, minWidth: 0, paddingVertical: space.md, fontSize: 16, lineHeight: 22 },
  missing: { color: colors.grey },
  input: { minHeight: 46 },
  tall: { minHeight: 96, paddingVertical: space.md, textAlignVertical: 'top' },
  error: { fontSize: 12 },
});
