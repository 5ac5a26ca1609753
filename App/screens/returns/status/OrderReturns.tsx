import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnswer } from '@/http/useAnswer';
import { useRefreshControl } from '@/kit/list/useRefreshControl';
import BlocksLoading from '@/kit/loading/BlocksLoading';
import Answer from '@/kit/page/Answer';
import EmptyView from '@/kit/page/EmptyView';
import Page from '@/kit/page/Page';
import Card from '@/kit/section/Card';
import { requests } from '@/shop/requests';
import { space } from '@/theme';
import ReturnUploadedPhotos from './photos/ReturnUploadedPhotos';
import ReturnStatusCard from './ReturnStatusCard';
import ReturnStatusSteps from './ReturnStatusSteps';

interface Props extends Pick<ComponentProps<typeof Page>, 'header'> {
  orderNo: string;
  email: string;
}

/** The return requests of an order, each with its steps, its facts and its photos. */
export default function OrderReturns({ orderNo, email, header }: Props) {
  const returns = useAnswer(requests.getReturnStatus, orderNo, email);
  const refreshControl = useRefreshControl(returns.refresh);
  return (
    <Page scroll refreshControl={refreshControl} style={styles.body} header={header}>
      <Answer
        {...returns}
        loading={<BlocksLoading height={440} />}
        isEmpty={({ return_refund }) => !return_refund?.length}
        empty={<EmptyView text="Belum ada pengajuan pengembalian untuk pesanan ini." />}
      >
        {({ return_refund }) =>
          return_refund?.map((request) => (
            <Card key={request.refund_no}>
              <View style={styles.steps}>
                <ReturnStatusSteps status={request.status} criteriaId={request.criteria_id} />
              </View>
              <ReturnStatusCard request={request} />
              <ReturnUploadedPhotos request={request} />
            </Card>
          ))
        }
      </Answer>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
  // The labels of the steps need the whole width of the card.
  steps: { marginHorizontal: -space.lg },
});
