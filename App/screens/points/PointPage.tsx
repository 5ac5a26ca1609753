import { useEffect, useState } from 'react';
import CustomerOnly from '@/components/account/CustomerOnly';
import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/kit/page/Page';
import TabView from '@/kit/page/TabView';
import { useInFrontEffect } from '@/kit/page/useInFrontEffect';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { customerOf } from '@/store/customer';
import { useAppDispatch, useAppSelector, useLoad, useRefetchOnAppReturn } from '@/store/hooks';
import OtpActions from '@/store/otp';
import UserActions from '@/store/user';
import PaymentCode from './PaymentCode';
import PointHistory from './PointHistory';
import RedeemableVouchers from './RedeemableVouchers';

const jar = require('@/assets/images/poin-kosong.webp');

const titles = ['History', 'Input OTP', 'Voucher Redeem'];
const events = [eventType.HISTORY_POINT, eventType.INPUT_OTP_POINT, eventType.VOUCHER_REDEEM_POINT];

/** The index of the tab that a notification names; of the first tab if no tab has that name. */
const tabOf = (name: string) => Math.max(0, titles.indexOf(name));

/** A member's points: where they came from, and the two ways to spend them. */
export default function PointPage({ navigation, route }: ScreenProps<'PointPage'>) {
  const dispatch = useAppDispatch();
  const { snackbar, tell } = useMessages();
  const isMember = useAppSelector((state) => Boolean(customerOf(state)?.is_paid_member));
  useRefetchOnAppReturn(UserActions.userRequest);

  const wantedTab = route.params?.tabScreen;
  const [selectedTab, setSelectedTab] = useState(0);
  if (wantedTab && tabOf(wantedTab) !== selectedTab) setSelectedTab(tabOf(wantedTab));
  useEffect(() => {
    if (wantedTab) navigation.setParams({ tabScreen: undefined });
  }, [wantedTab, navigation]);

  useInFrontEffect(() => trackMixpanel(eventType.HISTORY_POINT));
  useEffect(() => {
    if (isMember) dispatch(UserActions.userMemberRequest());
  }, [isMember, dispatch]);
  useEffect(
    () => () => {
      dispatch(OtpActions.otpInit());
      dispatch(UserActions.userInit());
      dispatch(UserActions.userInitPoint());
    },
    [dispatch],
  );

  const load = useLoad();
  const loadBalance = async () => (isMember ? load(UserActions.userMemberRequest()) : null);
  const select = (tab: number) => {
    if (tab === selectedTab) return;
    const event = events[tab];
    if (event) trackMixpanel(event);
    setSelectedTab(tab);
  };

  const contents = [
    <PointHistory key="history" onRefresh={loadBalance} />,
    <PaymentCode key="code" />,
    <RedeemableVouchers key="vouchers" onMessage={tell} />,
  ];
  return (
    <Page snackbar={snackbar} header={<HeaderComponent close navigation={navigation} />}>
      <CustomerOnly picture={jar} text="Masuk untuk melihat dan memakai poin Anda.">
        {/* Each tab is mounted anew, because points may have been spent in another one. */}
        <TabView
          remountsTabs
          selected={selectedTab}
          onSelect={select}
          tabs={titles.map((title, tab) => ({ title, content: contents[tab] }))}
        />
      </CustomerOnly>
    </Page>
  );
}
