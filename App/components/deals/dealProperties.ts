import dayjs from 'dayjs';

/** The properties that all analytics events of a timed sale have. */
export const dealProperties = (name: string, page: 'Homepage' | 'Microsite') => ({
  'Item Name': '',
  'Source Page': page,
  TimeStamp: dayjs().format(),
  'Promo Name': name,
  'TnC Clicked?': false,
  'See More Clicked?': false,
  'Voucher Copied?': false,
  'Voucher Name': '',
});
