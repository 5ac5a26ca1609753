import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet } from 'react-native';
import ProductRow from '@/components/productCard/row/ProductRow';
import Shelf from '@/components/productCard/row/Shelf';
import Button from '@/kit/controls/Button';
import Section from '@/kit/section/Section';
import SectionPlaceholder from '@/kit/section/SectionPlaceholder';
import { useSectionData } from '@/kit/section/useSectionData';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { requests } from '@/shop/requests';
import { colors, PrimaryTextBold, radii, space } from '@/theme';
import CustomFurniture from './CustomFurniture';
import { buttonPicturesOf, CUSTOM, customBanner } from './officialStores';
import { openAllOfStore, storeOrigin } from './storeLinks';

/** The shops of brands: each with its banner and some of its products. */
export default function OfficialStore() {
  const { data, isLoading } = useSectionData(requests.getOfficialStores, []);
  /** Empty until the shopper has chosen a store; the first one is shown until then. */
  const [chosenTitle, setChosenTitle] = useState('');
  if (isLoading) return <SectionPlaceholder />;
  if (!data?.length) return null;

  const titles = [...data.map(({ title }) => title), CUSTOM];
  const selectedIndex = Math.max(0, titles.indexOf(chosenTitle));
  const store = data[selectedIndex];
  const title = titles[selectedIndex] ?? '';
  const facts = { 'Banner Title': store?.title || 'none', Toko: title || 'none' };

  const choose = (index: number) => {
    const newTitle = titles[index] ?? '';
    setChosenTitle(newTitle);
    trackMixpanel(eventType.BELANJA_MUDAH_DI_TOKO_OFFICIAL, {
      'Banner Title': data[index]?.title || 'none',
      Toko: newTitle,
      'Click Location': 'Button',
      Location: 'Homepage',
    });
  };

  return (
    <Section title="Domvela Official Store">
      <ScrollView
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.buttons}
      >
        {titles.map((storeTitle, index) => {
          const isSelected = index === selectedIndex;
          const pictures = buttonPicturesOf(storeTitle);
          return (
            <Pressable
              key={storeTitle}
              role="tab"
              aria-label={storeTitle}
              aria-selected={isSelected}
              onPress={() => choose(index)}
              style={[!pictures && styles.plain, !pictures && isSelected && styles.selected]}
            >
              {pictures ? (
                <Image source={pictures[isSelected ? 1 : 0]} style={styles.picture} />
              ) : (
                <PrimaryTextBold
                  numberOfLines={1}
                  style={[styles.name, isSelected && styles.selectedName]}
                >
                  {storeTitle}
                </PrimaryTextBold>
              )}
            </Pressable>
          );
        })}
      </ScrollView>
      {store ? (
        <>
          <Shelf key={title} banner={store.small_banner_mobile} label={title}>
            <ProductRow
              bordered
              products={store.products}
              card={{
                itmData: { itm_campaign: 'homepage', itm_source: storeOrigin(chosenTitle) },
                home: true,
                noBorder: true,
                noWishlist: true,
                easyStoreData: facts,
              }}
            />
          </Shelf>
          <Button
            fullWidth
            kind="outlined"
            title={`Lihat Semua Produk ${title}`}
            onPress={() => openAllOfStore(store, chosenTitle)}
            style={styles.all}
          />
        </>
      ) : (
        <Shelf banner={customBanner} label="Domvela Custom Furniture">
          <CustomFurniture />
        </Shelf>
      )}
    </Section>
  );
}

const BUTTON_SIZE = { width: 142, height: 40 };

const styles = StyleSheet.create({
  buttons: { gap: space.sm, paddingHorizontal: space.lg },
  picture: { ...BUTTON_SIZE, resizeMode: 'contain' },
  plain: {
    ...BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.sm,
    borderWidth: 1,
    borderColor: colors.grey,
    borderRadius: radii.md,
    backgroundColor: 'white',
  },
  selected: { borderColor: colors.domvelaBlue, backgroundColor: colors.domvelaBlue },
  name: { fontSize: 13, color: colors.domvelaBlue },
  selectedName: { color: 'white' },
  all: { marginHorizontal: space.lg },
});
