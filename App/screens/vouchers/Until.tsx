import dayjs from 'dayjs';
import type { StyleProp, TextStyle } from 'react-native';
import { formatDate } from '@/library/format';
import { Normalize } from '@/library/Normalize';
import { PrimaryText } from '@/theme';

interface Props {
  date?: string;
  pattern?: string;
  style?: StyleProp<TextStyle>;
}

/** The last day of a voucher; nothing when the date can't be read. */
export default function Until({ date, pattern = 'DD MMMM YYYY', style }: Props) {
  if (!dayjs(date ?? '').isValid()) return null;
  return (
    <PrimaryText style={[{ fontSize: Normalize(11) }, style]}>
      Hingga {formatDate(date, pattern)}
    </PrimaryText>
  );
}
