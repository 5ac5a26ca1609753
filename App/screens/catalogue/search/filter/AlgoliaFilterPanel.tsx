import { useRef, useState } from 'react';
import DeliveryPlace from '@/components/catalogue/filter/DeliveryPlace';
import DeliverySupport from '@/components/catalogue/filter/DeliverySupport';
import FilterFrame from '@/components/catalogue/filter/FilterFrame';
import { groupNames } from '@/components/catalogue/filter/filterChoice';
import PriceRangeFilter, { type PriceHandle } from '@/components/catalogue/filter/PriceRangeFilter';
import AlgoliaFilterGroup from './AlgoliaFilterGroup';
import FacetValues from './FacetValues';
import {
  type FacetName,
  noSelection,
  type RefinementItem,
  type SearchFilterSelection,
  withToggled,
} from './filterQuery';
import { reportDelivery, reportSelection } from './reportSelection';
import { useFacets } from './useFacets';

interface Props {
  search: string;
  initial: SearchFilterSelection;
  onApply: (selection: SearchFilterSelection) => void;
  onClose: () => void;
}

/** The content of the filter. What is ticked and typed there applies with "Terapkan". */
export default function AlgoliaFilterPanel({ search, initial, onApply, onClose }: Props) {
  const [algolia, setAlgolia] = useState(initial);
  const price = useRef<PriceHandle>(null);
  const { facets, ...loadState } = useFacets(search);

  const toggle = (name: FacetName, item: RefinementItem) => {
    const next = withToggled(algolia, name, item);
    if (next[name].length > algolia[name].length) reportDelivery(next.delivery_method);
    setAlgolia((current) => withToggled(current, name, item));
  };

  return (
    <FilterFrame
      isPending={loadState.isLoading}
      onReset={() => {
        setAlgolia(noSelection);
        price.current?.reset();
      }}
      onClose={onClose}
      onApply={() => {
        if (!price.current || price.current.invalidPrice) return;
        const { minPrice, maxPrice, invalidPrice } = price.current;
        const selection = { ...algolia, price: { minPrice, maxPrice, invalidPrice } };
        onApply(selection);
        reportSelection(selection);
      }}
    >
      <DeliveryPlace />
      <DeliverySupport>
        <FacetValues
          {...loadState}
          name="delivery_method"
          items={facets.delivery_method}
          algolia={algolia}
          Pressed={toggle}
        />
      </DeliverySupport>
      <PriceRangeFilter ref={price} min={initial.price.minPrice} max={initial.price.maxPrice} />
      {groupNames.map((name) => (
        <AlgoliaFilterGroup
          key={name}
          name={name}
          algolia={algolia}
          setAlgolia={setAlgolia}
          Pressed={toggle}
        >
          {(ticks) => <FacetValues {...loadState} {...ticks} items={facets[name]} />}
        </AlgoliaFilterGroup>
      ))}
    </FilterFrame>
  );
}
