import DailyDeals from './DailyDeals';
import FlashSale from './FlashSale';

interface Props {
  /** Shows the message that follows a change of the wishlist. */
  toggleWishlist?: (message: string) => void;
}

/** The two timed promotions of the home tab. */
export default function Events({ toggleWishlist }: Props) {
  return (
    <>
      <FlashSale event="homepage" />
      <DailyDeals toggleWishlist={toggleWishlist} />
    </>
  );
}
