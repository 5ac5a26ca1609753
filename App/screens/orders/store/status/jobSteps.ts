import { DateParser } from '@/basics/format';
import type { Progress } from '@/kit/progress/ProgressSteps';
import type { DeliveryOrderStatus } from '@/types/receipt';

const LAST = 3;

const deliveryLabels = ['Menunggu', 'Siap Kirim', 'Dalam Perjalanan', 'Terkirim'];
const installationLabels = ['Menunggu', 'Siap Berangkat', 'Dalam Perjalanan', 'Terpasang'];

/** The name of the last step where it differs from the usual one. */
function lastLabel(isDelivery: boolean, code: string, receiver?: string) {
  if (code === '4') return 'Dibatalkan';
  if (code === '5') return 'Ditunda';
  if (isDelivery) return code === '3' && receiver ? `Terkirim (diterima oleh: ${receiver})` : null;
  return code === '6' ? 'Terpasang - Belum Lengkap' : null;
}

/** The codes 0 to 3 are the steps. Higher ones are the last step, by another name (`lastLabel`). */
function currentStep(isDelivery: boolean, code: string) {
  const knownCodes = isDelivery ? '012345' : '0123456';
  return code.length === 1 && knownCodes.includes(code) ? Math.min(Number(code), LAST) : 0;
}

/** How far a delivery or an installation has come. */
export function jobProgress(isDelivery: boolean, status: DeliveryOrderStatus): Progress {
  const code = String((isDelivery ? status.dlv_status : status.ins_status) ?? '');
  // A carrier delivers the order, and the app doesn't know how far it has come.
  if (isDelivery && (code === '6' || code === '99'))
    return {
      steps: [{ label: 'Dikirimkan oleh Ekspedisi', isError: true }],
      current: 0,
      isError: true,
    };

  const [date, start, end] = isDelivery
    ? [status.dlv_date, status.dlv_starttime, status.dlv_endtime]
    : [status.ins_date, status.ins_starttime, status.ins_endtime];
  const times = [
    code === '0' && DateParser(date),
    ['1', '2', '3'].includes(code) && DateParser(date),
    code >= '2' && DateParser(start, true),
    code === '3' ? DateParser(end, true) : ['4', '5', '6'].includes(code) && DateParser(date),
  ];
  const isError = code === '4';
  const labels = isDelivery ? deliveryLabels : installationLabels;
  return {
    steps: labels.map((label, index) => ({
      label: (index === LAST && lastLabel(isDelivery, code, status.arr_receiver_name)) || label,
      time: times[index] || undefined,
      isError: isError && index === LAST,
    })),
    current: currentStep(isDelivery, code),
    isError,
  };
}
