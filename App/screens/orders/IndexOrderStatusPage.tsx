import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/kit/page/Page';
import { useInFrontEffect } from '@/kit/page/useInFrontEffect';
import type { ScreenProps } from '@/navigation/params';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { useAppSelector } from '@/store/hooks';
import GuestOrders from './GuestOrders';
import TabViewOrderList from './TabViewOrderList';

type Props = ScreenProps<'Order'> | ScreenProps<'IndexOrderStatusPage'>;

/** How long the tab must be open to count as a visit, in milliseconds. */
const VISIT = 100;

/** The orders of a signed-in customer, or a form where a guest finds one order by its number. */
export default function IndexOrderStatusPage({ navigation, route }: Props) {
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));

  useInFrontEffect(() => {
    const timer = setTimeout(
      () => trackMixpanel(eventType.MY_ACCOUNT, { Name: 'Pesanan Saya' }),
      VISIT,
    );
    return () => clearTimeout(timer);
  });

  const header = <HeaderComponent pageType="order-status-page" navigation={navigation} />;
  return (
    <>
      {!isSignedIn && (
        <Page scroll aboveTabBar header={header}>
          <GuestOrders />
        </Page>
      )}
      {isSignedIn && (
        <Page aboveTabBar header={header}>
          <TabViewOrderList params={route.params} />
        </Page>
      )}
    </>
  );
}
