import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Button from '@/kit/controls/Button';
import Icon from '@/kit/icon/Icon';
import FadingModal from '@/kit/modal/FadingModal';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import EmptyView from '@/kit/page/EmptyView';
import { colors, PrimaryText, PrimaryTextBold, radii, space } from '@/theme';
import CategoryTreeItem from './CategoryTreeItem';
import { leadsDown, openCurrent, openRow, type Path, parentPath, rowsOf } from './categoryTree';
import type { MenuEntry } from './menuEntries';

interface Props {
  category: MenuEntry;
  /** Runs once the dialog has faded out. */
  closeModal: () => void;
}

/** The categories below an entry of the menu. */
export default function CategoryTreeModal({ category, closeModal }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(true);
  const [path, setPath] = useState<Path>([category]);
  const [currentEntry] = path;
  const rows = rowsOf(path);

  const close = () => setIsOpen(false);
  const moveTo = (next: Path | null) => {
    if (next) setPath(next);
    else close();
  };

  const steps = path
    .map(({ name }) => name)
    .filter(Boolean)
    .reverse();
  return (
    <FadingModal
      label="Kategori"
      open={isOpen}
      onRequestClose={close}
      onClosed={closeModal}
      style={styles.background}
    >
      <DoubleTapGuard step={path.length}>
        <Pressable role="button" aria-label="Tutup" onPress={close} style={styles.outside} />
        <View style={[styles.panel, { paddingBottom: bottom + space.lg }]}>
          {rows.length ? (
            <>
              <PrimaryText style={styles.steps}>
                Kategori
                {steps.map((name, index) =>
                  index < steps.length - 1 ? (
                    ` / ${name}`
                  ) : (
                    <PrimaryTextBold key={name} style={styles.currentStep}>
                      {` / ${name}`}
                    </PrimaryTextBold>
                  ),
                )}
              </PrimaryText>
              <Pressable
                role="button"
                hitSlop={4}
                onPress={() => moveTo(parentPath(path))}
                style={({ pressed }) => [styles.back, pressed && styles.pressed]}
              >
                <Icon name="arrow-left" size={16} />
                <PrimaryTextBold style={styles.backText}> Kembali</PrimaryTextBold>
              </Pressable>
              {/* The key makes each level begin at its top. */}
              <ScrollView key={path.length}>
                {rows.map((row, index) => (
                  <CategoryTreeItem
                    // biome-ignore lint/suspicious/noArrayIndexKey: rows may repeat and never move
                    key={index}
                    name={row.name}
                    leadsDown={leadsDown(path, row)}
                    onPress={() => moveTo(openRow(path, row))}
                  />
                ))}
              </ScrollView>
              {!!currentEntry.name && (
                <Button
                  fullWidth
                  title={`Lihat Semua ${currentEntry.name}`}
                  onPress={() => {
                    close();
                    openCurrent(path);
                  }}
                  textStyle={{ fontSize: currentEntry.name.length > 20 ? 14 : 18 }}
                />
              )}
            </>
          ) : (
            <EmptyView text="Mohon maaf, kategori tidak ditemukan" />
          )}
        </View>
      </DoubleTapGuard>
    </FadingModal>
  );
}

const styles = StyleSheet.create({
  background: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  outside: { flex: 1 },
  panel: {
    flex: 3,
    gap: space.md,
    padding: space.lg,
    borderTopLeftRadius: radii.lg,
    borderTopRightRadius: radii.lg,
    backgroundColor: colors.blueBackground,
  },
  steps: { fontSize: 12 },
  currentStep: { fontSize: 12, opacity: 0.7 },
  back: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    paddingHorizontal: space.md,
    borderRadius: 18,
    backgroundColor: 'white',
  },
  pressed: { opacity: 0.6 },
  backText: { fontSize: 13 },
});
