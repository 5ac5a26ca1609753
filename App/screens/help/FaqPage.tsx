import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import HtmlView from '@/kit/html/HtmlView';
import Page from '@/kit/page/Page';
import type { SnackbarRef } from '@/kit/page/Snackbar';
import type { ScreenProps } from '@/navigation/params';
import { space } from '@/theme';
import ChatButton from './ChatButton';

const tags = { p: { marginBottom: 10 }, ul: { marginBottom: 0 } };

export default function FaqPage({ navigation, route }: ScreenProps<'FaqPage'>) {
  const messages = useRef<SnackbarRef>(null);
  const { title, content = '' } = route.params ?? {};
  return (
    <Page
      scroll
      snackbar={messages}
      header={<HeaderComponent back navigation={navigation} pageName={title} />}
      footer={
        <ChatButton location="FAQ Page" onMessage={(message) => messages.current?.call(message)} />
      }
      style={styles.page}
    >
      <HtmlView html={content} tagsStyles={tags} />
    </Page>
  );
}

const styles = StyleSheet.create({ page: { padding: space.lg } });
