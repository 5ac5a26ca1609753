import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import { useRefreshControl } from '@/kit/list/useRefreshControl';
import FactsLoading from '@/kit/loading/FactsLoading';
import Shimmer from '@/kit/loading/Shimmer';
import Answer from '@/kit/page/Answer';
import Page from '@/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';
import { useAppDispatch, useAppSelector, useLoad } from '@/store/hooks';
import MiscActions from '@/store/misc';
import ReturnRefundActions from '@/store/returnRefund';
import { radii, space } from '@/theme';
import ReturnForm from './ReturnForm';

/** The first page of a return request: loads the order and shows its form. */
export default function ReturnRefundPage({ navigation, route }: ScreenProps<'ReturnRefundPage'>) {
  const { order_no = '', email = '' } = route.params?.itemDetail?.data ?? {};
  const dispatch = useAppDispatch();
  const { data, err, fetching } = useAppSelector((state) => state.returnRefund);

  const ask = useLoad();
  const load = useCallback(
    async () => (order_no ? ask(ReturnRefundActions.orderDataRequest(order_no, email)) : null),
    [ask, order_no, email],
  );
  const refreshControl = useRefreshControl(load);
  useEffect(() => {
    load();
    return () => {
      dispatch(ReturnRefundActions.initReturnRefundData());
    };
  }, [dispatch, load]);
  useEffect(() => {
    dispatch(MiscActions.miscProvinceRequest());
  }, [dispatch]);

  // The order's token gives the customer's addresses without a sign-in.
  const token = data?.customer_token;
  useEffect(() => {
    if (token) dispatch(ReturnRefundActions.userAddressRequest(token));
  }, [dispatch, token]);

  const header = <HeaderComponent back navigation={navigation} />;
  if (data)
    return (
      <ReturnForm
        key={data.order_no}
        order={data}
        header={header}
        refreshControl={refreshControl}
      />
    );
  return (
    <Page scroll style={styles.body} header={header}>
      {!!order_no && (
        <Answer
          data={data}
          error={err}
          fetching={fetching}
          onRetry={load}
          loading={
            <>
              <Shimmer height={260} radius={radii.md} />
              <FactsLoading />
              <Shimmer height={270} radius={radii.md} />
            </>
          }
        >
          {() => null}
        </Answer>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
});
