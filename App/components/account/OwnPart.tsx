import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Front from '@/kit/page/Front';
import { useAwaited } from '@/store/awaited';
import { useAppSelector } from '@/store/hooks';
import StoreAsLeft from '@/store/StoreAsLeft';
import { isSameId } from '@/types/readers';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * A part of a tab that only customers see, and that begins anew for each one. When the sign-in ends, it
 * waits unseen for its customer, as a whole page does by itself.
 */
export default function OwnPart({ style, children }: Props) {
  const customer = useAppSelector(({ auth }) => auth.user?.customer_id);
  const awaited = useAwaited();
  const [owner, setOwner] = useState(customer);
  if (customer && customer !== owner) setOwner(customer);
  const isWaiting = Boolean(!customer && owner && awaited && isSameId(awaited.id, owner));
  if (!customer && !isWaiting) return null;
  return (
    <View key={owner} style={[style, isWaiting && { display: 'none' }]}>
      <Front isInFront={!isWaiting}>
        <StoreAsLeft>{children}</StoreAsLeft>
      </Front>
    </View>
  );
}
