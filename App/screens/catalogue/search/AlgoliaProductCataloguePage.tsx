import type { ScreenProps } from '@/navigation/params';
import KeywordResults from './KeywordResults';

/** The products that the search service finds; another keyword starts with nothing chosen. */
export default function AlgoliaProductCataloguePage({
  navigation,
  route,
}: ScreenProps<'AlgoliaProductCataloguePage'>) {
  const { itemDetail, path = '', itmData } = route.params ?? {};
  const keyword = itemDetail?.search ?? path;
  return (
    <KeywordResults key={keyword} keyword={keyword} itmData={itmData} navigation={navigation} />
  );
}
