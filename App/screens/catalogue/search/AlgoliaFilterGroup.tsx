import { useState } from 'react';
import FilterGroupCard from '@/components/catalogue/filter/FilterGroupCard';
import FilterValueList from '@/components/catalogue/filter/FilterValueList';
import { type GroupName, toggled } from '@/components/catalogue/filter/filterChoice';
import FacetValues from './FacetValues';

interface Props {
  name: GroupName;
  /** The values that the search service knows for the keyword. */
  items: string[];
  isSettled: boolean;
  selected: string[];
  onChange: (selected: string[]) => void;
}

const words: Record<GroupName, string> = { brands: 'brand', colors: 'warna', labels: 'promo' };

/** A colour is its code and its name: "#FFFFFF|PUTIH". */
function rowOf(name: GroupName, value: string) {
  const [code, colour = ''] = name === 'colors' ? value.split('|') : [undefined, value];
  return { id: value, name: colour.toLowerCase(), code };
}

/** One group of the filter. Ticks count with "Simpan"; the chips show what counts. */
export default function AlgoliaFilterGroup({ name, items, isSettled, selected, onChange }: Props) {
  const [ticked, setTicked] = useState(selected);
  return (
    <FilterGroupCard
      name={name}
      chips={selected.map((value) => rowOf(name, value))}
      onRemove={(value) => onChange(toggled(selected, value))}
      onOpen={() => setTicked(selected)}
      onReset={() => setTicked([])}
      onSave={() => onChange(ticked)}
    >
      <FacetValues word={words[name]} isEmpty={!items.length} isSettled={isSettled}>
        <FilterValueList
          rows={items.map((value) => ({
            ...rowOf(name, value),
            isChecked: ticked.includes(value),
          }))}
          withColours={name === 'colors'}
          searchLabel={name === 'colors' ? undefined : 'Cari'}
          onToggle={(value) => setTicked(toggled(ticked, value))}
        />
      </FacetValues>
    </FilterGroupCard>
  );
}
