import Loading from '@/kit/loading/Loading';
import { useAppSelector } from '@/store/hooks';
import ProductFacts from '../../ProductFacts';
import SheetField from '../../SheetField';
import { methodFor } from '../drafts';
import type { StepProps } from './stepProps';

/** The step for the return method of a product. */
export default function MethodStep({ product, draft, onChange }: StepProps) {
  const isLoading = useAppSelector((state) => state.returnRefund.fetchingReturnMethod);
  return (
    <>
      <ProductFacts item={product} price={product.price} />
      {isLoading ? (
        <Loading size="small" />
      ) : (
        <SheetField
          title="Pilih metode pengembalian"
          value={draft.method?.name}
          owner={product.name}
          choices={[methodFor(product)]}
          keyOf={({ value }) => value}
          nameOf={({ name }) => name}
          onChoose={(method) => onChange({ method })}
        />
      )}
    </>
  );
}
