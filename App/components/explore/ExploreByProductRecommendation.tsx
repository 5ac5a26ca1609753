import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import PillTabs from '@/kit/controls/PillTabs';
import EmptyView from '@/kit/page/EmptyView';
import Section from '@/kit/section/Section';
import SectionPlaceholder from '@/kit/section/SectionPlaceholder';
import { trackRecommendationView } from '@/shop/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ProductLastSeenActions from '@/store/productLastSeen';
import { dimensions, PrimaryText, space } from '@/theme';
import type { RecommendationAnswer } from '@/types/recommendation';
import RecommendationCards from './RecommendationCards';
import {
  blockEvent,
  type RecommendationHost,
  recommendationOrigins,
  recommendedModule,
} from './recommendations';
import SeenOrWishedProducts from './SeenOrWishedProducts';
import WishTab from './WishTab';

interface Props extends RecommendationHost {
  /** The recommendation service's answer for this page; null while it is loading. */
  recommendationRes?: Partial<RecommendationAnswer> | null;
  /** The shopper has scrolled to this section; only then is its view reported. */
  isSeen?: boolean;
  /** Shows the message that follows a change of the wishlist. */
  toggleWishlist?: (message: string) => void;
}

const WISHES = 'Wishlist';

const picture = require('@/assets/images/not-found.webp');

/** Tabs with recommended products, those seen last, and the wishlist. */
export default function ExploreByProductRecommendation(props: Props) {
  const { recommendationRes, isSeen = true, toggleWishlist, ...host } = props;
  const { home, fromZimo, micrositeName } = host;
  const dispatch = useAppDispatch();
  const customer = useAppSelector(({ auth }) => auth.user);
  const lastSeen = useAppSelector(({ productLastSeen }) => productLastSeen);
  const [selectedIndex, setSelectedIndex] = useState(0);
  const hasWishes = Boolean(fromZimo && customer);

  const askLastSeen = useCallback(() => {
    dispatch(ProductLastSeenActions.productLastSeenRequest());
  }, [dispatch]);
  useEffect(askLastSeen, [askLastSeen]);

  const productModule = recommendedModule(recommendationRes);
  const reportView = useEffectEvent((block: NonNullable<typeof productModule>) =>
    trackRecommendationView(
      blockEvent(host, block, recommendationRes?._journey_metadata, customer?.customer_id),
    ),
  );
  useEffect(() => {
    if (productModule && isSeen) reportView(productModule);
  }, [productModule, isSeen]);

  if (recommendationRes === null) return <SectionPlaceholder />;
  if (!productModule?.data.length) return null;

  const origins = recommendationOrigins(host);
  const list = { home, fromZimo, micrositeName, toggleWishlist };
  const tabs = [
    {
      title: 'Spesial Rekomendasi',
      content: (
        <RecommendationCards
          host={host}
          productModule={productModule}
          journeyMetadata={recommendationRes?._journey_metadata}
          itmData={origins.recommended}
          toggleWishlist={toggleWishlist}
        />
      ),
    },
    {
      title: 'Terakhir Dilihat',
      content: (
        <SeenOrWishedProducts
          {...list}
          name="Produk yang terakhir dilihat"
          products={lastSeen.data}
          hasFailed={!lastSeen.fetching && lastSeen.err !== null}
          onRetry={askLastSeen}
          itmData={origins.lastSeen}
          activeIndexName="Last Seen"
          emptyComponent={
            <EmptyView
              picture={picture}
              title="Maaf, kamu belum memilih barang"
              text="Yuk cari barang yang kamu butuhkan sekarang"
            />
          }
        />
      ),
    },
    // The `WishTab` below shows its content, and loads it before the tab is opened.
    ...(hasWishes ? [{ title: WISHES, content: null }] : []),
  ];
  const tab = tabs[selectedIndex] ?? tabs[0];

  return (
    <Section title="Rekomendasi Spesial Untukmu">
      <PrimaryText style={styles.note}>
        *Perbedaan harga mungkin terjadi, harga terbaru tertera pada halaman detail produk
      </PrimaryText>
      <PillTabs
        titles={tabs.map(({ title }) => title)}
        selected={tab ? tabs.indexOf(tab) : 0}
        onSelect={setSelectedIndex}
      />
      {tab?.content && (
        <View key={tab.title} style={home && styles.grid}>
          {tab.content}
        </View>
      )}
      {hasWishes && (
        <WishTab
          {...list}
          isShown={tab?.title === WISHES}
          itmData={origins.wishlist}
          activeIndexName={WISHES}
          emptyComponent={
            <EmptyView
              picture={picture}
              title="Wishlist Masih Kosong"
              text="Masih cari yang lain? Simpan dulu produk yang kamu inginkan"
            />
          }
        />
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  note: {
    marginTop: -space.sm,
    paddingHorizontal: space.lg,
    fontSize: 11,
    lineHeight: 16,
    color: '#53565F',
  },
  /** Leaves room for two cards and the gap between them. */
  grid: { paddingHorizontal: Math.floor((dimensions.width * (1 - 2 / 2.2) - space.sm) / 2) },
});
