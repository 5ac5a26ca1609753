import dayjs from 'dayjs';

/** The properties that all analytics events of a timed sale have. */
export const dealProperties = (name: string, page: 'Homepage' | 'Microsite') => ({
  'Item Name': '',
  'Source Page': page,
  /** A getter, so that each event that copies these properties gets its own time. */
  get TimeStamp() {
    return dayjs().format();
  },
  'Promo Name': name,
  'TnC Clicked?': false,
  'See More Clicked?': false,
  'Voucher Copied?': false,
  'Voucher Name': '',
});
