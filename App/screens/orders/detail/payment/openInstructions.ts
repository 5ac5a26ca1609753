import AppConfig from '@/config/AppConfig';
import { openExternal } from '@/platform/openExternal';

/** How each way of payment works. */
export const openInstructions = () => openExternal(`${AppConfig.baseURLmobile}payment`);
