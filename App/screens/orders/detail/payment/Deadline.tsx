import { SecondaryText, SecondaryTextBold } from '@/theme';

interface Props {
  /** The formatted date and time, in Western Indonesian Time. */
  time: string;
}

/** Asks the shopper to pay the order, and says until when. */
export default function Deadline({ time }: Props) {
  return (
    <SecondaryText>
      Silahkan selesaikan pembayaran Anda
      {!!time && ' sebelum '}
      {!!time && <SecondaryTextBold>{time} WIB</SecondaryTextBold>}. Untuk petunjuk pembayaran
      silahkan ikuti petunjuk dibawah.
    </SecondaryText>
  );
}
