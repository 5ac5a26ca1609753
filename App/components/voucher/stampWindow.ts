import dayjs from 'dayjs';
import 'dayjs/locale/id';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import type { StampExchangePeriod } from '@/types/membership';

dayjs.extend(customParseFormat);

/** "01 Januari 2026 10:00:00" */
const momentOf = (text: string) => dayjs(text, 'DD MMMM YYYY HH:mm:ss', 'id').unix();

/** Whether stamps can be exchanged now; false when the dates can't be read. */
export function isExchangeOpen(period: StampExchangePeriod): boolean {
  const now = dayjs().unix();
  return momentOf(period.exchange_start_date) <= now && now <= momentOf(period.exchange_end_date);
}
