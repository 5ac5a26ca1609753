import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import CardsLoading from '@/kit/loading/CardsLoading';
import FailureView from '@/kit/page/FailureView';
import { Push } from '@/navigation/NavigationService';
import type { AppNavigationObject } from '@/navigation/params';
import { setItmOrigin } from '@/shop/analytics';
import {
  changeOf,
  isAvailable,
  isDigital,
  isStamp,
  isUnavailable,
  lineKey,
  sortLines,
} from '@/shop/cartLines';
import { ErrorText, space } from '@/theme';
import type { CartItem, FreeItem } from '@/types/cart';
import { isStoreOnly } from '../productCard/facts';
import QuantityStepper from '../productPage/buying/QuantityStepper';
import { useCartPage } from './CartPageContext';
import CartSelectAllHeader from './CartSelectAllHeader';
import type { ShownLine } from './cartChanges';
import EmptyCart from './EmptyCart';
import CartRow from './line/CartRow';
import RemovalDialog, { type Removal } from './line/RemovalDialog';
import { cartRecordsOf, reportCartView } from './reports/viewReports';
import { useCart } from './useCart';
import { useLeavingLines } from './useLeavingLines';

interface Props {
  navigation?: AppNavigationObject;
  /** The route of the cart's page. The list puts the records for the checkout into its params. */
  route?: { params?: { AddToCartButton?: boolean } };
  /** Gets the layout of the heading above the lines that can't be bought. */
  onLayout?: (event: LayoutChangeEvent) => void;
}

function openProduct({ sku, url_key, prices, is_extended }: CartItem | FreeItem) {
  if (isStoreOnly({ is_extended }) || !url_key) return;
  setItmOrigin('cart');
  const { normal_price, selling_price = 0 } = prices ?? {};
  const price = Number(normal_price ?? selling_price);
  const special = Number(selling_price);
  const known = price ? [{ price, special_price: special === price ? 0 : special }] : [];
  Push(
    'ProductDetailPage',
    {
      itemData: { url_key, variants: [{ sku, prices: known }] },
      chosenSku: sku,
      itmParameter: { itm_source: 'cart', itm_campaign: 'hanging-cart', itm_term: sku || '' },
      fromPage: 'cart',
    },
    `PDP-${sku}`,
  );
}

/** The lines of the cart: those that can be bought, then those that can't. */
export default function ItemCart({ navigation, route, onLayout }: Props) {
  const isAfterAddition = route?.params?.AddToCartButton;
  const { cart, lines, isLoading, update, load } = useCart(isAfterAddition);
  const page = useCartPage();
  const { removeLine, removeLines, moveLine, moveLines } = useLeavingLines(page);
  const isFocused = useIsFocused();
  const [asked, setAsked] = useState<{ line: ShownLine; removal: Removal } | null>(null);
  const [isDialogOpen, setIsDialogOpen] = useState(false);

  const sayRefusal = (refusal: string | null) => {
    if (refusal) page.callSnackbarWithAction?.(refusal);
  };

  const sorted = sortLines(lines);
  const available = sorted.filter(isAvailable);
  const unavailable = sorted.filter(isUnavailable);

  const open = useEffectEvent(() => {
    // The addition loads the new cart.
    if (isAfterAddition && (isLoading || lines.length)) return;
    // When there are no lines, the list itself shows the failure.
    load((refusal) => lines.length > 0 && sayRefusal(refusal));
  });
  useEffect(() => open(), []);

  // Each visit to the cart is reported once, as soon as the cart has lines.
  const isLookDue = useRef(false);
  const record = useEffectEvent(() => {
    if (!sorted.length) return;
    const records = cartRecordsOf(sorted);
    if (route) navigation?.setParams(records);
    if (isLookDue.current) reportCartView(records);
    isLookDue.current = false;
  });
  useEffect(() => {
    isLookDue.current = isFocused;
  }, [isFocused]);
  useEffect(() => {
    if (isFocused && cart.data) record();
  }, [isFocused, cart.data]);

  const messageOf = ({ sku }: CartItem) =>
    cart.data?.errors?.data?.items?.find((error) => error.sku === sku)?.message;

  const rowProps = (line: ShownLine) => ({
    line,
    message: messageOf(line),
    onOpen: openProduct,
    onAsk: (removal: Removal) => {
      setAsked({ line, removal });
      setIsDialogOpen(true);
    },
  });

  const { errors } = cart.data ?? {};
  const message = errors?.data?.type === 'global' && (
    <ErrorText role="alert" style={styles.message}>
      {errors.message}
    </ErrorText>
  );

  if (!lines.length)
    return (
      <View>
        {message}
        {isLoading ? (
          <CardsLoading />
        ) : cart.err ? (
          <FailureView error={cart.err} onRetry={() => load()} />
        ) : (
          <EmptyCart text="Rasakan kemudahan berbelanja di domvela!" />
        )}
      </View>
    );

  return (
    <View>
      {message}
      <View role="list">
        {available.map((line) => (
          <CartRow
            key={lineKey(line)}
            {...rowProps(line)}
            isTickLocked={cart.fetching}
            onTick={() => update([changeOf(line, { is_checked: !line.is_checked })], sayRefusal)}
          >
            <QuantityStepper
              fromCart
              itemName={line.name}
              sku={line.sku}
              quantity={Number(line.qty_ordered)}
              maxStock={line.max_qty}
              isChecked={line.is_checked}
              isDigitalProduct={isDigital(line)}
              isStamp={isStamp(line)}
              isFlashSale={line.marketing?.event?.[0]?.url_key === 'flash-sale'}
              changeQuantity={({ qty }) => {
                // A quantity above the stock goes down to the stock with one tap.
                const qty_ordered = Math.min(qty, line.max_qty ?? qty);
                if (qty_ordered !== Number(line.qty_ordered))
                  update([changeOf(line, { qty_ordered })], sayRefusal);
              }}
            />
          </CartRow>
        ))}
      </View>
      {unavailable.length > 0 && (
        <>
          <CartSelectAllHeader
            disclude
            rightCompVisible
            onLayout={onLayout}
            onPressDelete={() => removeLines(lines.filter(isUnavailable), 'Mini Cart')}
            onPressWishlist={() => moveLines(lines.filter(isUnavailable))}
          />
          <View role="list">
            {unavailable.map((line) => (
              <CartRow key={lineKey(line)} {...rowProps(line)} />
            ))}
          </View>
        </>
      )}
      <RemovalDialog
        asked={isDialogOpen && asked ? asked.removal : null}
        onClose={() => setIsDialogOpen(false)}
        onRemove={() => asked && removeLine(asked.line)}
        onMove={asked && !isStoreOnly(asked.line) ? () => moveLine(asked.line) : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  message: { padding: space.lg, textAlign: 'center' },
});
