import { Pressable, StyleSheet, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import Icon from '@/kit/icon/Icon';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { colors, radii, SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';
import ChatButton from './ChatButton';
import { topics } from './topics';

/** Frequent questions and the way to customer service, as a tab and as a page of its own. */
export default function HelpCenterPage({
  navigation,
  route,
}: ScreenProps<'HelpCenterPage'> | ScreenProps<'Help Center'>) {
  const { snackbar, tell } = useMessages();
  const isTab = route.name === 'Help Center';
  return (
    <Page
      scroll
      snackbar={snackbar}
      aboveTabBar={isTab}
      header={<HeaderComponent back={!isTab} navigation={navigation} />}
      style={styles.page}
    >
      <SecondaryTextBold role="heading" style={styles.title}>
        FAQ
      </SecondaryTextBold>
      <View style={styles.list}>
        {topics.map((topic, index) => (
          <Pressable
            key={topic.title}
            role="button"
            onPress={() => navigation.navigate('FaqPage', topic)}
            style={({ pressed }) => [
              styles.row,
              index > 0 && styles.line,
              pressed && styles.pressed,
            ]}
          >
            <SecondaryTextMedium style={styles.text}>{topic.title}</SecondaryTextMedium>
            <Icon name="chevron-right" size={18} />
          </Pressable>
        ))}
      </View>
      <ChatButton location="Help Center Page" onMessage={tell} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.lg, padding: space.lg },
  title: { fontSize: 16, textAlign: 'center' },
  list: { borderWidth: 1, borderColor: colors.lightGrey, borderRadius: radii.md },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: 56,
    paddingHorizontal: space.lg,
    paddingVertical: space.sm,
  },
  line: { borderTopWidth: 1, borderTopColor: colors.lightGrey },
  pressed: { backgroundColor: colors.lightBlue },
  text: { flex: 1, fontSize: 15, lineHeight: 21 },
});
