import { useRef, useState } from 'react';
import { Pressable, StyleSheet, TextInput, type TextInputInstance, View } from 'react-native';
import { typedText } from '@/kit/controls/fieldFrame';
import TextField from '@/kit/controls/TextField';
import { colors, PrimaryTextMedium, scaling, space } from '@/theme';
import {
  type CardForm,
  cardErrors,
  cardNumber,
  monthOnBlur,
  monthTyped,
  printedExpiry,
  yearTyped,
} from './cardForm';

interface Props {
  form: CardForm;
  onChange: (typed: Partial<CardForm>) => void;
}

/** The colour of a field's frame: being typed in, empty, wrong or right. */
const colorOf = (text: string, error: string | null) => (isFocused: boolean) => {
  if (isFocused) return '#F26523';
  if (!text) return colors.lightGrey;
  return error ? colors.error : '#3F7F51';
};

/** Fields for what is printed on a card. After the month, the focus moves to the year by itself. */
export default function CardFields({ form, onChange }: Props) {
  const month = useRef<TextInputInstance>(null);
  const year = useRef<TextInputInstance>(null);
  const [isYearFocused, setIsYearFocused] = useState(false);
  const errors = cardErrors(form);

  const typeMonth = (text: string) => {
    const expiry = printedExpiry(text);
    const typedMonth = monthTyped(text, form.month);
    onChange(expiry ?? { month: typedMonth.month });
    // The year field checks the month when it gets the focus, so the new month is rendered first.
    if (expiry || typedMonth.isDone) setTimeout(() => year.current?.focus());
  };

  return (
    <>
      <TextField
        label="Nomor Kartu Kredit / Debit"
        placeholder="Nomor Kartu"
        inputMode="numeric"
        autoComplete="cc-number"
        value={form.number}
        error={errors.number}
        frameColor={colorOf(form.number, errors.number)}
        onChangeText={(text) => onChange({ number: cardNumber(text, form.number) })}
      />
      <TextField
        label="Nama Lengkap"
        placeholder="Nama Lengkap"
        autoCapitalize="words"
        autoCorrect={false}
        autoComplete="cc-name"
        value={form.name}
        error={errors.name}
        frameColor={colorOf(form.name, errors.name)}
        onChangeText={(name) => onChange({ name })}
      />
      <View style={styles.row}>
        <View style={styles.half}>
          <TextField
            ref={month}
            label="Masa Berlaku"
            aria-label="Bulan kedaluwarsa"
            placeholder="MM"
            inputMode="numeric"
            autoComplete="cc-exp-month"
            value={form.month}
            error={errors.expiry}
            frameColor={(isFocused) =>
              colorOf(form.month, errors.expiry)(isFocused || isYearFocused)
            }
            onChangeText={typeMonth}
            onBlur={() => {
              const finalMonth = monthOnBlur(form.month);
              if (finalMonth !== form.month) onChange({ month: finalMonth });
            }}
            end={
              <>
                <Pressable
                  accessible={false}
                  aria-hidden
                  tabIndex={-1}
                  onPress={() => month.current?.focus()}
                >
                  <PrimaryTextMedium>/</PrimaryTextMedium>
                </Pressable>
                <TextInput
                  {...scaling}
                  ref={year}
                  aria-label="Tahun kedaluwarsa"
                  placeholder="YY"
                  placeholderTextColor={colors.grey}
                  inputMode="numeric"
                  autoComplete="cc-exp-year"
                  value={form.year}
                  onChangeText={(text) =>
                    onChange(printedExpiry(text) ?? { year: yearTyped(text, form.year) })
                  }
                  onFocus={() => {
                    setIsYearFocused(true);
                    if (!form.month) month.current?.focus();
                  }}
                  onBlur={() => setIsYearFocused(false)}
                  onKeyPress={({ nativeEvent }) => {
                    if (nativeEvent.key === 'Backspace' && !form.year) month.current?.focus();
                  }}
                  style={[typedText, styles.year]}
                />
              </>
            }
          />
        </View>
        <View style={styles.half}>
          <TextField
            label="CVV"
            placeholder="CVV"
            secure
            takes="digits"
            autoComplete="cc-csc"
            maxLength={3}
            value={form.cvv}
            error={errors.cvv}
            frameColor={colorOf(form.cvv, errors.cvv)}
            onChangeText={(cvv) => onChange({ cvv })}
          />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.md },
  half: { flex: 1 },
  year: { minHeight: 46 },
});
