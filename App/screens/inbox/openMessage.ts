import AppConfig from '@/config/AppConfig';
import { navigateParamLinking } from '@/navigation/links/DynamicLinks';
import { Navigate } from '@/navigation/NavigationService';
import type { InboxNotification } from '@/types/customer';

/** Links of the app name one of its screens; any other page shows inside the app. */
export function openMessage({ param }: InboxNotification) {
  if (!param) return;
  if (param.startsWith(`https://${AppConfig.domvelaLinkHost}/`)) navigateParamLinking(param);
  else Navigate('WebViewPage', { pageData: { formURL: param, title: 'Notifikasi' } });
}
