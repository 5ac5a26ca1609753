import type { Action } from 'redux';
import { entryOf } from '@/basics/entryOf';
import type { UserProfile } from '@/types/customer';
import type { OtpContact, OtpFlowData, OtpPurpose } from '@/types/otp';
import AuthActions from './auth';
import RegisterActions from './register';

type With<Field extends string, Temp = OtpFlowData> = Temp extends object
  ? Field extends keyof Temp
    ? Temp
    : never
  : never;

/** Whether the data of the running flow has this field, which tells its type. */
export const hasField = <Field extends string>(
  flowData: OtpFlowData | null,
  field: Field,
): flowData is With<Field> =>
  typeof flowData === 'object' && flowData !== null && field in flowData;

/** Who the code went to, in a flow that lets the shopper choose the channel. */
export const contactIn = (flowData: OtpFlowData | null): OtpContact | null =>
  hasField(flowData, 'action') ? flowData : null;

/** Stands in the member record for a phone number that is missing. */
const NO_PHONE = '0000';

/**
 * Where the code of a purpose goes: a new phone number is confirmed by e-mail, all else by phone.
 * Members are reached as their member record says.
 */
export function targetOf(purpose: OtpPurpose, user: UserProfile | null): string {
  const { member_email, member_phone } = user?.member_detail ?? {};
  const phone =
    purpose !== 'changePhone' && ((member_phone !== NO_PHONE && member_phone) || user?.phone);
  return phone || member_email || user?.email || '';
}

/** The sign-ins and the sign-up that continue after a correct code. */
const requests: Record<string, (contact: OtpContact) => Action> = {
  register: RegisterActions.registerRequest,
  login: AuthActions.authRequest,
  'social-login': AuthActions.authSocMedLoginRequest,
};

export function signInAfterCode(flowData: OtpFlowData | null): Action | null {
  const contact = contactIn(flowData);
  return (contact && entryOf(requests, contact.action)?.(contact)) ?? null;
}
