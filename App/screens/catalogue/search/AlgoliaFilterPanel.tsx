import { useState } from 'react';
import DeliveryPlace from '@/components/catalogue/filter/DeliveryPlace';
import DeliverySupport from '@/components/catalogue/filter/DeliverySupport';
import FilterFrame from '@/components/catalogue/filter/FilterFrame';
import { groupNames, isInvalidPrice, toggled } from '@/components/catalogue/filter/filterChoice';
import PriceRangeFilter from '@/components/catalogue/filter/PriceRangeFilter';
import LabeledCheckBox from '@/components/LabeledCheckBox';
import { colors } from '@/theme';
import AlgoliaFilterGroup from './AlgoliaFilterGroup';
import FacetValues from './FacetValues';
import { noSelection, type SearchFilterSelection } from './filterQuery';
import { reportDelivery, reportSelection } from './reportSelection';
import { useFacets } from './useFacets';

interface Props {
  search: string;
  initial: SearchFilterSelection;
  onApply: (selection: SearchFilterSelection) => void;
  onClose: () => void;
}

const nameOf = (method: string) =>
  method.toLowerCase() === 'ownfleet delivery' ? 'Armada Toko' : method;

/** What the shopper ticks and types before "Terapkan". */
export default function AlgoliaFilterPanel({ search, initial, onApply, onClose }: Props) {
  const [selection, setSelection] = useState(initial);
  const { facets, isSettled } = useFacets(search);
  const change = (changes: Partial<SearchFilterSelection>) =>
    setSelection((now) => ({ ...now, ...changes }));

  const toggleDelivery = (method: string) => {
    const methods = toggled(selection.delivery_method, method);
    if (methods.includes(method)) reportDelivery(methods);
    change({ delivery_method: methods });
  };

  return (
    <FilterFrame
      onReset={() => setSelection(noSelection)}
      onClose={onClose}
      onApply={() => {
        if (isInvalidPrice(selection)) return;
        onApply(selection);
        reportSelection(selection);
      }}
    >
      <DeliveryPlace />
      <DeliverySupport>
        <FacetValues
          word="metode pengiriman"
          isEmpty={!facets.delivery_method.length}
          isSettled={isSettled}
        >
          {facets.delivery_method.map((method) => (
            <LabeledCheckBox
              key={method}
              text={nameOf(method)}
              color={colors.secondary}
              selected={selection.delivery_method.includes(method)}
              onPress={() => toggleDelivery(method)}
            />
          ))}
        </FacetValues>
      </DeliverySupport>
      <PriceRangeFilter
        minPrice={selection.minPrice}
        maxPrice={selection.maxPrice}
        onChange={change}
      />
      {groupNames.map((name) => (
        <AlgoliaFilterGroup
          key={name}
          name={name}
          items={facets[name]}
          isSettled={isSettled}
          selected={selection[name]}
          onChange={(chosen) => change({ [name]: chosen })}
        />
      ))}
    </FilterFrame>
  );
}
