import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import ProductCardList from '@/components/productCard/row/ProductCardList';
import PillTabs from '@/kit/controls/PillTabs';
import EmptyView from '@/kit/page/EmptyView';
import Section from '@/kit/section/Section';
import SectionRoom from '@/kit/section/SectionRoom';
import { trackRecommendationView } from '@/shop/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ProductLastSeenActions from '@/store/productLastSeen';
import UserActions from '@/store/user';
import { dimensions, PrimaryText, space } from '@/theme';
import type { RecommendationAnswer } from '@/types/recommendation';
import RecommendationCards from './RecommendationCards';
import {
  blockEvent,
  type RecommendationHost,
  recommendationOrigins,
  recommendedModule,
} from './recommendations';

interface Props extends RecommendationHost {
  /** What the service recommends here; null while it is on its way. */
  recommendationRes?: Partial<RecommendationAnswer> | null;
  /** Shows the message that follows a change of the wishlist. */
  toggleWishlist?: (message: string) => void;
}

const picture = require('@/assets/images/not-found.webp');

/** Products for this shopper, and those that were looked at or wished for before. */
export default function ExploreByProductRecommendation(props: Props) {
  const { recommendationRes, toggleWishlist, ...host } = props;
  const { home, fromZimo, micrositeName } = host;
  const dispatch = useAppDispatch();
  const customer = useAppSelector(({ auth }) => auth.user);
  const lastSeen = useAppSelector(({ productLastSeen }) => productLastSeen.data);
  const wishes = useAppSelector(({ user }) => user.wishlistPagination?.items);
  const [selected, setSelected] = useState(0);
  const hasWishes = Boolean(fromZimo && customer);

  useEffect(() => {
    dispatch(ProductLastSeenActions.productLastSeenRequest());
  }, [dispatch]);
  useEffect(() => {
    if (hasWishes)
      dispatch(UserActions.userGetWishlistRequest({ wishlistFrom: 0, wishlistSize: 24 }));
  }, [dispatch, hasWishes]);

  const found = recommendedModule(recommendationRes);
  const reportView = useEffectEvent((block: NonNullable<typeof found>) =>
    trackRecommendationView(
      blockEvent(host, block, recommendationRes?._journey_metadata, customer?.customer_id),
    ),
  );
  useEffect(() => {
    if (found) reportView(found);
  }, [found]);

  if (recommendationRes === null) return <SectionRoom />;
  if (!found?.data.length) return null;

  const origins = recommendationOrigins(host);
  const list = { home, fromZimo, micrositeName, toggleWishlist };
  const tabs = [
    {
      title: 'Spesial Rekomendasi',
      content: (
        <RecommendationCards
          host={host}
          found={found}
          journeyMetadata={recommendationRes?._journey_metadata}
          itmData={origins.recommended}
          toggleWishlist={toggleWishlist}
        />
      ),
    },
    {
      title: 'Terakhir Dilihat',
      content: (
        <ProductCardList
          {...list}
          products={lastSeen}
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
    {
      title: 'Wishlist',
      content: (
        <ProductCardList
          {...list}
          isWishes
          products={wishes}
          itmData={origins.wishlist}
          activeIndexName="Wishlist"
          emptyComponent={
            <EmptyView
              picture={picture}
              title="Wishlist Masih Kosong"
              text="Masih cari yang lain? Simpan dulu produk yang kamu inginkan"
            />
          }
        />
      ),
    },
  ].slice(0, hasWishes ? 3 : 2);
  const tab = tabs[selected] ?? tabs[0];

  return (
    <Section title="Rekomendasi Spesial Untukmu">
      <PrimaryText style={styles.note}>
        *Perbedaan harga mungkin terjadi, harga terbaru tertera pada halaman detail produk
      </PrimaryText>
      <PillTabs
        titles={tabs.map(({ title }) => title)}
        selected={tab ? tabs.indexOf(tab) : 0}
        onSelect={setSelected}
      />
      <View key={tab?.title} style={home && styles.grid}>
        {tab?.content}
      </View>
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
  /** Leaves room for two cards and what is between them. */
  grid: { paddingHorizontal: Math.floor((dimensions.width * (1 - 2 / 2.2) - space.sm) / 2) },
});
