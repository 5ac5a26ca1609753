import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import type { WishlistMessages } from '@/components/productCard/wishlist/useWishlistMessages';
import { useRequest } from '@/http/useRequest';
import { useHere } from '@/kit/page/useHere';
import type { MarketplaceOrder } from '@/navigation/params';
import { requests } from '@/shop/requests';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PrimaryText, radii, space } from '@/theme';
import { welcomeBuyer, welcomeOf } from './marketplace';
import RouteCampaign from './RouteCampaign';

interface Props {
  order: MarketplaceOrder;
  messages: WishlistMessages;
}

/** Welcomes the buyer of an order on a marketplace, with a voucher that can be used once. */
export default function MarketplaceWelcome({ order, messages }: Props) {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const { ask, data, isRefused } = useRequest(requests.getVerifyMarketplaceAcquisition, {
    isRetried: true,
  });
  // Whoever has opened another page by the time of the answer isn't signed out there.
  const { isHere } = useHere();
  const welcome = useEffectEvent(() =>
    welcomeBuyer(order, ask(order.order), dispatch, isHere, customerId),
  );
  useEffect(() => {
    welcome();
  }, []);

  const isSpent = data ? data.haveUsed : isRefused;
  return (
    <RouteCampaign
      detail={{ url_key: welcomeOf(order) }}
      messages={messages}
      marketplaceAcquisition={{
        brand: data?.brand,
        voucherCode: data?.voucherCode,
        order: order.order,
        marketplace: order.marketplace,
      }}
      // A pull loads the voucher again, but signs nobody in or out.
      onPull={() => ask(order.order)}
    >
      {isSpent && (
        <PrimaryText role="alert" style={styles.notice}>
          Kode promo di atas telah digunakan / expired
        </PrimaryText>
      )}
    </RouteCampaign>
  );
}

const styles = StyleSheet.create({
  notice: {
    margin: space.lg,
    padding: space.md,
    borderWidth: 1,
    borderColor: '#ebccd1',
    borderRadius: radii.sm,
    color: '#a94442',
    backgroundColor: '#f2dede',
  },
});
