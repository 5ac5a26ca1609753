import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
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

/** Returning to the tab within so many milliseconds counts as the same visit. */
const VISIT = 100;
/** How long the membership fee stays in the cart after its removal has failed, in milliseconds. */
const PAUSE = 10_000;

/** What the home tab looks after while the shopper uses the app. */
export function useHomeChecks() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const customer = useAppSelector(({ auth }) => auth.user);
  const cart = useAppSelector((state) => state.cart.data);

  const visit = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (!isFocused) return;
    clearTimeout(visit.current);
    visit.current = setTimeout(() => {
      initialDefaultSuperProperties();
      trackMixpanel(eventType.HOMEPAGE);
    }, VISIT);
  }, [isFocused]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each visit makes up for a failure
  useEffect(() => {
    if (!customer) return;
    const reload = async () => {
      const version = await checkRefetchCart();
      if (!version) return;
      const note = (failure: string | null) => failure === null && keepCartVersion(version);
      dispatch(CartActions.cartRequest(undefined, note));
    };
    reload().catch(() => {});
  }, [customer, isFocused, dispatch]);

  const isRemovalDue = useRef(true);
  const removeMembershipFee = useEffectEvent(() => {
    if (!isFocused || !isRemovalDue.current || !checkMember(cart?.items)) return;
    isRemovalDue.current = false;
    const allow = () => {
      isRemovalDue.current = true;
    };
    // A failed removal has the cart loaded again, which must not lead to the next one at once.
    const end = (failure: string | null) => (failure === null ? allow() : setTimeout(allow, PAUSE));
    dispatch(CartActions.cartDeleteItemRequest({ items: [{ sku: MEMBERSHIP_FEE }] }, end));
  });
  useEffect(() => {
    if (cart) removeMembershipFee();
  }, [cart]);

  const isViewTold = useRef(false);
  useEffect(() => {
    // Nothing is reported before the first sign-in; after a sign-out the shopper counts as a guest.
    if (customer === null || isViewTold.current) return;
    isViewTold.current = true;
    trackPageView(customer?.customer_id, pageTypeVue.HOME, null, 'homepage');
  }, [customer]);
}
