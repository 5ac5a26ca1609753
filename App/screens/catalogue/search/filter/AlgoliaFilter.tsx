import { useRef } from 'react';
import FilterPill from '@/components/catalogue/filter/FilterPill';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import AlgoliaFilterPanel from './AlgoliaFilterPanel';
import { isFiltered, type SearchFilterSelection } from './filterQuery';

interface Props {
  /** The keyword. */
  search: string;
  /** The filters that the shopper has applied. */
  algolia: SearchFilterSelection;
  setAlgolia: (selection: SearchFilterSelection) => void;
}

/** Narrows the search service's list. */
export default function AlgoliaFilter({ search, algolia, setAlgolia }: Props) {
  const sheet = useRef<EasyModalRef>(null);
  const close = () => sheet.current?.setModal(false);
  return (
    <>
      <FilterPill isFiltered={isFiltered(algolia)} onPress={() => sheet.current?.setModal(true)} />
      <EasyModal ref={sheet} title="Filter" fullSize noRadius>
        <AlgoliaFilterPanel
          search={search}
          initial={algolia}
          onClose={close}
          onApply={(selection) => {
            setAlgolia(selection);
            close();
          }}
        />
      </EasyModal>
    </>
  );
}
