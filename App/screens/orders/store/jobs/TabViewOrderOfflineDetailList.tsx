import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import BlocksLoading from '@/kit/loading/BlocksLoading';
import EmptyView from '@/kit/page/EmptyView';
import FailureView from '@/kit/page/FailureView';
import Page from '@/kit/page/Page';
import TabView from '@/kit/page/TabView';
import { useInFrontEffect } from '@/kit/page/useInFrontEffect';
import type { ScreenProps } from '@/navigation/params';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReceiptActions from '@/store/orderOffline';
import { space } from '@/theme';
import JobList from './JobList';

const sections = ['Delivery', 'Instalasi'];

const reportView = (index: number) =>
  trackMixpanel(eventType.VIEW_PENGIRIMAN_DAN_INSTALASI, { Section: sections[index] });

/** The deliveries and installations of a purchase in a store. */
export default function TabViewOrderOfflineDetailList({
  navigation,
  route,
}: ScreenProps<'TabViewOrderOfflineDetailList'>) {
  const { receiptNo = '' } = route.params ?? {};
  const dispatch = useAppDispatch();
  const record = useAppSelector(({ orderOffline }) => orderOffline);
  const [selectedTab, setSelectedTab] = useState(0);

  const load = useCallback(() => {
    dispatch(ReceiptActions.deliveryListRequest(receiptNo));
    dispatch(ReceiptActions.installationListRequest(receiptNo));
  }, [dispatch, receiptNo]);
  useEffect(() => {
    load();
    return () => {
      dispatch(ReceiptActions.deliveryListInit());
      dispatch(ReceiptActions.installationListInit());
    };
  }, [dispatch, load]);
  useInFrontEffect(() => reportView(0));

  const select = (index: number) => {
    if (index !== selectedTab) reportView(index);
    setSelectedTab(index);
  };

  const { deliveryList, errDeliveryList, installationList, errInstallationList } = record;
  const hasFinishedLoading =
    (record.successDeliveryList || errDeliveryList !== null) &&
    (record.successInstallationList || errInstallationList !== null);
  const error = errDeliveryList ?? errInstallationList;

  return (
    <Page header={<HeaderComponent back navigation={navigation} />}>
      {!hasFinishedLoading ? (
        <BlocksLoading height={76} style={styles.loading} />
      ) : deliveryList || installationList ? (
        <TabView
          selected={selectedTab}
          onSelect={select}
          tabs={[
            {
              title: 'Delivery',
              content: (
                <JobList isDelivery jobs={deliveryList} error={errDeliveryList} onRefresh={load} />
              ),
            },
            {
              title: 'Instalasi',
              content: (
                <JobList jobs={installationList} error={errInstallationList} onRefresh={load} />
              ),
            },
          ]}
        />
      ) : error !== null ? (
        <FailureView error={error} onRetry={load} />
      ) : (
        <EmptyView
          picture={require('@/assets/images/domvela/waiting_for_delivery_result.webp')}
          text={'Menunggu Barang Anda\nDikirimkan'}
        />
      )}
    </Page>
  );
}

// Begins where the list below the tabs will begin.
const styles = StyleSheet.create({ loading: { padding: space.lg, paddingTop: 48 + space.lg } });
