import { Fragment, type ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import EmptyView from '@/kit/page/EmptyView';
import { AskToSignIn } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';

interface Props {
  /** What a guest sees: what the page is for, and why to sign in. */
  picture?: ImageSourcePropType;
  title?: string;
  text: string;
  children: ReactNode;
}

const profile = require('@/assets/images/domvela/edit-profile-warn.webp');

/**
 * Shows its content to a signed-in customer, and remounts it for another one. A guest sees a
 * sign-in button.
 */
export default function CustomerOnly({ picture = profile, title, text, children }: Props) {
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  if (customerId) return <Fragment key={customerId}>{children}</Fragment>;
  return (
    <EmptyView
      picture={picture}
      title={title}
      text={text}
      action={{ title: 'Masuk', onPress: AskToSignIn }}
    />
  );
}
