import AppConfig from '@/config/AppConfig';
import { eventCollector } from './eventCollector';

const isOn = AppConfig.smartlookEnableRecord && Boolean(AppConfig.smartlookApiKey);

/** Records the names of the screens that the shopper opens, never their content. */
export const sessionRecorder = {
  screen(name: string) {
    if (isOn) eventCollector.record('recording', 'screen', { name });
  },
};
