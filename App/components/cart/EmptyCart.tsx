import EmptyView from '../EmptyView';

interface Props {
  action?: { title: string; onPress: () => void };
}

export default function EmptyCart({ action }: Props) {
  return (
    <EmptyView
      picture={require('@/assets/images/cart/empty_cart_result.webp')}
      title="Keranjang Anda masih kosong"
      text="Rasakan kemudahan berbelanja di Domvela!"
      action={action}
    />
  );
}
