import { useLayoutEffect, useReducer, useRef, useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { codeOf } from '@/basics/typed';
import Icon from '@/kit/icon/Icon';
import { asGroup, loneFieldName } from '@/platform/screenReader';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { centred, colors, fonts, radii } from '@/theme';
import type { MaxStock } from '@/types/availability';
import type { Product, ProductVariant } from '@/types/product';
import type { Id } from '@/types/readers';
import { capOf, plusOne, typedQuantity, type Wish } from './quantity';

export interface QuantityReport extends Wish {
  sku?: string;
  itemIndex?: number;
  detailIndex?: number;
  salesOrderItemId?: Id;
  checklist?: boolean;
}

interface Props {
  quantity?: number | string;
  /** The most that can be had. */
  maxStock?: number | MaxStock | null;
  /**
   * Called for each tap or typed number. The shown quantity changes only when the caller changes
   * it; what is being typed shows until the field is left.
   */
  changeQuantity: (report: QuantityReport) => void;
  /** The next five values are returned with each report. */
  sku?: string;
  itemIndex?: number;
  detailIndex?: number;
  salesOrderItemId?: Id;
  isChecked?: boolean;

  itemName?: string;
  /** For the labels alone, where analytics must not count the item as one that is being bought. */
  label?: string;
  /** Smaller, and "plus" is off at the most that can be had. */
  fromCart?: boolean;
  isStamp?: boolean;
  isFlashSale?: boolean;
  isDigitalProduct?: boolean;
  activeVariant?: Partial<ProductVariant> | null;
  payload?: Partial<Product> | null;
}

interface StepProps {
  icon: 'minus' | 'plus';
  label: string;
  disabled?: boolean;
  small?: boolean;
  onPress: () => void;
}

/** Inside the frame's line. */
const CORNER = radii.sm - 1;
/** Each lacks the room for a thumb, which may miss the frame a little. Above may be a line's other buttons. */
const around = {
  minus: { bottom: 5, left: 12 },
  plus: { bottom: 5, right: 12 },
};

function Step({ icon, label, disabled, small, onPress }: StepProps) {
  // A phone that is late tells of several taps at once. Each goes on from what the one before has led to.
  const taps = useRef(0);
  const [, draw] = useReducer((times: number) => times + 1, 0);
  useLayoutEffect(() => {
    if (!taps.current) return;
    taps.current -= 1;
    if (!disabled) onPress();
    draw();
  });
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={around[icon]}
      onPress={() => {
        taps.current += 1;
        draw();
      }}
      style={({ pressed }) => [
        styles.step,
        styles[icon],
        small && styles.small,
        (disabled || pressed) && styles.off,
      ]}
    >
      <Icon name={icon} size={18} color={disabled ? colors.grey : colors.secondary} />
    </Pressable>
  );
}

/** Reports each wish for more or fewer pieces to its caller. */
export default function QuantityStepper(props: Props) {
  const { fromCart, isStamp, activeVariant } = props;
  const quantity = Number(props.quantity) || 1;
  const cap = capOf(props.maxStock);
  const isFixed = isStamp || props.isFlashSale || props.isDigitalProduct;
  // On the way from 10 to 20 the field may hold "0", "210" or nothing: it stays as it is typed.
  const [typed, setTyped] = useState<string | null>(null);

  const report = (wish: Wish) => {
    props.changeQuantity({
      ...wish,
      sku: props.sku,
      itemIndex: props.itemIndex,
      detailIndex: props.detailIndex,
      salesOrderItemId: props.salesOrderItemId,
      checklist: props.isChecked,
    });
    if (!wish.errorQty)
      trackMixpanel(eventType.UPDATE_ITEM_PRODUCT, {
        'Item ID': activeVariant?.sku ?? props.sku ?? '',
        Number: wish.qty,
        'Item Name': (props.payload?.name ?? props.itemName ?? '').toLowerCase(),
      });
  };

  const type = (pasted: string) => {
    const text = codeOf(pasted);
    const wish = typedQuantity(text, cap);
    if (!wish) return;
    setTyped(text);
    report(wish);
  };

  const step = (wish: Wish) => {
    setTyped(null);
    report(wish);
  };

  /** In a list each stepper has the product's name in its labels. */
  const named = (label: string) => [label, props.itemName ?? props.label].filter(Boolean).join(' ');

  const shown = typed ?? String(quantity);
  const size = shown.length < 3 ? styles.short : shown.length > 3 ? styles.long : styles.three;
  return (
    <View {...asGroup('group', named('Jumlah'))} style={styles.frame}>
      <Step
        icon="minus"
        label={named('Kurangi jumlah')}
        small={fromCart}
        disabled={isFixed || quantity <= 1}
        onPress={() => step({ qty: quantity - 1, errorQty: false })}
      />
      <TextInput
        {...loneFieldName(named('Jumlah barang'))}
        inputMode="numeric"
        enterKeyHint="done"
        allowFontScaling={false}
        selectTextOnFocus
        readOnly={isStamp}
        value={shown}
        onChangeText={type}
        onBlur={() => setTyped(null)}
        style={[styles.field, fromCart && styles.small, isStamp && styles.off, size]}
      />
      <Step
        icon="plus"
        label={named('Tambah jumlah')}
        small={fromCart}
        disabled={isFixed || (fromCart && quantity >= cap)}
        onPress={() => step(plusOne(quantity, cap, activeVariant))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.sm,
  },
  step: { width: 44, height: 41, alignItems: 'center', justifyContent: 'center' },
  minus: { borderTopLeftRadius: CORNER, borderBottomLeftRadius: CORNER },
  plus: { borderTopRightRadius: CORNER, borderBottomRightRadius: CORNER },
  small: { width: 35, height: 39 },
  off: { backgroundColor: '#E5E9F2' },
  field: {
    ...centred,
    width: 44,
    height: 41,
    padding: 0,
    textAlign: 'center',
    fontFamily: fonts.bold,
    color: colors.secondary,
  },
  short: { fontSize: 14 },
  three: { fontSize: 11 },
  long: { fontSize: 9 },
});
