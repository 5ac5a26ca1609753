import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useTillCode } from '@/components/account/useTillCode';
import { stayingOf } from '@/components/cart/cartChanges';
import EmptyCart from '@/components/cart/EmptyCart';
import LinePicture from '@/components/cart/line/LinePicture';
import { useCart } from '@/components/cart/useCart';
import Lottie from '@/kit/animation/Lottie';
import Button from '@/kit/controls/Button';
import Icon from '@/kit/icon/Icon';
import Loading from '@/kit/loading/Loading';
import QrCode from '@/kit/qr/QrCode';
import { lineKey, lineNameOf, tickedNewestFirst } from '@/shop/cartLines';
import { isCartPending } from '@/store/cart';
import {
  colors,
  dropBreaksIfScaled,
  ErrorText,
  PrimaryTextMedium,
  SecondaryTextMedium,
  space,
} from '@/theme';
import { Normalize } from '@/theme/Normalize';

/** The codes of the ticked lines, and the button that removes these lines from the cart. */
export default function QrCodes() {
  const { lines, cart, remove } = useCart();
  useTillCode();
  const [isResetting, setIsResetting] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);
  const tickedLines = tickedNewestFirst(stayingOf(lines));
  // The signal at a till may be weak: known codes stay while the cart is loaded again.
  const isPending = isCartPending(cart);

  const reset = () => {
    setIsResetting(true);
    setFailure(null);
    remove(tickedLines.map(lineNameOf), (text) => {
      setIsResetting(false);
      setFailure(text);
    });
  };

  return (
    <>
      {isResetting || (isPending && !tickedLines.length) ? (
        <View style={styles.loading}>
          <Lottie />
        </View>
      ) : (
        <FlatList
          data={tickedLines}
          keyExtractor={lineKey}
          contentContainerStyle={styles.content}
          ItemSeparatorComponent={Rule}
          ListHeaderComponent={
            tickedLines.length ? (
              <View style={styles.hint}>
                {/* The code of a product that was just added may still come. In the icon's place, the
                    sign for that moves no code that a till is scanning. */}
                {isPending ? (
                  <Loading size="small" color={colors.tertiary} style={styles.icon} />
                ) : (
                  <Icon name="information-outline" color={colors.tertiary} />
                )}
                <PrimaryTextMedium style={styles.text}>
                  {dropBreaksIfScaled('Tampilkan QR Code ini untuk\npembayaran di Kasir')}
                </PrimaryTextMedium>
              </View>
            ) : undefined
          }
          ListEmptyComponent={
            lines.length ? (
              <EmptyCart
                title="Belum ada produk yang dicentang"
                text="Centang produk di keranjang Anda untuk menampilkan kode QR-nya."
              />
            ) : (
              <EmptyCart text="Rasakan kemudahan berbelanja di Domvela!" />
            )
          }
          renderItem={({ item }) => (
            <View style={styles.line}>
              <View style={styles.product}>
                <LinePicture
                  line={item}
                  size={{ width: 64, height: 64 }}
                  placeholder={require('@/assets/images/image-on-progress.webp')}
                />
                <SecondaryTextMedium style={styles.text}>{item.name}</SecondaryTextMedium>
              </View>
              <QrCode value={item.sku} size={Normalize(200)} label={`Kode QR ${item.name}`} />
            </View>
          )}
        />
      )}
      <View style={styles.footer}>
        {!!failure && <ErrorText role="alert">{failure}</ErrorText>}
        <Button
          fullWidth
          title="Reset"
          disabled={isResetting || !tickedLines.length}
          onPress={reset}
        />
      </View>
    </>
  );
}

const Rule = () => <View style={styles.rule} />;

const styles = StyleSheet.create({
  loading: { flex: 1, justifyContent: 'center' },
  content: { flexGrow: 1 },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    margin: space.lg,
    padding: space.md,
    borderRadius: 12,
    backgroundColor: colors.notice,
  },
  icon: { width: 24, height: 24 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20 },
  line: { alignItems: 'center', gap: space.lg, padding: space.lg },
  product: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: space.md },
  rule: { height: 1, backgroundColor: colors.lightGrey },
  footer: { gap: space.sm, paddingHorizontal: space.lg, paddingTop: space.md },
});
