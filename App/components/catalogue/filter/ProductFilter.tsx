import { WithContext } from '@/components/kit/context/PageContext';
import EasyModal from '@/components/kit/modal/EasyModal';
import { useApiRequest } from '@/library/http/apiRequest';
import { pathOf } from '@/library/http/define';
import { requests } from '@/library/http/requests';
import type { NavigationFilter } from '@/types/catalogue';
import type { CatalogueListContext } from '../listContext';
import { firstHandler } from '../listQuery';
import { useClosingModal } from '../useClosingModal';
import FilterPanel from './FilterPanel';
import FilterPill from './FilterPill';
import { applyChoice, choiceOf, type FilterChoice, groupsOf, reportChoice } from './filterChoice';

/** Narrows the product list of its page. */
function ProductFilter({
  handler = firstHandler,
  setHandler,
  isFiltered,
  dataCategoryDetail: detail,
  urlKey = '',
  search = '',
  buParam = '',
  ...host
}: Partial<CatalogueListContext>) {
  const { get, data, fetching } = useApiRequest<NavigationFilter[]>();
  const modal = useClosingModal(host, fetching);
  const groups = groupsOf(data);

  const open = () => {
    modal.current?.setModal(true);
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
    setHandler?.(applyChoice(handler, choice));
    reportChoice(choice, groups);
  };

  return (
    <>
      <FilterPill isFiltered={isFiltered} onPress={open} />
      <EasyModal ref={modal} title="Filter" fullSize noRadius>
        <FilterPanel
          initial={choiceOf(handler)}
          groups={groups}
          isLoading={fetching}
          isApplying={!!host.fetchingProduct}
          onApply={apply}
          onClose={() => modal.current?.setModal(false)}
        />
      </EasyModal>
    </>
  );
}

export default WithContext(ProductFilter);
