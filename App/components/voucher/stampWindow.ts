import dayjs from 'dayjs';
import 'dayjs/locale/id';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { momentOf } from '@/basics/backEndTime';
import { serverNow } from '@/http/serverTime';
import type { StampExchangePeriod } from '@/types/membership';

dayjs.extend(customParseFormat);

/** Parses a time such as "01 Januari 2026 10:00:00". */
const momentInWords = (text: string) =>
  momentOf(dayjs(text, 'DD MMMM YYYY HH:mm:ss', 'id').format('YYYY-MM-DD HH:mm:ss'));

/** Whether stamps can be exchanged now; false when the dates can't be read. */
export function isExchangeOpen(period: StampExchangePeriod): boolean {
  const currentSecond = new Date(serverNow()).setMilliseconds(0);
  return (
    momentInWords(period.exchange_start_date) <= currentSecond &&
    currentSecond <= momentInWords(period.exchange_end_date)
  );
}
