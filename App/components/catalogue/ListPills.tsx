import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HeaderPills } from '@/components/styled';
import Icon from '@/kit/icon/Icon';
import { colors, SecondaryTextMedium, space } from '@/theme';

export type Columns = 2 | 4;

interface Props {
  columns: Columns;
  onColumns: (columns: Columns) => void;
  /** The pills that open the filter and the sort picker. */
  children: ReactNode;
}

/**
 * Below this width, the last pill shows only its icon, so that the sort order has room. With larger
 * text, the limit is higher.
 */
const ROOM_FOR_ALL = 350;

/** The pills above a product list: filter, sort order and number of columns. */
export default function ListPills({ columns, onColumns, children }: Props) {
  const { width, fontScale } = useWindowDimensions();
  const otherColumns = columns === 2 ? 4 : 2;
  return (
    <View style={styles.row}>
      {children}
      <HeaderPills
        role="button"
        aria-label={`Lihat ${otherColumns} kolom`}
        onPress={() => onColumns(otherColumns)}
        style={columns === 4 && styles.dense}
      >
        {width >= ROOM_FOR_ALL * fontScale && (
          <SecondaryTextMedium style={styles.text}>Lihat</SecondaryTextMedium>
        )}
        <Icon name={columns === 2 ? 'columns' : 'grid'} size={18} color={colors.secondary} />
      </HeaderPills>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: space.sm,
    paddingHorizontal: space.lg,
    paddingVertical: space.sm,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  dense: { backgroundColor: colors.blueBackground },
  text: { fontSize: 13 },
});
