import { useRef } from 'react';
import { useApiRequest } from '@/library/http/apiRequest';
import { pathOf } from '@/library/http/define';
import { requests } from '@/library/http/requests';
import type { NavigationFilter } from '@/types/catalogue';
import { WithContext } from '../../context/PageContext';
import EasyModal, { type EasyModalRef } from '../../modal/EasyModal';
import type { CatalogueListContext } from '../listContext';
import { firstHandler } from '../listQuery';
import { useAnswer } from '../useAnswer';
import FilterPanel from './FilterPanel';
import FilterPill from './FilterPill';
import { applyChoice, choiceOf, type FilterChoice, groupsOf, reportChoice } from './filterChoice';

/** Narrows the product list of its page. */
function ProductFilter({
  handler = firstHandler,
  setHandler,
  fetchingProduct = false,
  isFiltered,
  dataCategoryDetail: detail,
  urlKey = '',
  search = '',
  buParam = '',
}: Partial<CatalogueListContext>) {
  const page = useRef<EasyModalRef>(null);
  const { get, data, fetching } = useApiRequest<NavigationFilter[]>();
  const close = () => page.current?.setModal(false);
  const { isWaiting, wait } = useAnswer(fetchingProduct, close);
  const groups = groupsOf(data);

  const open = () => {
    page.current?.setModal(true);
    if (fetching || Object.values(groups).some((values) => values.length)) return;
    const path = pathOf(
      requests.getNavigationFilters,
      `${urlKey.replace('.html', '')}.html`,
      search,
      detail?.is_rule_based === '1',
      detail?.category_id ?? '',
      handler.storeCode,
    );
    get(buParam + path);
  };

  const apply = (choice: FilterChoice) => {
    wait();
    setHandler?.(applyChoice(handler, choice));
    reportChoice(choice, groups);
  };

  return (
    <>
      <FilterPill isFiltered={isFiltered} onPress={open} />
      <EasyModal ref={page} title="Filter" size={94}>
        <FilterPanel
          initial={choiceOf(handler)}
          groups={groups}
          isLoading={fetching}
          isApplying={isWaiting}
          onApply={apply}
          onClose={close}
        />
      </EasyModal>
    </>
  );
}

export default WithContext(ProductFilter);
