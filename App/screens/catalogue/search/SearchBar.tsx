import type { Ref } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import { typedText } from '@/kit/controls/fieldFrame';
import HintedInput from '@/kit/controls/HintedInput';
import IconButton from '@/kit/controls/IconButton';
import { useHandlerAfterRender } from '@/kit/controls/useHandlerAfterRender';
import Icon from '@/kit/icon/Icon';
import { colors, scaling, space } from '@/theme';

interface Props {
  ref?: Ref<TextInputInstance>;
  keyword: string;
  onChange: (keyword: string) => void;
  onSubmit: () => void;
}

/** The search page's header: the keyword, the way back and the scanner. */
export default function SearchBar({ ref, keyword, onChange, onSubmit }: Props) {
  const submit = useHandlerAfterRender(() => keyword && onSubmit());
  return (
    <HeaderComponent back barcode>
      {/* When a field gets the focus, browsers look for others to autofill. Without a form they
          would lay out the fields of all hidden tabs for that. */}
      <View role="form" style={styles.field}>
        <Icon name="search" size={18} />
        <HintedInput
          {...scaling}
          ref={ref}
          aria-label="Kata pencarian"
          placeholder="Produk atau merek"
          placeholderTextColor={colors.primary}
          value={keyword}
          // Blanks alone are ignored.
          onChangeText={(text) => (text.trim() || !text) && onChange(text)}
          onSubmitEditing={submit}
          returnKeyType="search"
          inputMode="search"
          autoCapitalize="none"
          autoCorrect={false}
          style={[typedText, styles.typed]}
        />
        {!!keyword && (
          <IconButton
            icon="close-circle"
            label="Hapus kata pencarian"
            size={20}
            hitSlop={16}
            onPress={() => onChange('')}
          />
        )}
      </View>
    </HeaderComponent>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: 'white',
  },
  // The whole bar takes taps.
  typed: { height: '100%' },
});
