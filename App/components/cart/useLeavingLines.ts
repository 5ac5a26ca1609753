import { AskToSignIn } from '@/navigation/NavigationService';
import { lineNameOf } from '@/shop/cartLines';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import UserActions from '@/store/user';
import type { CartPageContext } from './CartPageContext';
import type { ShownLine } from './cartChanges';
import { reportMove, reportMoves, reportRemoval, reportRemovals } from './reports/leavingReports';
import { useCartChange } from './useCartChange';

const WISHED = 'Berhasil menambah ke wishlist';

const removalOf = (line: ShownLine) => ({ ...lineNameOf(line), name: line.name });

/** Removes lines from the cart, or moves them to the wishlist. */
export function useLeavingLines(page: Partial<CartPageContext>) {
  const dispatch = useAppDispatch();
  const { remove, hold } = useCartChange();
  const customer = useAppSelector(({ auth }) => auth.user);
  const { callSnackbarWithAction, referrerPage } = page;
  const remover = { userId: customer?.customer_id, referrerPage };

  const say = (text: string) => callSnackbarWithAction?.(text);

  const wish = ({ sku }: ShownLine) =>
    new Promise<{ failure: string | null; message: string | null }>((resolve) => {
      dispatch(
        UserActions.userToggleWishlistRequest({ method: 'add', sku }, (failure, message) =>
          resolve({ failure, message }),
        ),
      );
    });

  return {
    removeLine(line: ShownLine) {
      reportRemoval(line, false, remover);
      remove([removalOf(line)], (failure) =>
        say(failure ?? 'Berhasil menghapus barang dari keranjang belanja Anda'),
      );
    },

    removeLines(lines: ShownLine[], location: 'Cart' | 'Mini Cart') {
      remove(lines.map(removalOf), (failure) => {
        if (!failure) reportRemovals(lines, location, remover);
        say(failure ?? `${lines.length} produk berhasil dihapus dari keranjang belanja Anda`);
      });
    },

    async moveLine(line: ShownLine) {
      if (!customer) return AskToSignIn();
      const release = hold([line]);
      const { failure, message } = await wish(line);
      if (failure === null) {
        reportRemoval(line, true, remover);
        reportMove(line, remover);
        callSnackbarWithAction?.(message || WISHED, 'Lihat Wishlist');
        remove([removalOf(line)], (removalFailure) => removalFailure && say(removalFailure));
      } else say(failure);
      release();
    },

    /** Only lines that were added to the wishlist are removed from the cart. */
    async moveLines(lines: ShownLine[]) {
      if (!customer) return AskToSignIn();
      const release = hold(lines);
      const answers = await Promise.all(lines.map(wish));
      const movedLines = lines.filter((_, index) => answers[index]?.failure === null);
      const wishFailure = answers.find(({ failure }) => failure)?.failure ?? '';
      if (movedLines.length)
        remove(movedLines.map(removalOf), (failure) => {
          if (!failure) reportMoves(movedLines, remover);
          const outcome = `${movedLines.length} produk berhasil ditambahkan ke Wishlist Anda`;
          say(failure ?? [outcome, wishFailure].filter(Boolean).join('. '));
        });
      else say(wishFailure);
      release();
    },
  };
}
