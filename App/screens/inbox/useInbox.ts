import { answered, refused } from '@/http/outcome';
import { usePages } from '@/http/usePages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import UserActions from '@/store/user';
import type { ApiResponse } from '@/types/api';
import type { InboxNotification, InboxPage } from '@/types/customer';

/**
 * The customer's messages page by page; the first page of the last visit shows until its new one.
 * They have no number: a reminder that was sent four times is four messages.
 */
export function useInbox() {
  const dispatch = useAppDispatch();
  const known = useAppSelector(({ user }) => user.notification?.rows);
  const pages = usePages<InboxNotification, InboxPage | null>({
    ask: (page) =>
      new Promise<ApiResponse<InboxPage | null>>((resolve) => {
        dispatch(
          UserActions.userNotificationRequest({ page: page + 1 }, (failure, answer) =>
            resolve(failure === null ? answered(answer, ['inbox']) : refused(failure)),
          ),
        );
      }),
    entriesOf: (answer) => answer?.rows,
    isLast: (answer) => answer?.is_last_page,
  });
  const isNew = pages.entries.length > 0 || pages.isComplete;
  return isNew || !known ? pages : { ...pages, entries: known };
}
