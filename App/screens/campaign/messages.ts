import type { Messages } from '@/kit/page/useMessages';
import { Navigate } from '@/navigation/NavigationService';
import type { CampaignPage } from './partProps';

/** How the parts of a campaign show messages. */
export const messagesOn = ({
  tell,
  tellWithAction,
}: Messages): Pick<CampaignPage, 'toggleWishlist' | 'callSnackbar'> => ({
  toggleWishlist: (message) =>
    tellWithAction(message, 'Lihat Wishlist', () => Navigate('WishlistPage')),
  callSnackbar: tell,
});
