import { Pressable, StyleSheet } from 'react-native';
import { Navigate } from '@/navigation/NavigationService';
import { SecondaryTextBold } from '@/theme';

interface Props {
  orderNo: string;
  email: string;
}

/** An order's number, which links to the order's page. */
export default function OrderNumber({ orderNo, email }: Props) {
  return (
    <Pressable
      role="link"
      hitSlop={16}
      onPress={() => Navigate('OrderStatusDetail', { orderData: { order_id: orderNo, email } })}
      style={styles.link}
    >
      <SecondaryTextBold style={styles.number}>{orderNo}</SecondaryTextBold>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center' },
  number: { fontSize: 16, textDecorationLine: 'underline' },
});
