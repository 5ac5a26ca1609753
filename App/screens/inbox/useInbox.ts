import { useEffect } from 'react';
import { send } from '@/http/send';
import { usePages } from '@/http/usePages';
import { requests } from '@/shop/requests';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import UserActions from '@/store/user';

/**
 * The customer's messages page by page; the first page of the last visit shows until the new one
 * has loaded. Messages have no id, so equal ones aren't merged: a reminder sent four times is four
 * messages.
 */
export function useInbox() {
  const dispatch = useAppDispatch();
  const storedMessages = useAppSelector(({ user }) => user.notification?.rows);
  const pages = usePages({
    ask: (page) => send(requests.getInbox, page + 1),
    entriesOf: (answer) => answer?.rows,
    isLast: (answer) => answer?.is_last_page,
  });
  const { answer } = pages;
  useEffect(() => {
    if (answer === null || answer?.page === 1)
      dispatch(UserActions.userNotificationSuccess(answer));
  }, [answer, dispatch]);
  const isNew = pages.entries.length > 0 || pages.isComplete;
  return isNew || !storedMessages ? pages : { ...pages, entries: storedMessages };
}
