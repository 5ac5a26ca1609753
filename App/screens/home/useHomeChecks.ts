import { useEffect, useRef } from 'react';
import { useInFront } from '@/kit/page/useInFront';
import {
  eventType,
  initialDefaultSuperProperties,
  pageTypeVue,
  trackMixpanel,
  trackPageView,
} from '@/shop/analytics';
import CartActions from '@/store/cart';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { checkMember, checkRefetchCart, keepCartVersion, MEMBERSHIP_FEE } from './homeCart';

/** Returning to the tab within this many milliseconds counts as the same visit. */
const VISIT = 100;

/** Reports visits, reloads the cart after an app update, and removes the membership fee from it. */
export function useHomeChecks() {
  const dispatch = useAppDispatch();
  const isInFront = useInFront();
  const customer = useAppSelector(({ auth }) => auth.user);
  const cart = useAppSelector((state) => state.cart.data);

  const reportTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (!isInFront) return;
    clearTimeout(reportTimer.current);
    reportTimer.current = setTimeout(() => {
      initialDefaultSuperProperties();
      trackMixpanel(eventType.HOMEPAGE);
    }, VISIT);
  }, [isInFront]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each visit tries again after a failure
  useEffect(() => {
    if (!customer) return;
    const refetchCart = async () => {
      const version = await checkRefetchCart();
      if (!version) return;
      const keepVersion = (failure: string | null) => failure === null && keepCartVersion(version);
      dispatch(CartActions.cartRequest(undefined, keepVersion));
    };
    refetchCart().catch(() => {});
  }, [customer, isInFront, dispatch]);

  const hasRemovedFee = useRef(false);
  useEffect(() => {
    if (!isInFront) hasRemovedFee.current = false;
    // The removal reloads the cart, which must not start another removal.
    else if (!hasRemovedFee.current && checkMember(cart?.items)) {
      hasRemovedFee.current = true;
      dispatch(CartActions.cartDeleteItemRequest({ items: [{ sku: MEMBERSHIP_FEE }] }));
    }
  }, [cart, isInFront, dispatch]);

  const isViewReported = useRef(false);
  useEffect(() => {
    // Nothing is reported before the first sign-in; after a sign-out the shopper counts as a guest.
    if (customer === null || isViewReported.current) return;
    isViewReported.current = true;
    trackPageView(customer?.customer_id, pageTypeVue.HOME, null, 'homepage');
  }, [customer]);
}
