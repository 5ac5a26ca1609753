import { useState } from 'react';
import { toggleValue } from '@/basics/lists';
import type { FilterValue } from '@/types/catalogue';
import FilterBrandList from './FilterBrandList';
import FilterColorList from './FilterColorList';
import FilterGroupCard from './FilterGroupCard';
import type { FilterChoice, GroupName } from './filterChoice';

interface Props {
  name: GroupName;
  filterData?: FilterValue[];
  /** The ids chosen for this group, without unsaved ticks. */
  initialSelected?: string[];
  /** Changes the filter's choice. */
  setNewData: (change: (choice: FilterChoice) => FilterChoice) => void;
}

const noValues: string[] = [];

/**
 * One group of the filter. "Simpan" passes the ticks on to the filter; removing a chip does so at
 * once.
 */
export default function FilterSection({
  name,
  filterData = [],
  initialSelected = noValues,
  setNewData,
}: Props) {
  const [lastSelected, setLastSelected] = useState(initialSelected);
  const [tickedIds, setTickedIds] = useState(initialSelected);
  if (lastSelected !== initialSelected) {
    setLastSelected(initialSelected);
    setTickedIds(initialSelected);
  }

  const handOver = (ids: string[]) => setNewData((choice) => ({ ...choice, [name]: ids }));
  const rows = filterData.map(({ value_id, value = '', extra_information }) => ({
    id: value_id,
    name: value,
    code: extra_information,
    isChecked: tickedIds.includes(value_id),
  }));
  const List = name === 'colors' ? FilterColorList : FilterBrandList;

  return (
    <FilterGroupCard
      name={name}
      chips={rows.filter(({ isChecked }) => isChecked)}
      onRemove={(id) => handOver(toggleValue(tickedIds, id))}
      onReset={() => setTickedIds([])}
      onSave={() => handOver(tickedIds)}
    >
      <List rows={rows} onToggle={(id) => setTickedIds((ids) => toggleValue(ids, id))} />
    </FilterGroupCard>
  );
}
