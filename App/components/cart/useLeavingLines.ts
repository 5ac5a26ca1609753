import { Navigate } from '@/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import UserActions from '@/store/user';
import type { CartPageContext } from './CartPageContext';
import type { ShownLine } from './cartChanges';
import { reportMove, reportMoves, reportRemoval, reportRemovals } from './cartEvents';
import { stampOf } from './cartLines';
import { useCart } from './useCart';

const LIST = 'Lihat Wishlist';

/** The ways out of the cart, for one line or several: for good, or to the wishlist. */
export function useLeavingLines(page: Partial<CartPageContext>) {
  const dispatch = useAppDispatch();
  const { remove } = useCart();
  const customer = useAppSelector(({ auth }) => auth.user);
  const { callSnackbar, callSnackbarWithAction, referrerPage } = page;
  const remover = { userId: customer?.customer_id, referrerPage };

  const say = (text: string) => callSnackbar?.(text);
  const openWishlist = () => Navigate('WishlistPage', { referrerPage: 'Cart Page' });

  const wish = ({ sku }: ShownLine) =>
    new Promise<{ ok: boolean; message: string }>((resolve) => {
      dispatch(
        UserActions.userToggleWishlistRequest({ method: 'add', sku }, (message, _, ok) =>
          resolve({ ok, message }),
        ),
      );
    });

  return {
    removeLine(line: ShownLine) {
      reportRemoval(line, false, remover);
      remove([{ ...stampOf(line), sku: line.sku }], (refusal) =>
        say(refusal ?? 'Berhasil menghapus barang dari keranjang belanja Anda'),
      );
    },

    removeLines(lines: ShownLine[], location: 'Cart' | 'Mini Cart') {
      const items = lines.map((line) => ({ ...stampOf(line), sku: line.sku, name: line.name }));
      remove(items, (refusal) => {
        if (!refusal) reportRemovals(lines, location, remover);
        say(refusal ?? `${lines.length} produk berhasil dihapus dari keranjang belanja Anda`);
      });
    },

    async moveLine(line: ShownLine) {
      if (!customer) return Navigate('Profile', { from: 'CartPage' });
      const { ok, message } = await wish(line);
      if (!ok) return say(message);
      reportRemoval(line, true, remover);
      reportMove(line, remover);
      remove([{ ...stampOf(line), sku: line.sku }], (refusal) => {
        if (refusal) say(refusal);
        else
          callSnackbarWithAction?.(message || 'Berhasil menambah ke wishlist', LIST, openWishlist);
      });
    },

    /** Only the lines that have become wishes go. */
    async moveLines(lines: ShownLine[]) {
      if (!customer) return Navigate('Profile', { from: 'CartPage' });
      const answers = await Promise.all(lines.map(wish));
      const moved = lines.filter((_, at) => answers[at]?.ok);
      if (!moved.length) return say(answers[0]?.message ?? '');
      remove(
        moved.map(({ sku, name }) => ({ sku, name })),
        (refusal) => {
          if (!refusal) reportMoves(moved, remover);
          say(refusal ?? `${moved.length} produk berhasil ditambahkan ke Wishlist Anda`);
        },
      );
    },
  };
}
