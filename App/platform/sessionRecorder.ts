import AppConfig from '@/config/AppConfig';
import { eventCollector } from './eventCollector';

const isOn = AppConfig.smartlookEnableRecord && Boolean(AppConfig.smartlookApiKey);

/** Records the way through the app by the names of the screens, never what they show. */
export const sessionRecorder = {
  screen(name: string) {
    if (isOn) eventCollector.record('recording', 'screen', { name });
  },
};
