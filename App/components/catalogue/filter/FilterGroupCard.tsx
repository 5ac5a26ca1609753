import { type ReactNode, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { UpperCase } from '@/basics/format';
import { CapsuleContainerSelectedPrimary } from '@/components/styled';
import Button from '@/kit/controls/Button';
import IconButton from '@/kit/controls/IconButton';
import Icon from '@/kit/icon/Icon';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import { colors, PrimaryTextMedium, SecondaryTextBold, space, TertiaryTextMedium } from '@/theme';
import { filterCard } from './filterCard';
import type { GroupName } from './filterChoice';

interface Props {
  name: GroupName;
  /** The ticked values, saved or not. */
  chips: { id: string; name: string }[];
  onRemove: (id: string) => void;
  onOpen?: () => void;
  onReset: () => void;
  onSave: () => void;
  /** All values with their ticks, on a page of their own. */
  children: ReactNode;
}

const titles: Record<GroupName, string> = { colors: 'Warna', brands: 'Brand', labels: 'Promo' };

/** One group of a filter: chips for the ticked values, and a page that lists all values. */
export default function FilterGroupCard({
  name,
  chips,
  onRemove,
  onOpen,
  onReset,
  onSave,
  children,
}: Props) {
  const sheet = useRef<EasyModalRef>(null);
  const title = titles[name];
  const close = () => sheet.current?.setModal(false);
  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        aria-label={`${title}, Lihat Semua`}
        onPress={() => {
          onOpen?.();
          sheet.current?.setModal(true);
        }}
        style={styles.head}
      >
        <SecondaryTextBold style={styles.title}>{title}</SecondaryTextBold>
        <TertiaryTextMedium style={styles.link}>Lihat Semua</TertiaryTextMedium>
      </Pressable>
      {chips.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
        >
          {/* The next chip moves to a removed one's place. */}
          <DoubleTapGuard step={chips.length} style={styles.chips}>
            {chips.map((chip) => (
              <CapsuleContainerSelectedPrimary
                key={chip.id}
                role="button"
                aria-label={`Hapus ${chip.name}`}
                onPress={() => onRemove(chip.id)}
                style={styles.chip}
              >
                <PrimaryTextMedium style={styles.chipText}>
                  {UpperCase(chip.name)}
                </PrimaryTextMedium>
                <Icon name="close" size={14} color={colors.secondary} />
              </CapsuleContainerSelectedPrimary>
            ))}
          </DoubleTapGuard>
        </ScrollView>
      )}
      <EasyModal ref={sheet} title={title} fullSize noRadius>
        <View style={styles.bar}>
          <IconButton
            icon="arrow-left"
            label="Kembali"
            color={colors.secondary}
            hitSlop={16}
            onPress={close}
          />
          <SecondaryTextBold role="heading" style={[styles.title, styles.middle]}>
            {title}
          </SecondaryTextBold>
          <Pressable role="button" hitSlop={16} onPress={onReset}>
            <TertiaryTextMedium style={styles.link}>Reset</TertiaryTextMedium>
          </Pressable>
        </View>
        <View style={styles.values}>{children}</View>
        <View style={styles.foot}>
          <Button
            fullWidth
            title="Simpan"
            onPress={() => {
              onSave();
              close();
            }}
          />
        </View>
      </EasyModal>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...filterCard, gap: space.sm },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
  },
  title: { fontSize: 16 },
  link: { fontSize: 13 },
  chips: { flexDirection: 'row', gap: space.sm },
  chip: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  chipText: { fontSize: 13, color: colors.secondary },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.lg,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  middle: { flex: 1 },
  values: { flex: 1 },
  foot: { padding: space.lg },
});
