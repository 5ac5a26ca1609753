import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Section from '@/kit/section/Section';
import SectionPlaceholder from '@/kit/section/SectionPlaceholder';
import { usePagePull } from '@/kit/section/sectionEvents';
import { Navigate } from '@/navigation/NavigationService';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { dimensions, space } from '@/theme';
import ArticlePicture from './ArticlePicture';
import { useArticles } from './useArticles';

const SHOWN = 4;
const TITLE = "What's Hype Now";

function showAll() {
  Navigate('ArticlePage');
  trackMixpanel(eventType.LIHAT_SELENGKAPNYA, { 'Section Name': TITLE });
}

/** The first articles, and a link to all of them. */
export default function ArticleSlider() {
  const { articles, error, ask } = useArticles();
  const askFirst = useEffectEvent(ask);
  useEffect(() => {
    askFirst();
  }, []);
  usePagePull(() => {
    if (error) ask();
  });

  if (!articles && !error) return <SectionPlaceholder />;
  if (error || !articles?.length) return null;
  return (
    <Section title={TITLE} seeAll="More" onSeeAll={showAll}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {articles.slice(0, SHOWN).map((article) => (
          <ArticlePicture key={article.key} article={article} width={dimensions.width * 0.6} />
        ))}
      </ScrollView>
    </Section>
  );
}

const styles = StyleSheet.create({ row: { gap: space.md, paddingHorizontal: space.lg } });
