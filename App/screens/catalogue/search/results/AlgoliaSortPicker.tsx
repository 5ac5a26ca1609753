import { useRef } from 'react';
import SortPicker from '@/components/catalogue/SortPicker';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import { type SortType, sortLabels } from '../searchQuery';

interface Props {
  sortType: SortType;
  setSortType: (sortType: SortType) => void;
}

/** The order of the search service's list. */
export default function AlgoliaSortPicker({ sortType, setSortType }: Props) {
  const sheet = useRef<EasyModalRef>(null);
  return (
    <SortPicker
      ref={sheet}
      orders={sortLabels}
      chosen={sortType}
      onChoose={(chosenType) => {
        setSortType(chosenType);
        sheet.current?.setModal(false);
      }}
    />
  );
}
