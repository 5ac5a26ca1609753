import { isUnavailable } from '@/shop/cartLines';
import { useCartPage } from './CartPageContext';
import CartSelectAllHeader from './CartSelectAllHeader';
import { useCartChange } from './useCartChange';
import { useLeavingLines } from './useLeavingLines';

/** Stands above the lines that can't be bought, and removes or moves all of them. */
export default function UnavailableHeading() {
  const { linesNow } = useCartChange();
  const { removeLines, moveLines } = useLeavingLines(useCartPage());
  const unavailable = () => linesNow().filter(isUnavailable);
  return (
    <CartSelectAllHeader
      disclude
      rightCompVisible
      onPressDelete={() => removeLines(unavailable(), 'Mini Cart')}
      onPressWishlist={() => moveLines(unavailable())}
    />
  );
}
