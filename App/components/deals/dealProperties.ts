import { formatDate } from '@/library/format';

/** What the events of a timed sale say of it, from the moment it is shown. */
export const dealProperties = (name: string, page: 'Homepage' | 'Microsite') => ({
  'Item Name': '',
  'Source Page': page,
  TimeStamp: formatDate(new Date(), 'YYYY-MM-DDTHH:mm:ssZ'),
  'Promo Name': name,
  'TnC Clicked?': false,
  'See More Clicked?': false,
  'Voucher Copied?': false,
  'Voucher Name': '',
});
