import { NumberWithCommas } from '@/basics/format';
import Button from '@/kit/controls/Button';
import { eventType, trackTap } from '@/shop/analytics';
import type { Inspiration } from '@/types/inspiration';
import InspirationRow from './InspirationRow';
import { slugOf } from './inspirationLinks';
import { useOpenInspiration } from './useOpenInspiration';

interface Props {
  inspiration: Inspiration;
  /** The page that shows the list, for analytics. */
  event: string;
  /** Shows the message that follows a change of the wishlist. */
  toggleWishlist?: (message: string) => void;
}

const MAX_PRODUCTS = 4;

/** 95 → "90+", 7 → "7" */
const roundedCount = (total: number) =>
  total < 10 ? String(total) : `${NumberWithCommas(Math.floor(total / 10) * 10)}+`;

/** An inspiration of the shop: a room, some products for it, and a button to all of them. */
export default function InspirationItem({ inspiration, event, toggleWishlist }: Props) {
  const { name, small_banner_mobile, total, products } = inspiration;
  const open = useOpenInspiration(event);
  const tag = slugOf(name);
  const showAll = () => {
    trackTap(eventType.LIHAT_SEMUA_BUTTON, {
      Location: 'Homepage',
      'Section Name': 'Ide dan Inspirasi',
      'Button Name': `Lihat Semua ${name}`,
    });
    open(inspiration);
  };
  return (
    <InspirationRow
      picture={small_banner_mobile}
      label={name}
      onPicture={() => open(inspiration)}
      products={products.slice(0, MAX_PRODUCTS)}
      card={{
        itmData: { itm_source: `inspiration-${event}-${tag}`, itm_campaign: tag },
        wishlistRequest: toggleWishlist,
      }}
    >
      <Button
        kind="text"
        title={`Lihat Semua (${roundedCount(total)} items)`}
        label={`Lihat Semua ${name}`}
        onPress={showAll}
      />
    </InspirationRow>
  );
}
