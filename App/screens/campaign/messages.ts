import type { RefObject } from 'react';
import type { SnackbarRef } from '@/kit/page/Snackbar';
import { Navigate } from '@/navigation/NavigationService';
import type { CampaignPage } from './partProps';

/** How the parts of a campaign show messages. */
export const messagesOn = (
  bar: RefObject<SnackbarRef | null>,
): Pick<CampaignPage, 'toggleWishlist' | 'callSnackbar'> => ({
  toggleWishlist: (message) =>
    bar.current?.callWithAction(message, 'Lihat Wishlist', () => Navigate('WishlistPage')),
  callSnackbar: (message, type) => bar.current?.call(message, type),
});
