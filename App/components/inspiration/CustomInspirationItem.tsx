import { StyleSheet } from 'react-native';
import Button from '@/kit/controls/Button';
import { eventType, trackTap } from '@/shop/analytics';
import { space } from '@/theme';
import type { CustomInspiration } from '@/types/inspiration';
import InspirationRow from './InspirationRow';
import { type InspirationPlace, openCustomInspiration } from './inspirationLinks';

interface Props {
  inspiration: CustomInspiration;
  place: InspirationPlace & { urlKey?: string };
  /** The page that shows the list, for analytics. */
  event: string;
  /** Shows the message that follows a change of the wishlist. */
  toggleWishlist?: (message: string) => void;
}

const FILLED = ['primary', 'secondary'];

/** An inspiration that editors have put on a promotion page. */
export default function CustomInspirationItem(props: Props) {
  const { inspiration, place, event, toggleWishlist } = props;
  const { image = {}, button = {}, product = [] } = inspiration;
  const tag = place.urlKey || image.mobile?.image_url_key;
  const showMore = () => {
    trackTap(eventType.LIHAT_SEMUA_BUTTON, {
      Location: 'Microsite',
      'Section Name': 'Ide dan Inspirasi',
      'Button Name': button.button_title || 'Lihat Semua Produk',
    });
    openCustomInspiration(inspiration, 'button', place);
  };
  return (
    <InspirationRow
      picture={image.mobile?.image_src}
      label={image.image_title || 'Inspirasi'}
      caption={image.image_title}
      onPicture={() => openCustomInspiration(inspiration, 'image', place)}
      products={product}
      card={{
        itmData: {
          itm_source: `custom-inspiration-${event}`,
          itm_campaign: place.fromZimo ? event : tag,
        },
        fromZimo: place.fromZimo,
        micrositeName: place.micrositeName,
        wishlistRequest: toggleWishlist,
      }}
    >
      <Button
        fullWidth
        kind={FILLED.includes(button.mobile?.button_color ?? '') ? 'filled' : 'outlined'}
        title={button.button_title || 'Lihat Semua Produk'}
        onPress={showMore}
        style={styles.button}
      />
    </InspirationRow>
  );
}

const styles = StyleSheet.create({ button: { marginHorizontal: space.lg } });
