import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import PillTabs from '@/kit/controls/PillTabs';
import RetryFooter from '@/kit/list/RetryFooter';
import Loading from '@/kit/loading/Loading';
import Section from '@/kit/section/Section';
import SectionPlaceholder from '@/kit/section/SectionPlaceholder';
import { useSectionData } from '@/kit/section/useSectionData';
import LoopingSlider from '@/kit/slider/LoopingSlider';
import SliderDots from '@/kit/slider/SliderDots';
import { requests } from '@/shop/requests';
import { colors, dimensions, PrimaryText, space } from '@/theme';
import type { IdeasAnswer } from '@/types/inspiration';
import { isSameId } from '@/types/readers';
import IdeaPage from './IdeaPage';
import { type IdeasPlace, openIdea } from './ideaLinks';

export type InspirationIdeasProps = IdeasPlace;

const { width } = dimensions;

/** Ideas for rooms and hobbies, by theme. */
export default function InspirationIdeas(place: InspirationIdeasProps) {
  const [menuId, setMenuId] = useState<number | string>('');
  const { data, error, isLoading, fetching, ask } = useSectionData(requests.getIdeas, [menuId]);
  // The themes stay as the first answer named them.
  const [menu, setMenu] = useState<IdeasAnswer['menu']>([]);
  if (!menu.length && data?.menu.length) setMenu(data.menu);
  /** The height of the last ideas, reserved while the next ones load. */
  const [height, setHeight] = useState(0);

  if (isLoading) return <SectionPlaceholder />;
  if (!menu.length) return null;
  const { categories = [] } = data ?? {};

  const selectedIndex = Math.max(
    0,
    menu.findIndex(({ id }) => isSameId(id, menuId)),
  );
  const choose = (index: number) => {
    const id = menu[index]?.id ?? '';
    if (isSameId(id, menuId) && !error) return;
    setMenuId(id);
    ask(id);
  };
  return (
    <Section title="Ide dan Inspirasi">
      <PillTabs
        titles={menu.map(({ title }) => title)}
        selected={selectedIndex}
        onSelect={choose}
      />
      <View
        style={fetching && { minHeight: height }}
        onLayout={({ nativeEvent }) => categories.length && setHeight(nativeEvent.layout.height)}
      >
        {categories.length ? (
          <LoopingSlider
            key={categories.map(({ url_key }) => url_key).join()}
            count={categories.length}
            width={width}
            shownFor={7000}
            page={(index) => {
              const idea = categories[index];
              const theme = menu[selectedIndex]?.title ?? '';
              return (
                idea && (
                  <IdeaPage
                    idea={idea}
                    onOpen={(item, kind) => openIdea(item, kind, menu, theme, place)}
                  />
                )
              );
            }}
          >
            {(current) => (
              <SliderDots
                count={categories.length}
                current={current}
                color={colors.domvelaBlue}
                otherColor="#E2E4E7"
                style={styles.dots}
              />
            )}
          </LoopingSlider>
        ) : fetching ? (
          <Loading size="small" />
        ) : error ? (
          <RetryFooter onPress={() => ask(menuId)} />
        ) : (
          <PrimaryText style={styles.none}>Belum ada ide untuk tema ini.</PrimaryText>
        )}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  none: { paddingHorizontal: space.lg, fontSize: 14, lineHeight: 21 },
  /** The dots are shown between the picture and its text. */
  dots: { position: 'absolute', top: ((width - 2 * space.lg) * 400) / 570 + 12 },
});
