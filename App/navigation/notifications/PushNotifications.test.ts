import type { Store } from 'redux';
import AppConfig from '@/config/AppConfig';
import { PersistConfig } from '@/store/kept';
import type { Destination } from '../destination';

const mockOpened: Destination[] = [];
jest.mock('../NavigationService', () => ({
  NavigateTo: (destination: Destination) => mockOpened.push(destination),
}));

let store: Store;
const reports: string[] = [];
const link = `https://${AppConfig.mondavioLinkHost}/?link=${AppConfig.baseURL}pdp/sofa`;
const routes = () => mockOpened.splice(0).map(({ route }) => route);

beforeAll(async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
  globalThis.fetch = async (address, init) => {
    reports.push(`${address} ${init?.body}`);
    throw new Error('offline');
  };
  // The phone remembers a customer whom the store doesn't know yet.
  localStorage.setItem('reducerVersion', PersistConfig.reducerVersion);
  localStorage.setItem('access_token', 'token');
  localStorage.setItem(
    `${PersistConfig.key}:auth`,
    JSON.stringify({ user: { customer_id: 1001 } }),
  );
  store = (await import('@/main/runningStore')).store;
});

it('opens a page for customers, then the link, when the notification starts the app', async () => {
  const { onNotificationOpened } = await import('./PushNotifications');
  await onNotificationOpened({ data: { page_type: 'poin-history', dynamic_link: link } });
  expect(routes()).toEqual(['PointPage', 'ProductDetailPage']);
});

it('leads to the sign-in when nobody is signed in', async () => {
  const { onNotificationOpened } = await import('./PushNotifications');
  store.dispatch({ type: 'AUTH_LOGOUT_SUCCESS' });
  await onNotificationOpened({ data: { page_type: 'poin-history' } });
  expect(mockOpened.splice(0)).toEqual([{ route: 'Homepage', params: { screen: 'Profile' } }]);
});

it.each([
  ['a link beside an unknown page type', { page_type: 'nowhere', dynamic_link: link }, 1],
  ['a link without a page type', { pageType: 'cart', dynamic_link: link }, 1],
  ['nothing of what iOS reports itself', { page_type: 'cart', aps: {}, dynamic_link: link }, 0],
])('opens %s', async (_, data, count) => {
  const { onNotificationOpened } = await import('./PushNotifications');
  await onNotificationOpened({ data });
  expect(routes()).toHaveLength(count);
});

it.each([
  [
    { page_type: 'product', url_key: 'sofa-abc' },
    { route: 'ProductDetailPage', params: { itemData: { url_key: 'sofa-abc' } } },
  ],
  [
    { page_type: 'status-order', order_id: 'UVR1', user_email: 'ani@contoh.id' },
    {
      route: 'OrderStatusDetail',
      params: { orderData: { order_id: 'UVR1', email: 'ani@contoh.id' } },
    },
  ],
])(
  'opens what a message was sent for, also when the app itself has shown it: %j',
  async (data, page) => {
    const { onNotificationOpened, sendNotification } = await import('./PushNotifications');
    const { notifications } = await import('@/platform/notifications');
    const show = jest.spyOn(notifications, 'show').mockResolvedValue();
    const notification = { title: 'Kabar baik', body: '' };
    await sendNotification({ notification, data: { ...data, campaign_id: '77' } });
    reports.splice(0);
    await onNotificationOpened({ data: show.mock.lastCall?.[0].data });
    expect(mockOpened.splice(0)).toMatchObject([page]);
    expect(reports).toEqual([]);
  },
);

it('reports a campaign as arrived when its message is shown and as clicked when tapped', async () => {
  const { onNotificationOpened, sendNotification } = await import('./PushNotifications');
  const data = { page_type: 'cart', campaign_id: '77' };
  reports.splice(0);
  sendNotification({ data: { ...data, ems_msg: '1' } });
  sendNotification({ data });
  await onNotificationOpened({ data });
  const body = '{"data":{"campaignId":"77"}}';
  expect(reports).toEqual(
    ['arrived', 'clicked'].map((event) => `${AppConfig.notificationServiceRoot}${event} ${body}`),
  );
});
