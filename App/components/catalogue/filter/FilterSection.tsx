import { useState } from 'react';
import type { FilterValue } from '@/types/catalogue';
import FilterBrandList from './FilterBrandList';
import FilterColorList from './FilterColorList';
import FilterGroupCard from './FilterGroupCard';
import { type FilterChoice, type GroupName, toggled } from './filterChoice';

interface Props {
  name: GroupName;
  filterData?: FilterValue[];
  /** The ids that the filter holds for this group. */
  initialSelected?: string[];
  /** Changes the filter's choice. */
  setNewData: (change: (choice: FilterChoice) => FilterChoice) => void;
}

const none: string[] = [];

/**
 * One group of the filter. Ticks reach the filter with "Simpan"; removing a chip does so at once.
 */
export default function FilterSection({
  name,
  filterData = [],
  initialSelected = none,
  setNewData,
}: Props) {
  const [given, setGiven] = useState(initialSelected);
  const [ticked, setTicked] = useState(initialSelected);
  if (given !== initialSelected) {
    setGiven(initialSelected);
    setTicked(initialSelected);
  }

  const handOver = (ids: string[]) => setNewData((choice) => ({ ...choice, [name]: ids }));
  const rows = filterData.map(({ value_id, value = '', extra_information }) => ({
    id: value_id,
    name: value,
    code: extra_information,
    isChecked: ticked.includes(value_id),
  }));
  const List = name === 'colors' ? FilterColorList : FilterBrandList;

  return (
    <FilterGroupCard
      name={name}
      chips={rows.filter(({ isChecked }) => isChecked)}
      onRemove={(id) => handOver(toggled(ticked, id))}
      onReset={() => setTicked([])}
      onSave={() => handOver(ticked)}
    >
      <List rows={rows} onToggle={(id) => setTicked(toggled(ticked, id))} />
    </FilterGroupCard>
  );
}
