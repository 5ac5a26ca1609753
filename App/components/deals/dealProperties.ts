import dayjs from 'dayjs';

/** The properties that all analytics events of a timed sale have. */
export const dealProperties = (name: string, page: 'Homepage' | 'Microsite') => ({
  'Item Name': '',
  'Source Page': page,
  /** That of the event: its own copy of the properties reads the clock. */
  get TimeStamp() {
    return dayjs().format();
  },
  'Promo Name': name,
  'TnC Clicked?': false,
  'See More Clicked?': false,
  'Voucher Copied?': false,
  'Voucher Name': '',
});
