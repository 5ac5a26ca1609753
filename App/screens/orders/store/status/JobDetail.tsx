import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateParser } from '@/basics/format';
import Icon from '@/kit/icon/Icon';
import type { IconName } from '@/kit/icon/paths';
import ProgressSteps from '@/kit/progress/ProgressSteps';
import FactRow from '@/kit/text/FactRow';
import { deviceDetails } from '@/platform/deviceDetails';
import {
  colors,
  PrimaryText,
  SecondaryText,
  SecondaryTextBold,
  SecondaryTextMedium,
  space,
} from '@/theme';
import type { DeliveryOrderStatus, InstallerLocation } from '@/types/receipt';
import JobMap from './JobMap';
import { jobProgress } from './jobSteps';

interface Props {
  isDelivery: boolean;
  status: DeliveryOrderStatus;
  installer?: InstallerLocation | null;
}

/** Huawei phones lack the service that draws the map. */
const hasMap = deviceDetails.brand !== 'HUAWEI';

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <SecondaryTextBold role="heading" style={styles.title}>
        {title}
      </SecondaryTextBold>
      {children}
    </View>
  );
}

function Stop({ name, number }: { name: string; number?: number | string }) {
  return (
    <View style={styles.stop}>
      <PrimaryText>{name}</PrimaryText>
      <SecondaryText style={styles.number}>{number ?? '-'}</SecondaryText>
    </View>
  );
}

function Estimate({ icon, text }: { icon: IconName; text?: string }) {
  return (
    <View style={styles.estimate}>
      <Icon name={icon} size={20} color={colors.domvelaBlue} />
      <SecondaryTextMedium>{text || '-'}</SecondaryTextMedium>
    </View>
  );
}

/** The map, products, dates and steps of one delivery or installation. */
export default function JobDetail({ isDelivery, status, installer }: Props) {
  const [day, time] = status.deliveryETA?.split(' ') ?? [];
  return (
    <>
      {hasMap && <JobMap status={status} installer={installer} />}
      <View style={styles.body}>
        <Section title="Detail Produk">
          {status.items?.map(({ title, qty }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: products may repeat and never move
            <View key={index} style={styles.item}>
              <SecondaryText aria-hidden style={styles.dot}>
                •
              </SecondaryText>
              <View style={styles.product}>
                <SecondaryText>{title}</SecondaryText>
                <PrimaryText style={styles.quantity}>{qty} Pcs</PrimaryText>
              </View>
            </View>
          ))}
        </Section>
        <Section title="Status Pengiriman">
          <FactRow
            label="Tanggal Pengiriman"
            value={DateParser(isDelivery ? status.dlv_date : status.ins_date) || '-'}
          />
          <FactRow label="Nomor D.O" value={status.notrans || '-'} />
          {isDelivery ? (
            <FactRow label="Nomor Polisi" value={status.deliveryCarPoliceNo || '-'} />
          ) : (
            <FactRow label="Nama Pemasang" value={status.installerName || '-'} />
          )}
        </Section>
        <Section title="Urutan Pengiriman">
          <View style={styles.stops}>
            <Stop name="Proses ke" number={status.currentSeq} />
            <View style={styles.between} />
            <Stop name="Urutan Anda" number={status.customerSeq} />
          </View>
        </Section>
        <Section title="Estimasi Kedatangan">
          <View style={styles.arrival}>
            <Estimate icon="calendar" text={DateParser(day?.split('-').reverse().join('-'))} />
            <Estimate icon="clock" text={time} />
          </View>
        </Section>
        <Section title="Status Pesanan">
          <ProgressSteps {...jobProgress(isDelivery, status)} />
        </Section>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
  section: {
    gap: space.sm,
    paddingBottom: space.lg,
    borderBottomWidth: 1,
    borderBottomColor: '#eee',
  },
  title: { fontSize: 16 },
  item: { flexDirection: 'row', gap: space.sm },
  dot: { color: colors.grey },
  product: { flex: 1, gap: 2 },
  quantity: { fontSize: 13, fontStyle: 'italic' },
  stops: { flexDirection: 'row' },
  stop: { flex: 1, alignItems: 'center' },
  between: { width: 1, backgroundColor: '#eee' },
  number: { fontSize: 42 },
  arrival: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.xl, rowGap: space.sm },
  estimate: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
});
