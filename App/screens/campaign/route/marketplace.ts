import type { Dispatch } from 'redux';
import { failureOf } from '@/http/outcome';
import type { MarketplaceOrder } from '@/navigation/params';
import { deviceDetails } from '@/platform/deviceDetails';
import AuthActions from '@/store/auth';
import type { ApiResponse } from '@/types/api';
import type { MarketplaceAcquisition } from '@/types/misc';
import type { Id } from '@/types/readers';

const signsIn = ({ autoLogin }: MarketplaceOrder) => Number(autoLogin) === 0;

/** The route key of the page that welcomes the buyer. */
export const welcomeOf = (order: MarketplaceOrder) =>
  signsIn(order) ? 'marketplace-mondavers' : 'marketplace-non-mondavers';

/**
 * Signs the current customer out, and the buyer of a marketplace order in if the link wants that.
 * Does nothing if the back end doesn't know the order, or the shopper has left meanwhile.
 */
export async function welcomeBuyer(
  order: MarketplaceOrder,
  verification: Promise<ApiResponse<MarketplaceAcquisition>>,
  dispatch: Dispatch,
  isHere: () => boolean,
  customerId?: Id,
) {
  const response = await verification;
  const acquisition = response.data?.data;
  if (failureOf(response) || !acquisition || !isHere()) return;
  const uniqueId = await deviceDetails.uniqueId();
  dispatch(AuthActions.authLogout({ customerId: customerId ?? '', uniqueId }));
  if (signsIn(order) && acquisition.token)
    dispatch(AuthActions.authAutoLoginRequest(acquisition.token));
}
