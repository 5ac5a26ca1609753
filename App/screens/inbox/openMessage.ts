import AppConfig from '@/config/AppConfig';
import { navigateParamLinking } from '@/navigation/links/DynamicLinks';
import { Navigate } from '@/navigation/NavigationService';
import type { InboxNotification } from '@/types/customer';

/** The app's own links open one of its screens; any other link opens in a web view. */
export function openMessage({ param }: InboxNotification) {
  if (!param) return;
  if (param.startsWith(`https://${AppConfig.domvelaLinkHost}/`)) navigateParamLinking(param);
  else Navigate('WebViewPage', { pageData: { formURL: param, title: 'Notifikasi' } });
}
