import type { StyleProp, TextStyle } from 'react-native';
import { momentOf } from '@/basics/backEndTime';
import { formatDate } from '@/basics/format';
import { PrimaryText } from '@/theme';
import { Normalize } from '@/theme/Normalize';

interface Props {
  date?: string;
  pattern?: string;
  style?: StyleProp<TextStyle>;
}

/** The last day of a voucher; nothing when the date can't be read. */
export default function Until({ date, pattern = 'DD MMMM YYYY', style }: Props) {
  if (Number.isNaN(momentOf(date))) return null;
  return (
    <PrimaryText
      adjustsFontSizeToFit
      minimumFontScale={0.7}
      numberOfLines={1}
      style={[{ fontSize: Normalize(11), lineHeight: Normalize(15) }, style]}
    >
      Hingga {formatDate(date, pattern)}
    </PrimaryText>
  );
}
