import * as Expo from 'expo-notifications';
import type { CloudMessage, NotificationService, PushData, TappedNotification } from './types';

const remoteMessage = (trigger: Expo.NotificationTrigger) =>
  trigger && 'remoteMessage' in trigger ? trigger.remoteMessage : undefined;

const payload = (trigger: Expo.NotificationTrigger) =>
  trigger && 'payload' in trigger ? trigger.payload : undefined;

/** Cloud messages bring their data beside the content; iOS adds `aps`, its own part. */
function dataOf({ content, trigger }: Expo.NotificationRequest): PushData {
  const { aps: _system, ...sent } = payload(trigger) ?? {};
  return { ...remoteMessage(trigger)?.data, ...sent, ...content.data };
}

const tapped = ({ notification }: Expo.NotificationResponse): TappedNotification => ({
  data: dataOf(notification.request),
});

function messageOf(request: Expo.NotificationRequest): CloudMessage {
  const { identifier, content, trigger } = request;
  const picture = remoteMessage(trigger)?.notification?.imageUrl ?? undefined;
  const hasText = Boolean(content.title || content.body);
  return {
    messageId: identifier,
    notification: hasText
      ? {
          title: content.title ?? '',
          body: content.body ?? '',
          android: { imageUrl: picture },
        }
      : undefined,
    data: dataOf(request),
  };
}

const isFromCloud = ({ trigger }: Expo.NotificationRequest) =>
  Boolean(trigger && 'type' in trigger && trigger.type === 'push');

// The app shows cloud messages itself, as local notifications that carry what a tap needs.
Expo.setNotificationHandler({
  handleNotification: async ({ request }) => {
    const isShown = !isFromCloud(request);
    return {
      shouldShowBanner: isShown,
      shouldShowList: isShown,
      shouldPlaySound: isShown,
      shouldSetBadge: isShown,
    };
  },
});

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

  async show({ id, title, body, data, picture, channelId }) {
    await Expo.scheduleNotificationAsync({
      identifier: id,
      content: {
        title,
        body,
        data,
        badge: 1,
        sound: 'default',
        vibrate: [0, 300],
        priority: Expo.AndroidNotificationPriority.HIGH,
        autoDismiss: true,
        ...(picture && { attachments: [{ identifier: picture, url: picture, type: null }] }),
      },
      trigger: { channelId },
    });
  },

  onTap(listener) {
    const first = Expo.getLastNotificationResponse();
    if (first) {
      Expo.clearLastNotificationResponse();
      listener(tapped(first));
    }
    const subscription = Expo.addNotificationResponseReceivedListener((response) => {
      Expo.clearLastNotificationResponse();
      listener(tapped(response));
    });
    return () => subscription.remove();
  },

  onMessage(listener) {
    const subscription = Expo.addNotificationReceivedListener(({ request }) => {
      if (isFromCloud(request)) listener(messageOf(request));
    });
    return () => subscription.remove();
  },

  token: () =>
    Expo.getDevicePushTokenAsync()
      .then(({ data }) => String(data))
      .catch(() => ''),
};
