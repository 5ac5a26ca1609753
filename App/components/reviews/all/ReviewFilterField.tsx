import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SortItemContainer } from '@/components/styled';
import FieldButton from '@/kit/controls/FieldButton';
import LabeledField from '@/kit/controls/LabeledField';
import Icon from '@/kit/icon/Icon';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import { colors, PrimaryText, SecondaryTextMedium, space, TertiaryTextBold } from '@/theme';
import type { ProductRatingSummary, ReviewFilter } from '@/types/review';
import { filterNames, filters } from './reviewSource';

const TITLE = 'Filter Berdasarkan';

interface Props {
  filter: ReviewFilter;
  counts: ProductRatingSummary['product_rating'];
  onFilter: (filter: ReviewFilter) => void;
}

/** Shows the chosen filter. A tap opens the list of filters with the number of reviews for each. */
export default function ReviewFilterField({ filter, counts, onFilter }: Props) {
  const sheet = useRef<EasyModalRef>(null);
  return (
    <LabeledField label={TITLE}>
      <FieldButton
        aria-label={`${TITLE}: ${filterNames[filter]}`}
        onPress={() => sheet.current?.setModal(true)}
      >
        <SecondaryTextMedium style={styles.name}>{filterNames[filter]}</SecondaryTextMedium>
        <Icon name="chevron-down" size={18} />
      </FieldButton>
      <EasyModal ref={sheet} fullSize noRadius close title={TITLE}>
        <ScrollView role="radiogroup" aria-label={TITLE} contentContainerStyle={styles.list}>
          {filters.map((each) => {
            const isChosen = each === filter;
            const Name = isChosen ? TertiaryTextBold : PrimaryText;
            const count = each ? counts.rating[`rate_${each}`] : counts.total;
            return (
              <SortItemContainer
                key={each}
                role="radio"
                aria-checked={isChosen}
                onPress={() => {
                  sheet.current?.setModal(false);
                  onFilter(each);
                }}
              >
                <Name style={styles.name}>
                  {filterNames[each]}
                  {count === undefined ? '' : ` (${count})`}
                </Name>
                {isChosen && <Icon name="check" size={20} color={colors.tertiary} />}
              </SortItemContainer>
            );
          })}
        </ScrollView>
      </EasyModal>
    </LabeledField>
  );
}

const styles = StyleSheet.create({
  name: { flex: 1, fontSize: 14 },
  list: { paddingHorizontal: space.lg, paddingBottom: space.lg },
});
