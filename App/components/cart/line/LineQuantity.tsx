import { isDigital, isStamp } from '@/shop/cartLines';
import type { CartItem } from '@/types/cart';
import QuantityStepper from '../quantity/QuantityStepper';
import { useLineUpdate } from './useLineUpdate';

/** How many pieces of a line are bought. */
export default function LineQuantity({ line }: { line: CartItem }) {
  const update = useLineUpdate(line);
  const { name, sku, max_qty, is_checked, marketing } = line;
  return (
    <QuantityStepper
      fromCart
      itemName={name}
      sku={sku}
      quantity={Number(line.qty_ordered)}
      maxStock={max_qty}
      isChecked={is_checked}
      isDigitalProduct={isDigital(line)}
      isStamp={isStamp(line)}
      isFlashSale={marketing?.event?.[0]?.url_key === 'flash-sale'}
      changeQuantity={({ qty }) => {
        // A quantity above the stock goes down to the stock with one tap.
        update({ qty_ordered: Math.min(qty, max_qty ?? qty) });
      }}
    />
  );
}
