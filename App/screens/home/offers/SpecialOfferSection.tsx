import { useState } from 'react';
import ProductRow from '@/components/productCard/row/ProductRow';
import Shelf from '@/components/productCard/row/Shelf';
import PillTabs from '@/kit/controls/PillTabs';
import Section from '@/kit/section/Section';
import SectionPlaceholder from '@/kit/section/SectionPlaceholder';
import { useSectionData } from '@/kit/section/useSectionData';
import { requests } from '@/shop/requests';
import type { PromotionType } from '@/types/inspiration';
import OfferHint from './OfferHint';
import { offerCard, openOffer } from './offerLinks';

const titles: Record<PromotionType, string> = {
  special_offer: 'Penawaran Spesial',
  shop_by_style: 'Belanja Sesuai Gaya',
};

interface Props {
  /** Shows styles of furnishing instead of offers. */
  isShopByStyle?: boolean;
  toggleWishlist: (message: string) => void;
  /** The other hints of the home tab are closed, so this section may show its own. */
  hasHint?: boolean;
}

/** Tabs of offers or styles; the chosen one shows its products. */
export default function SpecialOfferSection({ isShopByStyle, toggleWishlist, hasHint }: Props) {
  const type: PromotionType = isShopByStyle ? 'shop_by_style' : 'special_offer';
  const { data, isLoading } = useSectionData(requests.getPromotions, [type], { isPulled: true });
  const [selectedIndex, setSelectedIndex] = useState(0);
  if (isLoading) return <SectionPlaceholder />;
  const offers = (data ?? []).filter(({ products }) => products.length);
  const offer = offers[selectedIndex] ?? offers[0];
  if (!offer) return null;
  return (
    <Section title={titles[type]} onSeeAll={() => openOffer(offer, type)}>
      <PillTabs
        titles={offers.map(({ title }) => title)}
        selected={offers.indexOf(offer)}
        onSelect={setSelectedIndex}
      />
      {hasHint && <OfferHint />}
      <Shelf key={offer.title} banner={offer.small_banner_mobile} label={offer.title}>
        <ProductRow
          bordered={!isShopByStyle}
          products={offer.products}
          card={{ ...offerCard(offer, type), wishlistRequest: toggleWishlist }}
        />
      </Shelf>
    </Section>
  );
}
