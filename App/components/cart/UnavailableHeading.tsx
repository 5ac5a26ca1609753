import { StyleSheet } from 'react-native';
import { isUnavailable } from '@/shop/cartLines';
import { PrimaryTextBold, space } from '@/theme';
import { useCartPage } from './CartPageContext';
import LineGroupBar from './LineGroupBar';
import { useCartChange } from './useCartChange';
import { useLeavingLines } from './useLeavingLines';

const TITLE = 'Produk tidak dapat diproses';

/** The heading of the lines that can't be bought, with links to remove or wishlist them all. */
export default function UnavailableHeading() {
  const { linesNow } = useCartChange();
  const { removeLines, moveLines } = useLeavingLines(useCartPage());
  const unavailableLines = () => linesNow().filter(isUnavailable);
  return (
    <LineGroupBar
      label={TITLE}
      hasLinks
      onDelete={() => removeLines(unavailableLines(), 'Mini Cart')}
      onWishlist={() => moveLines(unavailableLines())}
    >
      <PrimaryTextBold role="heading" style={styles.title}>
        {TITLE}
      </PrimaryTextBold>
    </LineGroupBar>
  );
}

const styles = StyleSheet.create({
  title: { flexShrink: 1, paddingVertical: space.sm, fontSize: 12 },
});
