import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import BottomSheetModal from '@/kit/modal/BottomSheetModal';
import { SecondaryTextBold, space } from '@/theme';

interface Props {
  title: string;
  open: boolean;
  onClose: () => void;
  action: string;
  onAction: () => void;
  children: ReactNode;
}

/** A message over the camera, with a button below that stays on the screen. */
export default function ScanSheet({ title, open, onClose, action, onAction, children }: Props) {
  return (
    <BottomSheetModal
      adaptableHeight
      label={title}
      modalVisible={open}
      onDismiss={onClose}
      footer={
        <View style={styles.foot}>
          <Button fullWidth title={action} onPress={onAction} />
        </View>
      }
    >
      <View style={styles.content}>
        <SecondaryTextBold role="heading" style={styles.title}>
          {title}
        </SecondaryTextBold>
        {children}
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: space.lg },
  title: { fontSize: 18 },
  foot: { paddingTop: space.sm, paddingHorizontal: space.lg, paddingBottom: space.lg },
});
