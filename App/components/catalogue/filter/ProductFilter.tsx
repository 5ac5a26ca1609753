import { useMemo } from 'react';
import { joinAddress, roots } from '@/http/send';
import { useRequest } from '@/http/useRequest';
import EasyModal from '@/kit/modal/EasyModal';
import { requests } from '@/shop/requests';
import type { CatalogueListContext } from '../listContext';
import { defaultFilterAndSort } from '../listQuery';
import { useClosingModal } from '../useClosingModal';
import FilterPanel from './FilterPanel';
import FilterPill from './FilterPill';
import { applyChoice, choiceOf, type FilterChoice, groupsOf, reportChoice } from './filterChoice';

/** Narrows the product list of its page. */
export default function ProductFilter({
  handler = defaultFilterAndSort,
  setHandler,
  isFiltered,
  dataCategoryDetail: detail,
  urlKey = '',
  search = '',
  buParam = '',
  ...host
}: Partial<CatalogueListContext>) {
  const request = useMemo(
    () => ({ ...requests.getNavigationFilters, root: joinAddress(roots.api, buParam) }),
    [buParam],
  );
  const { ask, data, error, isRefused, fetching } = useRequest(request);
  const modal = useClosingModal(host, fetching);
  const groups = groupsOf(data);

  const load = () =>
    ask({
      category: `${urlKey.replace('.html', '')}.html`,
      keyword: search,
      isRuleBased: detail?.is_rule_based === '1',
      categoryId: detail?.category_id ?? '',
      storeCode: handler.storeCode,
    });
  const open = () => {
    modal.current?.setModal(true);
    if (!fetching && !Object.values(groups).some((values) => values.length)) load();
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
          onRetry={error && !isRefused && !data ? load : undefined}
          isApplying={!!host.fetchingProduct}
          onApply={apply}
          onClose={() => modal.current?.setModal(false)}
        />
      </EasyModal>
    </>
  );
}
