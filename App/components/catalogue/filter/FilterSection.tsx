import { useState } from 'react';
import type { FilterValue } from '@/types/catalogue';
import FilterGroupCard from './FilterGroupCard';
import FilterValueList from './FilterValueList';
import { type GroupName, toggled } from './filterChoice';

interface Props {
  name: GroupName;
  filterData: FilterValue[];
  /** The ids that the filter holds for this group. */
  selected: string[];
  onChange: (selected: string[]) => void;
}

/** One group of the filter; its ticks reach the filter with "Simpan", a removed chip at once. */
export default function FilterSection({ name, filterData, selected, onChange }: Props) {
  const [given, setGiven] = useState(selected);
  const [ticked, setTicked] = useState(selected);
  if (given !== selected) {
    setGiven(selected);
    setTicked(selected);
  }

  const rows = filterData.map(({ value_id, value, extra_information }) => ({
    id: value_id,
    name: value,
    code: extra_information,
    isChecked: ticked.includes(value_id),
  }));

  return (
    <FilterGroupCard
      name={name}
      chips={rows.filter(({ isChecked }) => isChecked)}
      onRemove={(id) => onChange(toggled(ticked, id))}
      onReset={() => setTicked([])}
      onSave={() => onChange(ticked)}
    >
      <FilterValueList
        rows={rows}
        withColours={name === 'colors'}
        searchLabel={name === 'colors' ? undefined : 'Cari'}
        onToggle={(id) => setTicked(toggled(ticked, id))}
      />
    </FilterGroupCard>
  );
}
