import AppConfig from '@/config/AppConfig';
import { openExternal } from './openExternal';

/** Customer service, in the messenger that the shopper has. */
export const openChat = (text = 'Hi saya butuh bantuan') =>
  openExternal(
    `whatsapp://send?text=${encodeURIComponent(text)}&phone=${encodeURIComponent(AppConfig.defaultChat)}`,
  );
