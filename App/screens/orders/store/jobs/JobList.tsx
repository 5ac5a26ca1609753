import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import RefreshControl from '@/kit/list/RefreshControl';
import { Navigate } from '@/navigation/NavigationService';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { space } from '@/theme';
import type { DeliveryOrder } from '@/types/receipt';
import JobCard from './JobCard';
import NoJobs from './NoJobs';

interface Props {
  isDelivery?: boolean;
  jobs: DeliveryOrder[] | null;
  error: string | null;
  onRefresh: () => void;
}

function open(isDelivery: boolean, { notrans, jobid, siteid }: DeliveryOrder) {
  const { CEK_STATUS_PENGIRIMAN, CEK_STATUS_INSTALASI } = eventType;
  trackMixpanel(isDelivery ? CEK_STATUS_PENGIRIMAN : CEK_STATUS_INSTALASI, {
    'Nomor D.O': notrans,
  });
  const job = { noTrans: notrans, jobId: jobid };
  if (isDelivery) Navigate('OrderOfflineDeliveryStatus', { ...job, siteId: siteid });
  else Navigate('OrderOfflineInstallationStatus', job);
}

/** The deliveries or the installations of one receipt. */
export default function JobList({ isDelivery = false, jobs, error, onRefresh }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <FlatList
      data={jobs ?? []}
      keyExtractor={({ notrans }, index) => `${notrans} ${index}`}
      renderItem={({ item }) => (
        <JobCard
          noTrans={item.notrans}
          status={isDelivery ? item.dlv_status_desc : item.ins_status_desc}
          onPress={() => open(isDelivery, item)}
        />
      )}
      ListEmptyComponent={<NoJobs isDelivery={isDelivery} error={error} onRefresh={onRefresh} />}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + space.lg }]}
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: space.md, padding: space.lg },
});
