import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { serverNow } from '@/http/serverTime';
import { useServerClock } from '@/kit/clock/useServerClock';
import { colors, PrimaryText, PrimaryTextBold } from '@/theme';
import { Normalize } from '@/theme/Normalize';
import { MINUTE, voucherExpiry } from './expiry';

/** How long a voucher is still valid; nothing when the date can't be read. */
export default function ExpiryLine({ date }: { date?: string }) {
  const [openedAt] = useState(serverNow);
  const expiry = voucherExpiry(date, useServerClock(openedAt, MINUTE));
  if (!expiry) return null;
  return (
    <PrimaryTextBold style={styles.line}>
      {expiry.label}{' '}
      <PrimaryText style={[styles.line, expiry.isUrgent && styles.urgent]}>
        {expiry.text.replaceAll(' ', '\u00a0')}
      </PrimaryText>
    </PrimaryTextBold>
  );
}

const styles = StyleSheet.create({
  line: { fontSize: Normalize(11) },
  urgent: { color: colors.error },
});
