import { useEffect, useLayoutEffect, useReducer, useRef, useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { withoutBlanks } from '@/basics/inputText';
import Icon from '@/kit/icon/Icon';
import { keyboard } from '@/platform/keyboard';
import { asGroup, loneFieldName } from '@/platform/screenReader';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { colors, fonts, noFontPadding, radii } from '@/theme';
import type { MaxStock } from '@/types/availability';
import type { Product, ProductVariant } from '@/types/product';
import type { Id } from '@/types/readers';
import { type CappedQuantity, largestQuantityOf, plusOne, typedQuantity } from './quantity';

export interface QuantityReport extends CappedQuantity {
  sku?: string;
  itemIndex?: number;
  detailIndex?: number;
  salesOrderItemId?: Id;
  checklist?: boolean;
}

interface Props {
  quantity?: number | string;
  /** The largest quantity that can be ordered. */
  maxStock?: number | MaxStock | null;
  /**
   * Called for each tap or typed number. The shown quantity changes only when the caller changes
   * it; typed text stays visible until the keyboard closes, the field loses focus or the caller sets
   * another quantity.
   */
  changeQuantity: (report: QuantityReport) => void;
  /** The next five values are returned with each report. */
  sku?: string;
  itemIndex?: number;
  detailIndex?: number;
  salesOrderItemId?: Id;
  isChecked?: boolean;

  itemName?: string;
  /** Like `itemName`, but not sent to analytics, which would count the item as being bought. */
  label?: string;
  /** Shows smaller buttons, and disables "plus" at `maxStock`. */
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

/** The corner radius inside the frame's border. */
const CORNER = radii.sm - 1;
/** Taps just outside the frame count; not above it, where a cart line may have other buttons. */
const stepSlop = {
  minus: { bottom: 5, left: 12 },
  plus: { bottom: 5, right: 12 },
};

function Step({ icon, label, disabled, small, onPress }: StepProps) {
  // A slow phone may report several taps at once: each waits for the result of the one before.
  const pendingTaps = useRef(0);
  const [, rerender] = useReducer((times: number) => times + 1, 0);
  useLayoutEffect(() => {
    if (!pendingTaps.current) return;
    pendingTaps.current -= 1;
    if (!disabled) onPress();
    rerender();
  });
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={stepSlop[icon]}
      onPress={() => {
        pendingTaps.current += 1;
        rerender();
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

/** A field for a quantity between two buttons. The caller decides what each change does. */
export default function QuantityStepper(props: Props) {
  const { fromCart, isStamp, activeVariant } = props;
  const quantity = Number(props.quantity) || 1;
  const cap = largestQuantityOf(props.maxStock);
  const isFixed = isStamp || props.isFlashSale || props.isDigitalProduct;
  // While 10 is edited to 20, the field may hold "0", "210" or nothing, so it keeps typed text: but
  // only while the quantity is what that was reported as, and not after a refusal.
  const [typed, setTyped] = useState<{ text: string; qty: number } | null>(null);
  const isTyping = typed !== null;
  // On Android, the field keeps the focus when the shopper closes the keyboard.
  useEffect(() => {
    if (isTyping) return keyboard.onChange((isOpen) => !isOpen && setTyped(null));
  }, [isTyping]);

  const report = (change: CappedQuantity) => {
    props.changeQuantity({
      ...change,
      sku: props.sku,
      itemIndex: props.itemIndex,
      detailIndex: props.detailIndex,
      salesOrderItemId: props.salesOrderItemId,
      checklist: props.isChecked,
    });
    if (!change.errorQty)
      trackMixpanel(eventType.UPDATE_ITEM_PRODUCT, {
        'Item ID': activeVariant?.sku ?? props.sku ?? '',
        Number: change.qty,
        'Item Name': (props.payload?.name ?? props.itemName ?? '').toLowerCase(),
      });
  };

  const type = (pastedText: string) => {
    const text = withoutBlanks(pastedText);
    const change = typedQuantity(text, cap);
    if (!change) return;
    setTyped({ text, qty: change.qty });
    report(change);
  };

  const step = (change: CappedQuantity) => {
    setTyped(null);
    report(change);
  };

  /** In a list each stepper has the product's name in its labels. */
  const labelOf = (label: string) =>
    [label, props.itemName ?? props.label].filter(Boolean).join(' ');

  const shownText = typed?.qty === quantity ? typed.text : String(quantity);
  const size =
    shownText.length < 3 ? styles.short : shownText.length > 3 ? styles.long : styles.three;
  return (
    <View {...asGroup('group', labelOf('Jumlah'))} style={styles.frame}>
      <Step
        icon="minus"
        label={labelOf('Kurangi jumlah')}
        small={fromCart}
        disabled={isFixed || quantity <= 1}
        onPress={() => step({ qty: quantity - 1, errorQty: false })}
      />
      <TextInput
        {...loneFieldName(labelOf('Jumlah barang'))}
        inputMode="numeric"
        enterKeyHint="done"
        allowFontScaling={false}
        selectTextOnFocus
        readOnly={isStamp}
        value={shownText}
        onChangeText={type}
        onBlur={() => setTyped(null)}
        style={[styles.field, fromCart && styles.small, isStamp && styles.off, size]}
      />
      <Step
        icon="plus"
        label={labelOf('Tambah jumlah')}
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
    ...noFontPadding,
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
