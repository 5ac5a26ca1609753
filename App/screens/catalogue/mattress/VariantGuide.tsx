import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { radii, SecondaryTextBold, shadow, space } from '@/theme';
import type { VariantGroup } from './mattressVariants';
import { openVariantProducts } from './openVariantProducts';
import VariantDescription from './VariantDescription';
import VariantGuideCard from './VariantGuideCard';
import VariantPicker from './VariantPicker';

/** Lets the shopper choose a feature of a mattress and opens the products that have it. */
export default function VariantGuide({ variantList }: { variantList: VariantGroup[] }) {
  const [group, setGroup] = useState(variantList[0]);
  const [itemIndex, setItemIndex] = useState(0);
  if (!group) return null;
  const { label, value, singleDescription = false, details } = group;
  const selectedVariant = details[itemIndex];
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <VariantPicker
          variantList={variantList}
          selected={group}
          onPick={(pickedGroup) => {
            setGroup(pickedGroup);
            setItemIndex(0);
          }}
        />
        <SecondaryTextBold role="heading" style={styles.title}>
          {label}
        </SecondaryTextBold>
      </View>
      {/* The key makes another group begin at its first card. */}
      <ScrollView
        key={value}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {details.map((detail, index) => (
          <VariantGuideCard
            key={detail.url}
            data={detail}
            index={index}
            isSingleDescription={singleDescription}
            itemIndex={itemIndex}
            setItemIndex={setItemIndex}
          />
        ))}
      </ScrollView>
      {singleDescription && selectedVariant && (
        <Pressable
          role="link"
          onPress={() => openVariantProducts(selectedVariant)}
          style={styles.shared}
        >
          <VariantDescription
            bubbleHidden
            text={selectedVariant.description}
            style={styles.bubble}
          />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: space.md,
    marginHorizontal: space.lg,
    paddingVertical: space.lg,
    borderRadius: radii.md,
    backgroundColor: 'white',
    ...shadow,
  },
  head: { gap: space.md, paddingHorizontal: space.lg },
  title: { fontSize: 16 },
  cards: { gap: 16, paddingHorizontal: 16 },
  shared: { marginHorizontal: space.lg },
  bubble: { marginTop: 0 },
});
