import AlertModal from '@/kit/modal/AlertModal';
import { useLastValue } from '@/kit/page/useLastValue';
import { dimensions } from '@/theme';

export type Removal = 'remove' | 'move';

interface Props {
  /** What the dialog asks the shopper to confirm. It is closed while this is null. */
  removal: Removal | null;
  onClose: () => void;
  onRemove: () => void;
  /** Missing if the product can't be put on the wishlist. */
  onMove?: () => void;
}

/** Asks before lines are removed from the cart, or moved to the wishlist. */
export default function RemovalDialog({ removal, onClose, onRemove, onMove }: Props) {
  const closeAnd = (act: () => void) => () => {
    onClose();
    act();
  };
  const move = onMove && {
    buttonPrimary: true,
    text: 'Pindahkan ke Wishlist',
    onPress: closeAnd(onMove),
  };
  const isMove = useLastValue(removal) === 'move';
  return (
    <AlertModal
      modalVisible={removal !== null}
      fromRight
      modalWidth={dimensions.width * 0.85}
      onDismiss={onClose}
      title={isMove ? 'Pindahkan barang ke Wishlist?' : 'Hapus barang dari keranjang ?'}
      message={
        move &&
        (isMove
          ? 'Apakah Anda yakin untuk memindahkan barang ini ke Wishlist Anda?'
          : 'Coba pindahkan ke Wishlist, siapa tahu nanti kamu butuh barang ini.')
      }
      buttons={[
        ...(move ? [move] : []),
        isMove
          ? { text: 'Batalkan', onPress: onClose }
          : { text: 'Hapus barang', onPress: closeAnd(onRemove) },
      ]}
    />
  );
}
