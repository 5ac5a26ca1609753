import { readRecord } from '@/basics/readRecord';
import AppConfig from '@/config/AppConfig';
import { send } from '@/http/send';
import { refetchTags } from '@/http/tags';
import { deviceDetails } from '@/platform/deviceDetails';
import type { CloudMessage, PushData, TappedNotification } from '@/platform/deviceServices';
import { eventCollector } from '@/platform/eventCollector';
import { notifications } from '@/platform/notifications';
import { requests } from '@/shop/requests';
import { restored } from '@/store/restore';
import type { Tag } from '@/types/api';
import { navigateParamLinking } from '../links/DynamicLinks';
import { NavigateTo } from '../NavigationService';
import { fieldsOf, routeOfPush, signInPage } from './pushRoutes';

const CHANNEL = {
  id: AppConfig.notificationChannelId,
  name: 'Domvela Mobile Apps',
  description: 'Domvela Mobile Apps Push Channel',
};

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

const reportCampaign = { ...requests.reportCampaign, headers: { Referer: AppConfig.baseURL } };

/** Reports to the notification service that a campaign's message has arrived, or was tapped. */
export async function fetching(campaignId: string, event: 'arrived' | 'clicked') {
  await send(reportCampaign, event, { campaignId });
}

/** Reports to the engagement service that a message has arrived. */
const pushFCMData = (data: PushData = {}) =>
  eventCollector.record('engagement', 'push_received', { campaign_id: data.campaign_id });

/**
 * Whether a customer is signed in. A tap may start the app, so this waits for the stored sign-in.
 */
const isSignedIn = async () => Boolean((await restored).getState().auth.user);

/** What a notification may bring news of. */
const newsTags: Tag[] = [
  'cart',
  'deals',
  'inbox',
  'orders',
  'points',
  'profile',
  'purchases',
  'returns',
  'reviews',
  'stamps',
  'vouchers',
  'wishlist',
];

async function openPage(data: PushData) {
  const { campaignId } = fieldsOf(data);
  if (campaignId) fetching(campaignId, 'clicked');
  const destination = routeOfPush(data);
  if (!destination) return;
  // If the page is open already, it still shows the state before the news.
  refetchTags(newsTags);
  const mayOpen = !destination.signedIn || (await isSignedIn());
  NavigateTo(mayOpen ? destination : signInPage);
}

/** Opens the screen that a tapped notification names, then the link that it carries. */
export async function onNotificationOpened({ data = {}, dynamic_link }: TappedNotification) {
  if (data.page_type) {
    // With `aps`, this is the raw message of iOS: neither its page nor its link is opened.
    if (data.aps) return;
    // Even if the page fails to open, the link is opened.
    await openPage(data).catch(() => {});
  }
  navigateParamLinking(textOf(data.dynamic_link) || dynamic_link);
}

/**
 * The data of the notification for a message: a tap on it uses them to open a page. Only a message
 * without a text of its own keeps its campaign id, with which the app reports arrival and tap.
 */
function shownDataOf({ notification, data, title, body }: CloudMessage): PushData {
  if (!notification) return data ?? { title, body };
  const { campaign_id: _, ...page } = data ?? {};
  return {
    ...page,
    title: notification.title,
    body: notification.body,
    small_picture: notification.android?.imageUrl,
  };
}

async function show(message: CloudMessage, data: PushData, text: PushData = data) {
  const campaignId = textOf(data.campaign_id);
  await Promise.all([
    campaignId && fetching(campaignId, 'arrived'),
    notifications.show({
      id: message.messageId,
      title: textOf(text.title),
      body: textOf(text.body),
      data,
      channelId: CHANNEL.id,
    }),
  ]);
}

/** Shows a cloud message on Android, unless the engagement service shows it itself. */
export async function sendNotification(message?: CloudMessage) {
  if (!message || message.data?.ems_msg) return;
  await show(message, shownDataOf(message)).catch(() => {});
}

export async function sendNotificationIos(message: CloudMessage) {
  const text = readRecord(message.data?.notification) ?? message.notification;
  if (message.data && text) await show(message, message.data, { ...text }).catch(() => {});
}

const onIos = deviceDetails.system === 'ios';

let endTaps = () => {};
let endMessages = () => {};

function routeTaps() {
  endTaps();
  endTaps = notifications.onTap(onNotificationOpened);
}

/** On iOS the home tab listens for taps, everywhere else the start of the app does. */
export function routeTapsFromStart() {
  if (!onIos) routeTaps();
}

export function ListenIosOpenForeground() {
  if (onIos) routeTaps();
}

export function configPushNotification() {
  routeTapsFromStart();
  notifications.createChannel(CHANNEL).catch(() => {});
}

/** Shows the messages that arrive while the app is open. */
export function ListenFirebaseMessage() {
  endMessages();
  endMessages = notifications.onMessage(onIos ? sendNotificationIos : sendNotification);
}

/**
 * Handles a message that arrives while the app is in the background or closed. If the message has a
 * text of its own, the system has shown it already.
 */
export async function handleBackgroundMessage(message: CloudMessage) {
  pushFCMData(message.data);
  const campaignId = textOf(message.data?.campaign_id);
  if (onIos && campaignId) await fetching(campaignId, 'arrived');
  if (!onIos && !message.notification) await sendNotification(message);
}
