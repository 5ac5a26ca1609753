import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Push } from '@/navigation/NavigationService';
import { colors, PrimaryText, PrimaryTextMedium, SecondaryTextBold, space } from '@/theme';
import SpeechBubble from '../../SpeechBubble';
import { CapsuleContainer } from '../../styled';
import type { VariantDetail, VariantGroup } from './mattressVariants';
import VariantGuideCard from './VariantGuideCard';

const open = ({ url }: VariantDetail) =>
  Push('ProductCataloguePage', { itemDetail: { data: { url_key: url } } }, `Variants-${url}`);

/** Leads from what matters to the shopper to the products that have it. */
export default function VariantGuide({ variantList }: { variantList: VariantGroup[] }) {
  const [value, setValue] = useState(variantList[0]?.value);
  const [selected, setSelected] = useState(0);
  const group = variantList.find((each) => each.value === value);
  if (!group) return null;
  const { label, singleDescription, details } = group;
  const shown = details[selected];
  return (
    <View style={styles.guide}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <View role="radiogroup" style={styles.groups}>
          {variantList.map((each) => {
            const isChosen = each === group;
            return (
              <Pressable
                key={each.value}
                role="radio"
                aria-checked={isChosen}
                onPress={() => {
                  setValue(each.value);
                  setSelected(0);
                }}
              >
                <CapsuleContainer style={isChosen && styles.chosen}>
                  <PrimaryTextMedium style={[styles.group, isChosen && styles.chosenText]}>
                    {each.label}
                  </PrimaryTextMedium>
                </CapsuleContainer>
              </Pressable>
            );
          })}
        </View>
      </ScrollView>
      <SecondaryTextBold role="heading" style={styles.title}>
        {label}
      </SecondaryTextBold>
      <ScrollView key={value} horizontal showsHorizontalScrollIndicator={false}>
        <View style={styles.cards}>
          {details.map((detail, at) => (
            <VariantGuideCard
              key={detail.url}
              data={detail}
              isDimmed={!!singleDescription && at !== selected}
              hidesDescription={singleDescription}
              onPress={() => (singleDescription ? setSelected(at) : open(detail))}
            />
          ))}
        </View>
      </ScrollView>
      {singleDescription && shown && (
        <Pressable role="link" onPress={() => open(shown)} style={styles.shared}>
          <SpeechBubble bubbleHidden style={styles.bubble}>
            <PrimaryText style={styles.text}>{shown.description}</PrimaryText>
          </SpeechBubble>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  guide: { gap: space.md },
  groups: { flexDirection: 'row', gap: space.sm, paddingHorizontal: space.lg },
  chosen: { borderColor: colors.secondary, backgroundColor: colors.secondary },
  group: { fontSize: 13 },
  chosenText: { color: 'white' },
  title: { paddingHorizontal: space.lg, fontSize: 16 },
  cards: { flexDirection: 'row', gap: space.lg, paddingHorizontal: space.lg },
  shared: { marginHorizontal: space.lg },
  bubble: { marginTop: 0, padding: space.md },
  text: { fontSize: 13, lineHeight: 30, textAlign: 'center' },
});
