import {
  type ReactElement,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';
import CardsLoading from '@/kit/loading/CardsLoading';
import FailureView from '@/kit/page/FailureView';
import { useLastValue } from '@/kit/page/useLastValue';
import { isBuyable, isUnavailable, lineKey, sortLines } from '@/shop/cartLines';
import CartActions from '@/store/cart';
import { useRefetchOnAppReturn } from '@/store/hooks';
import { ErrorText, space } from '@/theme';
import type { CartItem } from '@/types/cart';
import { isStoreOnly } from '../productCard/facts';
import { useCartPage } from './CartPageContext';
import type { ShownLine } from './cartChanges';
import EmptyCart from './EmptyCart';
import CartRow from './line/CartRow';
import RemovalDialog, { type Removal } from './line/RemovalDialog';
import { useViewReports } from './reports/useViewReports';
import UnavailableHeading from './UnavailableHeading';
import { useCart } from './useCart';
import { useLeavingLines } from './useLeavingLines';

/** A line, or what is shown between and below the lines. */
export type CartEntry = ShownLine | 'nothing' | 'unavailable' | 'end';

export interface ItemCartRef {
  /** Scrolls to the lines that can't be bought. */
  showUnavailable: () => void;
}

interface Props
  extends Omit<FlatListProps<CartEntry>, 'data' | 'renderItem' | 'ListHeaderComponent'> {
  ref?: Ref<ItemCartRef>;
  /** The route of the cart's page. */
  route?: { params?: { AddToCartButton?: boolean } };
  /** Shown above the lines; scrolls with them. */
  header?: ReactElement;
  /** Shown right below the lines. */
  end?: ReactElement;
}

/** How many lines the first render contains: about as many as fit on a screen. */
const FIRST_LINES = 6;
/** How many screens of lines stay mounted. */
const WINDOW = 5;

const keyOf = (entry: CartEntry) => (typeof entry === 'string' ? entry : `line ${lineKey(entry)}`);

/** The lines of the cart: those that can be bought, then those that can't. */
export default function ItemCart({ ref, route, header, end, ...listProps }: Props) {
  const isAfterAddition = route?.params?.AddToCartButton;
  const { cart, lines, isLoading, load } = useCart(isAfterAddition);
  const page = useCartPage();
  const { removeLine, moveLine } = useLeavingLines(page);
  const list = useRef<FlatList<CartEntry>>(null);
  const [question, setQuestion] = useState<{ line: ShownLine; removal: Removal } | null>(null);
  const askedLine = useLastValue(question)?.line;

  const open = useEffectEvent(() => {
    // The addition loads the new cart.
    if (isAfterAddition && (isLoading || lines.length)) return;
    // When there are no lines, the list itself shows the failure.
    load((failure) => {
      if (failure && lines.length) page.callSnackbarWithAction?.(failure);
    });
  });
  useEffect(() => open(), []);
  useRefetchOnAppReturn(CartActions.cartRequest);

  const sortedLines = sortLines(lines);
  useViewReports(sortedLines);

  const unavailableLines = sortedLines.filter(isUnavailable);
  const entries: CartEntry[] = sortedLines.filter(isBuyable);
  if (unavailableLines.length) entries.push('unavailable', ...unavailableLines);
  if (!lines.length) entries.push('nothing');
  entries.push('end');

  const showUnavailable = () => {
    const index = entries.indexOf('unavailable');
    if (index >= 0) list.current?.scrollToIndex({ index });
  };
  useImperativeHandle(ref, () => ({ showUnavailable }));

  const ask = (line: ShownLine, removal: Removal) => setQuestion({ line, removal });

  const { errors } = cart.data ?? {};
  const messageOf = ({ sku }: CartItem) =>
    errors?.data?.items?.find((error) => error.sku === sku)?.message;
  // A line with an error isn't among the entries, so its message stands above them.
  const messages = sortedLines
    .filter((line) => !entries.includes(line) && messageOf(line))
    .map((line) => `${line.name}: ${messageOf(line)}`);
  if (errors?.data?.type === 'global' && errors.message) messages.unshift(errors.message);

  const parts = {
    unavailable: <UnavailableHeading />,
    nothing: isLoading ? (
      <CardsLoading />
    ) : cart.errLoad ? (
      <FailureView error={cart.errLoad} onRetry={() => load()} />
    ) : (
      <EmptyCart text="Rasakan kemudahan berbelanja di domvela!" />
    ),
    end: end ?? null,
  };

  return (
    <>
      <FlatList
        ref={list}
        role="list"
        keyboardShouldPersistTaps="handled"
        data={entries}
        keyExtractor={keyOf}
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            parts[item]
          ) : (
            <CartRow line={item} message={messageOf(item)} onAsk={ask} />
          )
        }
        ListHeaderComponent={
          <>
            {header}
            {[...new Set(messages)].map((message) => (
              <ErrorText key={message} role="alert" style={styles.message}>
                {message}
              </ErrorText>
            ))}
          </>
        }
        initialNumToRender={FIRST_LINES}
        windowSize={WINDOW}
        onScrollToIndexFailed={({ index, averageItemLength }) => {
          // Rows that were never rendered have no position yet.
          list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
          setTimeout(showUnavailable, 100);
        }}
        {...listProps}
      />
      <RemovalDialog
        removal={question?.removal ?? null}
        onClose={() => setQuestion(null)}
        onRemove={() => askedLine && removeLine(askedLine)}
        onMove={askedLine && !isStoreOnly(askedLine) ? () => moveLine(askedLine) : undefined}
      />
    </>
  );
}

const styles = StyleSheet.create({
  message: { padding: space.lg, textAlign: 'center' },
});
