import type { Position } from '@/types/region';

/** The interfaces of the device services; phones and browsers implement each in their own way. */

export interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

export type { Position };

export interface PositionService {
  /**
   * Whether the app gets positions; asks the shopper for that. If the phone's location stays off,
   * they are asked to turn it on again only at the next start of the app, or with `mayRepeat`.
   */
  askPermission(mayRepeat?: boolean): Promise<boolean>;
  /** Where the phone is now, or null when it can't tell. */
  current(): Promise<Position | null>;
  /** Reports the position and each change; returns a function that stops it. Needs permission. */
  watch(listener: (position: Position) => void): () => void;
}

/** What a notification carries for the app; its `page_type` or `dynamic_link` names a screen. */
export type PushData = Record<string, unknown>;

export interface CloudMessage {
  messageId?: string;
  title?: string;
  body?: string;
  notification?: { title?: string; body?: string; android?: { imageUrl?: string } };
  data?: PushData;
}

export interface TappedNotification {
  data?: PushData;
  dynamic_link?: string;
}

interface LocalNotification {
  id?: string;
  title: string;
  body: string;
  data: PushData;
  channelId: string;
}

export interface NotificationService {
  /** Asks the shopper for the permission to show alerts and play sounds. */
  askPermission(): Promise<boolean>;
  /** Android sorts notifications into channels; one must exist before anything is shown in it. */
  createChannel(channel: { id: string; name: string; description: string }): Promise<void>;
  show(notification: LocalNotification): Promise<void>;
  /** Removes all notifications of the app, also those that the system has shown. */
  dismissAll(): Promise<void>;
  /** Also reports the tap that started the app. */
  onTap(listener: (notification: TappedNotification) => void): () => void;
  /** Messages that arrive while the app is open. */
  onMessage(listener: (message: CloudMessage) => void): () => void;
  /** The push token of this device; empty when it has none. */
  token(): Promise<string>;
}

/**
 * Opens the camera or the gallery, and returns the address of the photo's file. Null when the
 * shopper took none; fails when the camera can't be used.
 */
export type OpenPhotos = () => Promise<string | null>;

export interface PhotoService {
  /** Missing in browsers, whose file chooser offers the camera, too. */
  take?: OpenPhotos;
  pick: OpenPhotos;
  /** Converts a photo into a `data:` address; fails for a file that is no photo. */
  read(file: string): Promise<string>;
  /**
   * The phone may end the app while the camera is open: the next run reports the photo here.
   * Returns a function that stops listening. Missing in browsers, where this can't happen.
   */
  onLate?(listener: (file: string) => void): () => void;
}

export interface SharedLink {
  title: string;
  link: string;
}

/** "copied": there is no share sheet, so the link is on the clipboard. */
export type ShareOutcome = 'offered' | 'copied' | 'failed';

export interface DeviceDetails {
  /** The maker's own spelling, such as "HUAWEI". */
  brand: string;
  /** The system's name at the back end. */
  system: 'android' | 'ios';
  /** Identifies this device as long as the app is installed. */
  uniqueId(): Promise<string>;
}

export interface StoreReview {
  isAvailable(): Promise<boolean>;
  request(): Promise<void>;
}

export type UpdateStatus =
  'checking' | 'upToDate' | 'downloading' | 'installing' | 'installed' | 'ignored' | 'error';

export interface UpdateOptions {
  /** The deployment to take the update from; the build's own when absent. */
  deploymentKey?: string;
  /** Asked before the download; false ignores the update. */
  confirm?: () => Promise<boolean>;
  onStatus?: (status: UpdateStatus) => void;
  /** From 0 to 1. */
  onProgress?: (progress: number) => void;
  /** Once aborted, the app isn't restarted any more: the update waits for its next start. */
  signal?: AbortSignal;
}

export interface UpdateService {
  /** Whether there is an update that the shopper must install. Never rejects. */
  isMandatory(): Promise<boolean>;
  /** Checks for an update, downloads it and restarts the app with it. Never rejects. */
  sync(options?: UpdateOptions): Promise<void>;
}
