import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import { isSame } from '@/basics/isSame';
import { hasNumber } from '@/shop/orderNumbers';
import type { RootState } from '@/store/records';
import type { OnlineOrder } from '@/types/order';
import { type Id, isSameId } from '@/types/readers';
import type { CommonParams, OrderData, ProfileTabParams, StackParams } from './params';

export const TABS = ['Home', 'Order', 'Store Locator', 'Help Center', 'Profile'];

interface Target {
  name: string;
  params?: ProfileTabParams &
    CommonParams & { itemDetail?: unknown; path?: unknown; orderData?: OrderData };
  merge?: boolean;
  pop?: boolean;
}

type State = StackNavigationState<StackParams>;

/** Whether the sign-in opens above the page that asks for it, so that the shopper returns there. */
const isSignInOnTheWay = ({ name, params }: Target, { routes }: State) =>
  name === 'Profile' &&
  routes.at(-1)?.name !== 'Homepage' &&
  Boolean(params?.fromPDP || routes.some((open) => open.name === params?.from));

/** Parameters that name a page's content. A new one replaces all old parameters of the page. */
const contents = ['itemDetail', 'itemData', 'path'] as const;

/**
 * Pages that open above the one in front, also if such a page is open further down. So the way back
 * leads to where the shopper was.
 */
const pagesAbove = new Set<string>([
  // They show what their parameters name.
  'ProductCataloguePage',
  'AlgoliaProductCataloguePage',
  'ProductDetailPage',
  'ProductDetailPageStore',
  'PromoPage',
  'ZimoStatic',
  'StaticPage',
  'WebViewPage',
  // They serve the page below: they take its photo, its payment, its code, or cancel its order.
  'IndexProfile',
  'ValidateOtp',
  'CameraPage',
  'PaymentPage',
  'CancelOrderPage',
  'ChangePaymentPage',
  'AddEditAddressPage',
] satisfies (keyof StackParams)[]);

export const opensAbove = (name: string) => pagesAbove.has(name);

/**
 * The store holds a single order, so its page can't be open twice. From below other pages it comes
 * to the front, and they stay open: a return may be half filled in there.
 */
const ORDER_PAGE = 'OrderStatusDetail' satisfies keyof StackParams;

const paymentPages: string[] = ['ChangePaymentPage', 'PaymentPage'] satisfies (keyof StackParams)[];

/**
 * Whether nothing but the payment of the target's order is open above its page. That payment closes:
 * a tapped notification may say that the order is paid. The payment of a cart stays open, as the
 * notification may be about an older order, and the cart may be empty by now.
 */
function isBeingPaid({ params }: Target, { routes }: State, openOrder: OnlineOrder | null) {
  const page = routes.findLast(({ name }) => !paymentPages.includes(name));
  return page?.name === ORDER_PAGE && hasNumber(openOrder, params?.orderData?.order_id);
}

/** Of the pages with the same name, only those with the same id count as the same page. */
export const idOf =
  (name: string) =>
  ({ params }: { params?: object }) =>
    name === ORDER_PAGE ? name : (params as CommonParams | undefined)?.routeKey;

/** Whether the page in front already shows what the target names, as after a double tap. */
function isInFront({ name, params }: Target, { routes }: State): boolean {
  const front = routes.at(-1) as Target | undefined;
  return (
    front?.name === name &&
    contents.every((content) => isSame(front.params?.[content], params?.[content]))
  );
}

/**
 * Changes a `navigate` action into what it means in this app: some pages open above the one in
 * front. Any other page that is open already is returned to, by default with merged parameters, and
 * a tab can be opened by its name alone.
 */
function asTheAppNavigates(
  action: NavigationAction,
  state: State,
  openOrder: OnlineOrder | null,
): NavigationAction {
  if (action.type !== 'NAVIGATE' || !action.payload) return action;
  const target = action.payload as Target;
  const { params = {}, merge = !contents.some((name) => name in params) } = target;
  const name = isSignInOnTheWay(target, state) ? 'IndexProfile' : target.name;
  if (TABS.includes(name)) {
    const payload = { name: 'Homepage', params: { screen: name, params }, pop: true };
    return { ...action, payload };
  }
  // With merged parameters, the tab of an earlier call would open again. The tabs follow each object
  // only once, so the parameters are copied: the next notification may bring the same object.
  if (name === 'Homepage')
    return { ...action, payload: { ...action.payload, params: { ...params }, pop: true } };
  const isReturn = target.pop || params.routeKey || isInFront({ name, params }, state);
  if (opensAbove(name) && !isReturn) return { ...action, type: 'PUSH', payload: { name, params } };
  const pop = name !== ORDER_PAGE || isBeingPaid(target, state, openOrder);
  return {
    ...action,
    payload: { name, params: { routeKey: undefined, ...params }, pop, merge },
  };
}

/**
 * Pages that belong to no customer, or that show each customer their own data and guests a sign-in.
 * They stay open after a sign-out, and a new sign-in leads back to them.
 */
const sharedPages = new Set<string>([
  'Homepage',
  'IndexProfile',
  'HelpCenterPage',
  'ProductCataloguePage',
  'AlgoliaProductCataloguePage',
  'ProductDetailPage',
  'ProductDetailPageStore',
  'SearchPage',
  'CartPage',
  'PromoPage',
  'ZimoStatic',
  'NearestStores',
  'ConfirmationReorder',
  'StaticPage',
  'FaqPage',
  'ArticlePage',
  'CategoryService',
  'WishlistPage',
  'NotificationPage',
  'PointPage',
  'VoucherPage',
  'TabViewOnlineVoucher',
  'VoucherDealsPage',
  'VoucherDealsDetailPage',
  'DigitalStamps',
] satisfies (keyof StackParams)[]);

/**
 * The customer of each page that isn't in `sharedPages`, by the key of its route. Closed pages stay
 * in it, because a browser's history leads back to them.
 */
const owners = new Map<string, Id>();

/** A page belongs to the first customer who is signed in while it is open. */
export function keepOwner(routeKey: string, customer: Id) {
  if (!owners.has(routeKey)) owners.set(routeKey, customer);
}

export const isOfAnotherCustomer = (
  { name, key = '' }: { name: string; key?: string },
  customer?: Id,
) => !sharedPages.has(name) && !isSameId(owners.get(key) ?? customer, customer);

function withoutOthers<Pages extends Pick<State, 'routes'>>(pages: Pages, customer?: Id): Pages {
  const routes = pages.routes.filter((page) => !isOfAnotherCustomer(page, customer));
  if (routes.length === pages.routes.length) return pages;
  return { ...pages, routes, index: routes.length - 1 };
}

/** The actions that return to an open page by its name. */
const seekingActions = ['NAVIGATE', 'POP_TO'];

/** Closes another customer's pages as soon as the shopper goes to another page. */
export const rootRouter =
  (getRecords: () => Pick<RootState, 'auth' | 'order'>) =>
  <Action extends NavigationAction>(
    originalRouter: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getStateForAction(state, action, options) {
      const { auth, order } = getRecords();
      const customer = auth.user?.customer_id;
      const startState = seekingActions.includes(action.type)
        ? withoutOthers(state, customer)
        : state;
      const appAction = asTheAppNavigates(action, startState, order.data) as Action;
      const nextState = originalRouter.getStateForAction(startState, appAction, options);
      return nextState && withoutOthers(nextState as State, customer);
    },
  });
