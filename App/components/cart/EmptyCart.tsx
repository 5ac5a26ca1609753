import { Image, StyleSheet } from 'react-native';
import EmptyView from '@/kit/page/EmptyView';
import { dimensions } from '@/theme';

export default function EmptyCart({ text }: { text: string }) {
  return (
    <EmptyView title="Keranjang Anda masih kosong" text={text}>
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
