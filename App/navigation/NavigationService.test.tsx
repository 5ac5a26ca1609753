import type { NavigationState } from '@react-navigation/native';
import { crashReports } from '@/platform/crashReports';
import { SetState } from './NavigationService';

test('a crash report tells which page was open, and nothing of the shopper', () => {
  const data = { url_key: 'https://m.example/faktur?email=rina@example.test', email: 'rina' };
  const params = { itemDetail: { data } };
  SetState({ routes: [{ name: 'StaticPage', key: '1', params }] } as unknown as NavigationState);
  const { to, params: reportedParams } = crashReports.breadcrumbs().at(-1)?.data ?? {};
  expect([to, reportedParams]).toEqual(['StaticPage', '{"url_key":"https://m.example/faktur"}']);
});
