import { Navigate } from '@/navigation/NavigationService';
import type { InboxNotification } from '@/types/customer';
import { openMessage } from './openMessage';

jest.mock('@/navigation/NavigationService', () => ({ Navigate: jest.fn() }));

test('a message’s link to another site opens in the app', () => {
  const formURL = 'https://blog.example/sofa';
  openMessage({ param: formURL } as InboxNotification);
  expect(Navigate).toHaveBeenCalledWith('WebViewPage', {
    pageData: { formURL, title: 'Notifikasi' },
  });
});
