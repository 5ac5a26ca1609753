import type { ScreenProps } from '@/navigation/params';
import KeywordResults from './KeywordResults';
import { CreateParent, type PageStore } from './PageStore';

/** The products that the search service finds. A new keyword resets the filter and the order. */
function AlgoliaProductCataloguePage({
  navigation,
  route,
  state,
  actions,
}: ScreenProps<'AlgoliaProductCataloguePage'> & PageStore) {
  const { itemDetail, path = '', itmParameter, itmData = itmParameter } = route.params ?? {};
  const keyword = itemDetail?.search ?? path;
  return (
    <KeywordResults
      key={keyword}
      keyword={keyword}
      itemDetail={itemDetail}
      itmData={itmData}
      navigation={navigation}
      category={state.categoryDetails.data?.name}
      resetProductsHandler={actions.productsHandler.reset}
    />
  );
}

export default CreateParent(AlgoliaProductCataloguePage);
