import { StyleSheet } from 'react-native';
import ShippingAddress from '@/components/address/ShippingAddress';
import Card from '@/kit/section/Card';
import FactRow from '@/kit/text/FactRow';
import { SecondaryTextBold } from '@/theme';
import type { ReturnInvoice } from '@/types/returns';
import { obstacleOf } from './eligibility';
import ItemRow from './ItemRow';
import { isTicked, quantityOf, type Selection, withToggledItem } from './selection';

interface Props {
  invoice: ReturnInvoice;
  selection: Selection;
  onChange: (change: (before: Selection) => Selection) => void;
}

/** One shipment of the order, with the items that can be sent back and those that can't. */
export default function InvoiceCard({ invoice, selection, onChange }: Props) {
  const { invoice_no, delivery_method, shipping_from_store, shipping_address, items } = invoice;
  const isCollected = delivery_method === 'pickup';
  return (
    <Card>
      <SecondaryTextBold style={styles.store}>
        {isCollected ? 'Diambil di' : 'Dari'} {shipping_from_store}
      </SecondaryTextBold>
      <FactRow label="No. Invoice" value={invoice_no} />
      {!isCollected && shipping_address && (
        <ShippingAddress asTyped label="Dikirim Ke" address={shipping_address} />
      )}
      {items.map((item) => {
        const id = item.sales_order_item_id;
        return (
          <ItemRow
            key={id}
            item={item}
            obstacle={obstacleOf(invoice, item)}
            isTicked={isTicked(selection, id)}
            onTick={() => onChange((before) => withToggledItem(before, id))}
            quantity={quantityOf(item, selection)}
            onQuantity={(qty) =>
              onChange((before) => ({
                ...before,
                quantities: { ...before.quantities, [id]: qty },
              }))
            }
          />
        );
      })}
    </Card>
  );
}

const styles = StyleSheet.create({
  store: { fontSize: 14, lineHeight: 20 },
});
