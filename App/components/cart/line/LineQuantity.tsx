import { isDigital, isStamp, lineFor } from '@/shop/cartLines';
import type { CartItem } from '@/types/cart';
import QuantityStepper from '../quantity/QuantityStepper';
import { useCartChange } from '../useCartChange';
import { useLineUpdate } from './useLineUpdate';

/** How many pieces of a line are bought. */
export default function LineQuantity({ line }: { line: CartItem }) {
  const update = useLineUpdate(line);
  const { linesNow } = useCartChange();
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
        const qty_ordered = Math.min(qty, max_qty ?? qty);
        // A slow phone reports several digits before this line shows the first one's quantity.
        const newestLine = lineFor(linesNow(), line) ?? line;
        if (qty_ordered !== Number(newestLine.qty_ordered)) update({ qty_ordered });
      }}
    />
  );
}
