import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, dimensions, ErrorText, PrimaryTextMedium, radii, space } from '@/theme';
import type { CartItem, FreeItem as FreeItemRecord } from '@/types/cart';
import IconButton from '../IconButton';
import Icon from '../icon/Icon';
import Loading from '../Loading';
import { isStoreOnly } from '../product/facts';
import Tick from '../Tick';
import type { ShownLine } from './cartChanges';
import FreeItem from './FreeItem';
import LineFacts from './LineFacts';
import LinePicture from './LinePicture';
import type { Removal } from './RemovalDialog';
import { Logo } from './storePictures';

interface Props {
  line: ShownLine;
  /** What the back end has to say about this line. */
  message?: string;
  /** Missing for a line that can't be bought. */
  onTick?: () => void;
  onOpen: (item: CartItem | FreeItemRecord) => void;
  onAsk: (removal: Removal) => void;
  /** The quantity. */
  children?: ReactNode;
}

const PICTURE = dimensions.width * 0.2;

const soldOut = require('@/assets/images/stock-habis.webp');
const notSold = require('@/assets/images/stock-inactive.webp');
const inPreparation = require('@/assets/images/image-on-progress.webp');

/** One line of the cart. */
export default function CartRow({ line, message, onTick, onOpen, onAsk, children }: Props) {
  const { name, is_checked, isLeaving } = line;
  const isOff = !onTick;
  const product = (
    <>
      <LinePicture
        line={line}
        size={PICTURE}
        placeholder={isOff ? inPreparation : undefined}
        logo={Logo.H}
        veil={isOff ? (line.max_qty === 0 ? soldOut : notSold) : undefined}
      />
      <LineFacts line={line} isOff={isOff} />
    </>
  );
  return (
    <View role="listitem" aria-label={name} style={[styles.row, isLeaving && styles.leavingRow]}>
      {!!message &&
        (isOff ? (
          <ErrorText role="alert" style={styles.offMessage}>
            {message}
          </ErrorText>
        ) : (
          <View role="alert" style={styles.message}>
            <Icon name="alert-circle-outline" size={18} color="white" />
            <PrimaryTextMedium style={styles.messageText}>{message}</PrimaryTextMedium>
          </View>
        ))}
      <View style={styles.line}>
        {onTick && (
          <Pressable
            role="checkbox"
            aria-checked={is_checked}
            aria-label={`Pilih ${name}`}
            hitSlop={{ top: 12, bottom: 12, left: 12 }}
            onPress={onTick}
            style={styles.box}
          >
            <Tick isOn={is_checked} />
          </Pressable>
        )}
        {isOff ? (
          <View style={styles.product}>{product}</View>
        ) : (
          <Pressable role="link" onPress={() => onOpen(line)} style={styles.product}>
            {product}
          </Pressable>
        )}
      </View>
      <View style={styles.controls}>
        {isLeaving ? (
          <Loading size="small" style={styles.leaving} />
        ) : (
          <>
            {!isStoreOnly(line) && (
              <IconButton
                icon="heart"
                label={`Pindahkan ${name} ke Wishlist`}
                size={20}
                onPress={() => onAsk('move')}
                style={styles.button}
              />
            )}
            <IconButton
              icon="trash"
              label={`Hapus ${name}`}
              size={20}
              onPress={() => onAsk('remove')}
              style={styles.button}
            />
          </>
        )}
        {children}
      </View>
      {line.free_items?.map((item) => (
        <FreeItem key={item.sku} item={item} onPress={() => onOpen(item)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: space.sm,
    padding: space.lg,
    borderBottomWidth: 1,
    borderColor: colors.lightGrey,
    backgroundColor: 'white',
  },
  message: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    padding: space.sm,
    borderRadius: radii.sm,
    backgroundColor: colors.red,
  },
  messageText: { flex: 1, color: 'white', fontSize: 13 },
  offMessage: { fontSize: 16, textAlign: 'center' },
  line: { flexDirection: 'row', gap: space.md },
  box: { alignSelf: 'flex-start', paddingVertical: space.xs },
  product: { flex: 1, flexDirection: 'row', gap: space.md },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.xs,
  },
  button: { width: 44, height: 44 },
  leavingRow: { opacity: 0.5, pointerEvents: 'none' },
  leaving: { width: 92, height: 44 },
});
