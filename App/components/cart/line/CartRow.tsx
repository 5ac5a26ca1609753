import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSame } from '@/basics/isSame';
import IconButton from '@/kit/controls/IconButton';
import Icon from '@/kit/icon/Icon';
import Loading from '@/kit/loading/Loading';
import PageLink from '@/kit/page/PageLink';
import { asGroup } from '@/platform/screenReader';
import { isBuyable } from '@/shop/cartLines';
import { colors, ErrorText, PrimaryTextMedium, radii, space } from '@/theme';
import type { ShownLine } from '../cartChanges';
import FreeItem from './FreeItem';
import LineFacts from './LineFacts';
import LinePicture from './LinePicture';
import LineQuantity from './LineQuantity';
import LineTick from './LineTick';
import { openProduct } from './openProduct';
import type { Removal } from './RemovalDialog';
import { Logo } from './storePictures';

interface Props {
  line: ShownLine;
  /** The back end's message about this line. */
  message?: string;
  onAsk: (line: ShownLine, removal: Removal) => void;
}

const soldOutVeil = { source: require('@/assets/images/stock-habis.webp'), label: 'Stok habis' };
const notSoldVeil = {
  source: require('@/assets/images/stock-inactive.webp'),
  label: 'Tidak dijual',
};
const progressPicture = require('@/assets/images/image-on-progress.webp');

/** One line of the cart. */
function CartRow({ line, message, onAsk }: Props) {
  const { name, isLeaving } = line;
  const isOff = !isBuyable(line);
  const buttons = isLeaving ? (
    <Loading size="small" style={styles.leaving} />
  ) : (
    <>
      <IconButton
        icon="heart"
        label={`Pindahkan ${name} ke Wishlist`}
        size={18}
        hitSlop={{ top: 6, bottom: 6, left: 12 }}
        onPress={() => onAsk(line, 'move')}
        style={styles.button}
      />
      <IconButton
        icon="trash"
        label={`Hapus ${name}`}
        size={18}
        hitSlop={{ top: 6, bottom: 6, right: 12 }}
        onPress={() => onAsk(line, 'remove')}
        style={styles.button}
      />
    </>
  );
  return (
    <View {...asGroup('listitem', name)} style={isLeaving && styles.leavingRow}>
      {!!message &&
        (isOff ? (
          <ErrorText role="alert" allowFontScaling={false} style={styles.offMessage}>
            {message}
          </ErrorText>
        ) : (
          <View style={styles.message}>
            <Icon name="alert-circle-outline" size={18} color="white" />
            <PrimaryTextMedium role="alert" allowFontScaling={false} style={styles.messageText}>
              {message}
            </PrimaryTextMedium>
          </View>
        ))}
      <View style={styles.row}>
        {!isOff && <LineTick line={line} />}
        <View style={styles.product}>
          {/* Lies behind the product: screen readers don't find buttons inside a link. */}
          {!isOff && (
            <PageLink
              aria-label={name}
              onPress={() => openProduct(line)}
              style={StyleSheet.absoluteFill}
            />
          )}
          <LinePicture
            line={line}
            side={170}
            placeholder={isOff ? progressPicture : undefined}
            logo={Logo.H}
            veil={isOff ? (line.max_qty === 0 ? soldOutVeil : notSoldVeil) : undefined}
          />
          <LineFacts line={line} isOff={isOff} buttons={buttons}>
            {!isOff && <LineQuantity line={line} />}
          </LineFacts>
        </View>
      </View>
      {Array.isArray(line.free_items) && (
        <View style={!isOff && styles.gifts}>
          {line.free_items.map((item) => (
            <FreeItem key={item.sku} item={item} onPress={() => openProduct(item)} />
          ))}
        </View>
      )}
    </View>
  );
}

/** A change of the cart rerenders only the lines that it concerns, even after a refetch. */
export default memo(CartRow, isSame);

const styles = StyleSheet.create({
  message: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    marginTop: space.md,
    marginHorizontal: space.lg,
    padding: space.sm,
    borderRadius: radii.sm,
    backgroundColor: colors.red,
  },
  messageText: { flex: 1, color: 'white', fontSize: 13 },
  offMessage: {
    paddingTop: space.md,
    paddingHorizontal: space.lg,
    fontSize: 16,
    textAlign: 'center',
  },
  row: {
    flexDirection: 'row',
    gap: space.sm,
    padding: space.lg,
    borderBottomWidth: 1,
    borderColor: colors.lightGrey,
  },
  product: { flex: 1, flexDirection: 'row', gap: space.sm },
  button: { width: 36, height: 36, marginVertical: -8 },
  /** Free products are aligned with the line's picture. */
  gifts: { paddingLeft: 32 },
  leavingRow: { opacity: 0.5, pointerEvents: 'none' },
  leaving: { width: 72, height: 20 },
});
