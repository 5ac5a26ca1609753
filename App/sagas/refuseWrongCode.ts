import { refusalWith } from '@/http/outcome';
import type { ApiResponse } from '@/types/api';
import type { OtpReply } from '@/types/otp';

/**
 * A wrong code may come back without an error, with a status that says so. Any other status counts
 * as a success: the shopper couldn't enter a correct code a second time.
 */
export function refuseWrongCode(response: ApiResponse<OtpReply>): ApiResponse<OtpReply> {
  const reply = response.data?.data;
  if (!reply || typeof reply === 'string') return response;
  const isWrong = /invalid|expired/i.test(reply.status ?? '');
  return isWrong ? refusalWith(reply.message || 'Kode OTP salah atau sudah kedaluwarsa') : response;
}
