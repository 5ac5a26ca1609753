import AppConfig from '@/config/AppConfig';
import { openExternal } from '@/platform/openExternal';

/** Opens the site's page that explains the payment methods. */
export const openInstructions = () => openExternal(`${AppConfig.baseURLmobile}payment`);
