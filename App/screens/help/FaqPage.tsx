import { StyleSheet } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import HtmlView from '@/kit/html/HtmlView';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { space } from '@/theme';
import ChatButton from './ChatButton';

const tags = { p: { marginBottom: 10 }, ul: { marginBottom: 0 } };

export default function FaqPage({ navigation, route }: ScreenProps<'FaqPage'>) {
  const { snackbar, tell } = useMessages();
  const { content = '' } = route.params ?? {};
  return (
    <Page
      scroll
      snackbar={snackbar}
      header={<HeaderComponent back navigation={navigation} />}
      footer={<ChatButton location="FAQ Page" onMessage={tell} />}
      style={styles.page}
    >
      <HtmlView html={content} tagsStyles={tags} />
    </Page>
  );
}

const styles = StyleSheet.create({ page: { padding: space.lg } });
