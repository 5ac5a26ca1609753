import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/kit/controls/Button';
import Shimmer from '@/kit/loading/Shimmer';
import Answer from '@/kit/page/Answer';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { SecondaryTextBold, space } from '@/theme';
import type { StampExchangeProduct } from '@/types/membership';
import type { Id } from '@/types/readers';
import ExchangeModal from './ExchangeModal';
import StampAmounts from './StampAmounts';
import StampBanner from './StampBanner';
import StampProducts from './StampProducts';
import { stampPrice } from './stampPrice';
import { useStamps } from './useStamps';

const AMOUNT_FIRST = 'Pilih jumlah stamp yang ingin ditukar terlebih dahulu';

const factsOf = (product: StampExchangeProduct) => ({
  'Item Name': product.product_name,
  'Item ID': product.sku,
  'Item Price': product.price - product.discount,
  'Item Price Discount': `${stampPrice(product).discount}%`,
  'Discount Amount': product.discount,
  Discount: product.discount !== 0,
  'Selling Price': product.price,
  'Stamp Amount': product.stamps_to_exchange,
});

/** Exchanges stamps for a discount on a product, which is then put into the cart. */
export default function DigiStampExchange({ navigation }: ScreenProps<'DigiStampExchange'>) {
  const { snackbar, tell } = useMessages();
  const { program, balance } = useStamps();
  const stampBalance = balance.data?.currentStamp ?? 0;
  const [amount, setAmount] = useState<number | null>(null);
  const [productId, setProductId] = useState<Id>();
  const [isConfirming, setIsConfirming] = useState(false);
  const products = (program.data?.items ?? []).filter(
    ({ stamps_to_exchange }) => amount === null || amount === stamps_to_exchange,
  );
  // A product that costs another number of stamps is no longer chosen.
  const product = products.find((each) => each.product_digital_stamps_id === productId);

  const loadMissing = useEffectEvent(() => {
    for (const { data, fetching, onRetry } of [program, balance]) if (!data && !fetching) onRetry();
  });
  useEffect(() => loadMissing(), []);

  const chooseAmount = (chosenAmount: number) => {
    trackMixpanel(eventType.DS_STAMP_SELECT, { 'Stamp Amount': chosenAmount });
    setAmount(chosenAmount);
  };
  const chooseProduct = (chosenProduct: StampExchangeProduct) => {
    if (amount === null) return tell(AMOUNT_FIRST, 'error', 1500);
    trackMixpanel(eventType.DS_STAMP_PRODUCT, factsOf(chosenProduct));
    setProductId(chosenProduct.product_digital_stamps_id);
  };
  const askToConfirm = () => {
    setIsConfirming(true);
    trackMixpanel(eventType.DS_EXCHANGE_NOW);
  };
  const canExchange = product !== undefined && amount !== null && amount <= stampBalance;
  return (
    <Page
      scroll
      snackbar={snackbar}
      header={<HeaderComponent back navigation={navigation} />}
      footer={<Button fullWidth title="Lanjutkan" disabled={!canExchange} onPress={askToConfirm} />}
      style={styles.page}
    >
      <StampBanner />
      <Answer {...program}>
        {({ config_digital_stamps_id, stamps_can_be_exchange }) => (
          <>
            <SecondaryTextBold role="heading" style={styles.title}>
              1. Pilih Jumlah Stamp Yang Ingin Digunakan
            </SecondaryTextBold>
            <Answer {...balance} loading={<Shimmer height={44} />}>
              {({ currentStamp }) => (
                <StampAmounts
                  amounts={stamps_can_be_exchange}
                  balance={currentStamp}
                  chosen={amount}
                  onChoose={chooseAmount}
                />
              )}
            </Answer>
            <StampProducts
              title="2. Pilih Produk Yang Anda Inginkan"
              products={products}
              chosen={product}
              onChoose={chooseProduct}
            />
            <ExchangeModal
              open={isConfirming}
              onClose={() => setIsConfirming(false)}
              program={config_digital_stamps_id}
              amount={amount ?? 0}
              product={product}
            />
          </>
        )}
      </Answer>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.lg, paddingBottom: space.lg },
  title: { paddingHorizontal: space.lg, fontSize: 15 },
});
