import AppConfig from '@/config/AppConfig';
import { openExternal } from './openExternal';

/** Customer service, in the messenger that the shopper has. */
export const openChat = () =>
  openExternal(
    `whatsapp://send?text=Hi saya butuh bantuan&phone=${encodeURIComponent(AppConfig.defaultChat)}`,
  );
