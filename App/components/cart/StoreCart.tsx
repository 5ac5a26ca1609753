import { StyleSheet, View } from 'react-native';
import Icon from '@/kit/icon/Icon';
import { PrimaryTextMedium, space } from '@/theme';
import ItemCart from './ItemCart';

/** Offered to code added by a build: the cart's lines under the name of one store. */
export function StoreCart() {
  return (
    <View style={styles.all}>
      <ItemCart
        header={
          <View style={styles.title}>
            <Icon name="store" size={20} />
            <PrimaryTextMedium numberOfLines={2} style={styles.text}>
              {' (Jambi - Domvela) Vuzar Avir Ivuzir '}
            </PrimaryTextMedium>
          </View>
        }
      />
      <View style={styles.circle} />
    </View>
  );
}

export default StoreCart;

const styles = StyleSheet.create({
  all: { flex: 1 },
  title: { flexDirection: 'row', justifyContent: 'space-evenly', padding: space.lg },
  text: { flexShrink: 1, fontSize: 18 },
  circle: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    width: 60,
    height: 60,
    borderRadius: 30,
    pointerEvents: 'none',
    backgroundColor: '#ee6e73',
  },
});
