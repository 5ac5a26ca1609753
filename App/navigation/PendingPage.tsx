import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/components/kit/page/Page';
import Pending from './Pending';
import type { ScreenProps, StackParams } from './params';

/** Stands in for a route whose screen is not built yet. */
export default function PendingPage({ route }: ScreenProps<keyof StackParams>) {
  return (
    <Page header={<HeaderComponent back pageName="Domvela" pageType={route.name} />}>
      <Pending />
    </Page>
  );
}
