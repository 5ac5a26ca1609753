import { type ReactNode, useState } from 'react';
import FilterGroupCard from '@/components/catalogue/filter/FilterGroupCard';
import type { GroupName } from '@/components/catalogue/filter/filterChoice';
import { type SearchFilterSelection, withToggled } from './filterQuery';
import { type RefinementProps, rowOf } from './RefinementItemList';

interface Props extends Pick<RefinementProps, 'algolia' | 'Pressed'> {
  name: GroupName;
  setAlgolia: (selection: SearchFilterSelection) => void;
  /** Renders the group's values; `ticks` has the selection that "Simpan" will apply. */
  children: (ticks: Pick<RefinementProps, 'name' | 'algolia' | 'Pressed'>) => ReactNode;
}

/** One group of the filter. Ticks apply with "Simpan". The chips show the applied values. */
export default function AlgoliaFilterGroup({
  name,
  algolia,
  setAlgolia,
  Pressed,
  children,
}: Props) {
  const [copy, setCopy] = useState(algolia);
  return (
    <FilterGroupCard
      name={name}
      chips={algolia[name].map((item) => rowOf(name, item))}
      onRemove={(label) => Pressed(name, { label })}
      onOpen={() => setCopy(algolia)}
      onReset={() => setCopy({ ...copy, [name]: [] })}
      onSave={() => setAlgolia({ ...algolia, [name]: copy[name] })}
    >
      {children({
        name,
        algolia: copy,
        Pressed: (group, item) => setCopy((current) => withToggled(current, group, item)),
      })}
    </FilterGroupCard>
  );
}
