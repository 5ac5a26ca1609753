import { ScrollView } from 'react-native';
import { useAnswer } from '@/http/useAnswer';
import HtmlView from '@/kit/html/HtmlView';
import Answer from '@/kit/page/Answer';
import EmptyView from '@/kit/page/EmptyView';
import { requests } from '@/shop/requests';
import { space } from '@/theme';

export const TERMS_TITLE = 'Syarat dan Ketentuan Program Domvela Stamps';

/** The terms of the stamp programme, loaded when they are opened. */
export default function ProgramTerms() {
  const terms = useAnswer(requests.getWordingContent, TERMS_TITLE);
  return (
    <Answer
      {...terms}
      isEmpty={({ mobile }) => !mobile?.body}
      empty={<EmptyView text="Syarat dan ketentuan belum tersedia" />}
    >
      {({ mobile }) => (
        <ScrollView contentContainerStyle={{ padding: space.lg }}>
          <HtmlView html={mobile?.body ?? ''} />
        </ScrollView>
      )}
    </Answer>
  );
}
