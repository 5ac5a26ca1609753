import { UpperCase } from '@/basics/format';
import FilterBrandList from '@/components/catalogue/filter/FilterBrandList';
import FilterColorList from '@/components/catalogue/filter/FilterColorList';
import LabeledCheckBox from '@/kit/controls/LabeledCheckBox';
import { colors } from '@/theme';
import type { FacetName, RefinementItem, SearchFilterSelection } from './filterQuery';

export interface RefinementProps {
  items: RefinementItem[];
  name: FacetName;
  /** Says what is ticked. */
  algolia: SearchFilterSelection;
  Pressed: (name: FacetName, item: RefinementItem) => void;
}

/** What a value is called. A colour is its code and its name: "#FFFFFF|PUTIH". */
export function rowOf(name: FacetName, { label }: RefinementItem) {
  const [code, colour = ''] = name === 'colors' ? label.split('|') : [undefined, label];
  const isOwnFleet = label.toLowerCase() === 'ownfleet delivery';
  return { id: label, name: isOwnFleet ? 'Armada Toko' : UpperCase(colour), code };
}

/** The values that the search service knows of one group, with their ticks. */
export default function RefinementItemList({ items, name, algolia, Pressed }: RefinementProps) {
  const rows = items.map((item) => ({
    ...rowOf(name, item),
    isChecked: algolia[name].some(({ label }) => label === item.label),
  }));
  const toggle = (label: string) => Pressed(name, { label });
  if (name === 'delivery_method')
    return rows.map((row) => (
      <LabeledCheckBox
        key={row.id}
        text={row.name}
        color={colors.secondary}
        selected={row.isChecked}
        onPress={() => toggle(row.id)}
      />
    ));
  const List = name === 'colors' ? FilterColorList : FilterBrandList;
  return <List rows={rows} onToggle={toggle} />;
}
