import { type ComponentType, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { pointable } from '@/components/coachMarks/controls';
import { nameSize } from '@/components/content/nameSize';
import { firstScreen } from '@/kit/loading/firstScreen';
import Shimmer from '@/kit/loading/Shimmer';
import { useHasMounted } from '@/kit/loading/useHasMounted';
import Section from '@/kit/section/Section';
import CategoryActions from '@/store/category';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { dimensions, PrimaryTextMedium, space } from '@/theme';
import { checkFirstLoad, keepVoucherHintClosed } from '../hints';
import CategoryTreeModal from './CategoryTreeModal';
import MenuTile, { TILE } from './MenuTile';
import { categoryFeedBack, entriesOf, type MenuEntry, VOUCHER_DEALS } from './menuEntries';
import type { HintProps } from './VoucherDealsHint';

/** Loaded only when the hint is due, as each phone shows it once. */
const loadHint = () => import('./VoucherDealsHint').catch(() => null);

/** The placeholders while the menu loads, as many as fit on a screen. */
const PLACES = ['1', '2', '3', '4', '5'];

interface Props {
  /** Called when the hint below the voucher deals is due, and when it is closed or not due. */
  handleCloseTutorial: (report: string) => void;
  /** Whether the coach marks are open; the hint comes after them. */
  tutorial?: boolean;
}

/** The shop's categories, followed by other brands, services and the voucher deals. */
export default function CategoryMenu({ handleCloseTutorial, tutorial }: Props) {
  const dispatch = useAppDispatch();
  const tree = useAppSelector(({ category }) => category.payload);
  const fetching = useAppSelector(({ category }) => category.fetching);
  const isFirstLoad = useAppSelector(({ category }) => !category.payload);
  // Entries beyond the edge of the screen are rendered a moment later.
  const hasMounted = useHasMounted();
  const [chosenCategory, setChosenCategory] = useState<MenuEntry>();

  const row = useRef<ScrollViewInstance>(null);
  const [DealsHint, setDealsHint] = useState<ComponentType<HintProps> | null>(null);

  const report = useEffectEvent(handleCloseTutorial);
  useEffect(() => {
    if (!firstScreen.isLoading()) dispatch(CategoryActions.categoryTreeRequest());
    checkFirstLoad().then(async (isDue) => {
      if (isDue) await firstScreen.whenOver();
      const hint = isDue ? await loadHint() : null;
      setDealsHint(() => hint?.default ?? null);
      report(hint ? 'open_intro_voucher_deals' : 'close_intro_voucher_deals');
    });
  }, [dispatch]);

  useEffect(() => {
    if (!isFirstLoad) firstScreen.markShown();
  }, [isFirstLoad]);

  // The voucher deals are at the end of the row, which moves while the categories load.
  const showsHint = DealsHint !== null && tutorial === false && !fetching;
  useEffect(() => {
    if (showsHint) row.current?.scrollToEnd({ animated: false });
  }, [showsHint]);

  const handleCloseVoucherDealsTutorial = () => {
    setDealsHint(null);
    row.current?.scrollTo({ x: 0 });
    handleCloseTutorial('close_intro_voucher_deals');
    keepVoucherHintClosed();
  };

  const entries = isFirstLoad
    ? []
    : entriesOf(tree).slice(0, hasMounted ? undefined : PLACES.length);
  return (
    <Section title="Kategori">
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {isFirstLoad &&
          PLACES.map((place) => (
            <View key={place} style={styles.entry}>
              <Shimmer width={TILE} height={TILE} radius={10} />
              <Shimmer width="70%" height={11} style={styles.waitingName} />
            </View>
          ))}
        {entries.map((entry, index) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: a category may repeat an added brand
            key={index}
            role="button"
            aria-label={entry.name}
            onPress={() => categoryFeedBack(entry, () => setChosenCategory(entry))}
            style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
          >
            <View ref={entry.name === VOUCHER_DEALS ? pointable('voucher-deals') : undefined}>
              <MenuTile urlKey={entry.url_key} />
            </View>
            <PrimaryTextMedium numberOfLines={2} adjustsFontSizeToFit style={styles.name}>
              {entry.name}
            </PrimaryTextMedium>
          </Pressable>
        ))}
      </ScrollView>
      {chosenCategory && (
        <CategoryTreeModal
          category={chosenCategory}
          closeModal={() => setChosenCategory(undefined)}
        />
      )}
      {showsHint && <DealsHint onClosed={handleCloseVoucherDealsTutorial} />}
    </Section>
  );
}

const WIDTH = dimensions.width * 0.21;

const styles = StyleSheet.create({
  /** Aligns the first tile with the first letter of the heading. */
  row: { marginLeft: space.lg - (WIDTH - TILE) / 2 },
  entry: { width: WIDTH, alignItems: 'center', gap: space.sm },
  pressed: { opacity: 0.6 },
  waitingName: { marginBottom: 19 },
  name: {
    minHeight: 30,
    paddingHorizontal: 1,
    fontSize: nameSize(WIDTH - 2, 11),
    lineHeight: 15,
    textAlign: 'center',
  },
});
