import { Image, StyleSheet } from 'react-native';
import EmptyView from '@/kit/page/EmptyView';
import { dimensions } from '@/theme';

interface Props {
  title?: string;
  text: string;
}

export default function EmptyCart({ title = 'Keranjang Anda masih kosong', text }: Props) {
  return (
    <EmptyView title={title} text={text}>
      <Image
        source={require('@/assets/images/cart/empty_cart_result.webp')}
        style={styles.picture}
      />
    </EmptyView>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: dimensions.width * 0.8,
    height: dimensions.height * 0.21,
    resizeMode: 'contain',
  },
});
