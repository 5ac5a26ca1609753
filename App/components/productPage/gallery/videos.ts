import { urlToObject } from '@/basics/urls';
import AppConfig from '@/config/AppConfig';

/** The id in the address of a video; undefined if it has characters that no id has. */
export function videoIdOf(address: string | null | undefined): string | undefined {
  const url = address?.trim().replace(/#.*/, '') ?? '';
  const id = urlToObject(url).v || url.replace(/\?.*/, '').split('/').pop();
  return id && /^[\w-]+$/.test(id) ? id : undefined;
}

/** The page that plays one video again and again, on iPhones too without filling the screen. */
export const playerUrl = (id: string) =>
  `${AppConfig.videoPlayer}${id}?playlist=${id}&loop=1&autoplay=1&playsinline=1`;

/** The video in a frame of the back end's HTML; frames with anything else are not shown. */
export const embeddedVideo = (source?: string): string | undefined =>
  source?.includes('youtube.com') ? videoIdOf(source) : undefined;
