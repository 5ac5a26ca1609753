import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import AppConfig from '@/config/AppConfig';
import Icon from '@/kit/icon/Icon';
import type { IconName } from '@/kit/icon/paths';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import { Navigate } from '@/navigation/NavigationService';
import { openExternal } from '@/platform/openExternal';
import { colors, PrimaryTextMedium, space } from '@/theme';
import HeaderButton from './HeaderButton';

const { defaultMailto, defaultPhone } = AppConfig;

const ways: { icon: IconName; text: string; open: () => void }[] = [
  {
    icon: 'mail',
    text: `E-mail: ${defaultMailto}`,
    open: () => openExternal(`mailto:${defaultMailto}`),
  },
  {
    icon: 'phone',
    text: `Phone: ${defaultPhone}`,
    open: () => openExternal(`tel:${defaultPhone}`),
  },
  { icon: 'chat', text: 'Live Chat', open: () => Navigate('HelpCenterPage') },
];

/** Opens the sheet with the ways to reach customer service. */
export default function HelpButton({ color }: { color: string }) {
  const sheet = useRef<EasyModalRef>(null);
  return (
    <>
      <HeaderButton
        icon="headset"
        label="Hubungi Kami"
        color={color}
        onPress={() => sheet.current?.setModal(true)}
      />
      <EasyModal ref={sheet} size={40} close title="Hubungi Kami">
        <ScrollView>
          {ways.map(({ icon, text, open }) => (
            <Pressable
              key={icon}
              role="button"
              style={styles.way}
              onPress={() => sheet.current?.setModal(false, open)}
            >
              <Icon name={icon} color={colors.domvelaBlue} />
              <PrimaryTextMedium style={styles.text}>{text}</PrimaryTextMedium>
            </Pressable>
          ))}
        </ScrollView>
      </EasyModal>
    </>
  );
}

const styles = StyleSheet.create({
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: 56,
    paddingHorizontal: space.lg,
  },
  text: { flex: 1, fontSize: 14 },
});
