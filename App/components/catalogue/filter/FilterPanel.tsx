import { useRef, useState } from 'react';
import { toggleValue } from '@/basics/lists';
import Lottie from '@/kit/animation/Lottie';
import LabeledCheckBox from '@/kit/controls/LabeledCheckBox';
import FailureLine from '@/kit/page/FailureLine';
import { useAppSelector } from '@/store/hooks';
import { colors } from '@/theme';
import DeliveryPlace from './DeliveryPlace';
import DeliverySupport from './DeliverySupport';
import FilterFrame from './FilterFrame';
import FilterSection from './FilterSection';
import {
  deliveryMethods,
  emptyChoice,
  type FilterChoice,
  type FilterGroups,
  groupNames,
} from './filterChoice';
import PriceRangeFilter, { type PriceHandle } from './PriceRangeFilter';

interface Props {
  initial: FilterChoice;
  groups: FilterGroups;
  isLoading: boolean;
  /** Loads the groups again after a failure. */
  onRetry?: () => void;
  /** The list is loading with the new filter. */
  isApplying: boolean;
  onApply: (choice: FilterChoice) => void;
  onClose: () => void;
}

/** The form of a filter. Only its button "Terapkan" changes the list. */
export default function FilterPanel({
  initial,
  groups,
  isLoading,
  onRetry,
  isApplying,
  onApply,
  onClose,
}: Props) {
  const [choice, setChoice] = useState(initial);
  const price = useRef<PriceHandle>(null);
  const expressServices = useAppSelector(({ misc }) => misc.expressDelivery);
  const change = (changes: Partial<FilterChoice>) =>
    setChoice((current) => ({ ...current, ...changes }));

  return (
    <FilterFrame
      // During a retry the panel stays visible, with what the shopper has typed.
      isLoading={isLoading && !onRetry}
      isApplying={isApplying}
      onReset={() => {
        setChoice(emptyChoice());
        price.current?.reset();
      }}
      onClose={onClose}
      onApply={() => {
        if (!price.current || price.current.invalidPrice) return;
        const { minPrice, maxPrice } = price.current;
        // A service that the district lacks has no checkbox, so it can't be unticked.
        const hasService = (service: 'same_day' | 'instant_delivery') =>
          !expressServices || expressServices[service] === '1';
        onApply({
          ...choice,
          sameDay: choice.sameDay && hasService('same_day'),
          instant: choice.instant && hasService('instant_delivery'),
          minPrice,
          maxPrice,
        });
      }}
    >
      <DeliveryPlace />
      <PriceRangeFilter ref={price} min={choice.minPrice} max={choice.maxPrice} />
      <DeliverySupport>
        {expressServices?.same_day === '1' && (
          <LabeledCheckBox
            text="Sameday Delivery"
            color={colors.secondary}
            selected={choice.sameDay}
            onPress={() => change({ sameDay: !choice.sameDay })}
          />
        )}
        {expressServices?.instant_delivery === '1' && (
          <LabeledCheckBox
            text="Instant Delivery"
            color={colors.secondary}
            selected={choice.instant}
            onPress={() => change({ instant: !choice.instant })}
          />
        )}
        {deliveryMethods.map(({ name, method }) => (
          <LabeledCheckBox
            key={method}
            text={name}
            color={colors.secondary}
            selected={choice.methods.includes(method)}
            onPress={() =>
              setChoice((current) => ({
                ...current,
                methods: toggleValue(current.methods, method),
              }))
            }
          />
        ))}
      </DeliverySupport>
      {onRetry &&
        (isLoading ? (
          <Lottie />
        ) : (
          <FailureLine text="Pilihan filter lainnya belum dapat dimuat" onRetry={onRetry} />
        ))}
      {groupNames.map(
        (name) =>
          groups[name].length > 0 && (
            <FilterSection
              key={name}
              name={name}
              filterData={groups[name]}
              initialSelected={choice[name]}
              setNewData={setChoice}
            />
          ),
      )}
    </FilterFrame>
  );
}
