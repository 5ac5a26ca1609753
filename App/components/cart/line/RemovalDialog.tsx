import { useState } from 'react';
import AlertModal from '@/kit/modal/AlertModal';
import { dimensions } from '@/theme';

export type Removal = 'remove' | 'move';

interface Props {
  /** What the shopper is asked about. The dialog is closed while this is null. */
  asked: Removal | null;
  onClose: () => void;
  onRemove: () => void;
  /** Missing if the product can't be put on the wishlist. */
  onMove?: () => void;
}

/** Asks before something leaves the cart. */
export default function RemovalDialog({ asked, onClose, onRemove, onMove }: Props) {
  const closeAnd = (act: () => void) => () => {
    onClose();
    act();
  };
  const move = onMove && {
    buttonPrimary: true,
    text: 'Pindahkan ke Wishlist',
    onPress: closeAnd(onMove),
  };
  // The question stays on the dialog while it closes.
  const [shownRemoval, setShownRemoval] = useState(asked);
  if (asked && asked !== shownRemoval) setShownRemoval(asked);
  const isMove = shownRemoval === 'move';
  return (
    <AlertModal
      modalVisible={asked !== null}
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
