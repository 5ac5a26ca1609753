import * as Expo from 'expo-notifications';
import { deviceDetails } from './deviceDetails';
import type {
  CloudMessage,
  NotificationService,
  PushData,
  TappedNotification,
} from './deviceServices';

const remoteMessage = (trigger: Expo.NotificationTrigger) =>
  trigger && 'remoteMessage' in trigger ? trigger.remoteMessage : undefined;

const payload = (trigger: Expo.NotificationTrigger) =>
  trigger && 'payload' in trigger ? trigger.payload : undefined;

/** Cloud messages carry their data beside the content; iOS adds `aps`, its own part. */
function dataOf({ content, trigger }: Expo.NotificationRequest): PushData {
  const { aps: _system, ...sentData } = payload(trigger) ?? {};
  return { ...remoteMessage(trigger)?.data, ...sentData, ...content.data };
}

const tapOf = ({ notification }: Expo.NotificationResponse): TappedNotification => ({
  data: dataOf(notification.request),
});

/** On Android, a message without a `notification` has its text in its data. */
function messageOf(request: Expo.NotificationRequest): CloudMessage {
  const { identifier, content, trigger } = request;
  const remote = remoteMessage(trigger);
  const text = { title: content.title ?? '', body: content.body ?? '' };
  return {
    messageId: identifier,
    notification: remote && !remote.notification ? undefined : text,
    data: dataOf(request),
  };
}

const isFromCloud = ({ trigger }: Expo.NotificationRequest) =>
  Boolean(trigger && 'type' in trigger && trigger.type === 'push');

/** Only the system can draw a message with a picture; the app shows the others itself. */
const isLeftToSystem = ({ trigger }: Expo.NotificationRequest) =>
  Boolean(remoteMessage(trigger)?.notification?.imageUrl);

Expo.setNotificationHandler({
  handleNotification: async ({ request }) => {
    const isShown = !isFromCloud(request) || isLeftToSystem(request);
    return {
      shouldShowBanner: isShown,
      shouldShowList: isShown,
      shouldPlaySound: isShown,
      shouldSetBadge: isShown,
    };
  },
});

let hasWarned = false;

/** Without its services file an Android build never gets a token; one line in the log is enough. */
function warnOnce(error: unknown) {
  if (!hasWarned) console.warn('No cloud message can reach this phone:', error);
  hasWarned = true;
  return '';
}

/** The tap that starts the app may be reported twice: as the last response, and as an event. */
let newestTap = '';

export const notifications: NotificationService = {
  askPermission: () =>
    Expo.requestPermissionsAsync({ ios: { allowAlert: true, allowSound: true } })
      .then(({ granted }) => granted)
      .catch(() => false),

  async createChannel({ id, name, description }) {
    await Expo.setNotificationChannelAsync(id, {
      name,
      description,
      importance: Expo.AndroidImportance.HIGH,
      sound: null,
      vibrationPattern: [0, 300],
      lockscreenVisibility: Expo.AndroidNotificationVisibility.PUBLIC,
    });
  },

  async show({ id, title, body, data, channelId }) {
    await Expo.scheduleNotificationAsync({
      identifier: id,
      content: {
        title,
        body,
        data,
        // On an iPhone's home screen the number would stay.
        badge: deviceDetails.system === 'android' ? 1 : undefined,
        sound: 'default',
        vibrate: [0, 300],
        priority: Expo.AndroidNotificationPriority.HIGH,
        autoDismiss: true,
      },
      trigger: { channelId },
    });
  },

  dismissAll: () => Expo.dismissAllNotificationsAsync(),

  onTap(listener) {
    const report = (response: Expo.NotificationResponse) => {
      Expo.clearLastNotificationResponse();
      const { date, request } = response.notification;
      const tap = `${request.identifier} ${date}`;
      if (tap === newestTap) return;
      newestTap = tap;
      listener(tapOf(response));
    };
    const lastResponse = Expo.getLastNotificationResponse();
    if (lastResponse) report(lastResponse);
    const subscription = Expo.addNotificationResponseReceivedListener(report);
    return () => subscription.remove();
  },

  onMessage(listener) {
    const subscription = Expo.addNotificationReceivedListener(({ request }) => {
      if (isFromCloud(request) && !isLeftToSystem(request)) listener(messageOf(request));
    });
    return () => subscription.remove();
  },

  token: () =>
    Expo.getDevicePushTokenAsync()
      .then(({ data }) => String(data))
      .catch(warnOnce),
};
