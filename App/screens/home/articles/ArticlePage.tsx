import { useEffect, useEffectEvent } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import HeaderComponent from '@/components/header/HeaderComponent';
import BlocksLoading from '@/kit/loading/BlocksLoading';
import Answer from '@/kit/page/Answer';
import EmptyView from '@/kit/page/EmptyView';
import Page from '@/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';
import { dimensions, space } from '@/theme';
import ArticlePicture from './ArticlePicture';
import { useArticles } from './useArticles';

const picture = require('@/assets/images/not-found.webp');
const WIDTH = dimensions.width - 2 * space.lg;

/** All articles, as pictures below each other. */
export default function ArticlePage({ navigation }: ScreenProps<'ArticlePage'>) {
  const { bottom } = useSafeAreaInsets();
  const { articles, error, fetching, ask } = useArticles();
  const askFirst = useEffectEvent(() => {
    if (!articles && !fetching) ask();
  });
  useEffect(() => askFirst(), []);

  return (
    <Page header={<HeaderComponent back navigation={navigation} />}>
      <Answer
        data={articles}
        error={error}
        fetching={fetching}
        onRetry={ask}
        loading={<BlocksLoading height={WIDTH / 2} style={styles.loading} />}
        isEmpty={(all) => !all.length}
        empty={<EmptyView picture={picture} text="Belum ada artikel." />}
      >
        {(loadedArticles) => (
          <FlatList
            data={loadedArticles}
            keyExtractor={({ key }, index) => `${key} ${index}`}
            renderItem={({ item }) => <ArticlePicture article={item} width={WIDTH} />}
            contentContainerStyle={[styles.list, { paddingBottom: bottom + space.lg }]}
          />
        )}
      </Answer>
    </Page>
  );
}

const styles = StyleSheet.create({
  loading: { padding: space.lg },
  list: { gap: space.md, padding: space.lg },
});
