import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import CodepushDev from '@/components/updates/CodepushDev';
import UpdateProgressModal from '@/components/updates/UpdateProgressModal';
import MenuRow from '@/kit/controls/MenuRow';
import type { IconName } from '@/kit/icon/paths';
import Page from '@/kit/page/Page';
import { showToast } from '@/kit/toast/toasts';
import type { ScreenProps } from '@/navigation/params';
import { copyText } from '@/platform/clipboard';
import { crashReports } from '@/platform/crashReports';
import { deviceDetails } from '@/platform/deviceDetails';
import { featureFlags, flagNames, useFlag } from '@/platform/featureFlags';
import { keptText } from '@/platform/keep';
import { PrimaryText, radii, SecondaryTextBold, shadow, space } from '@/theme';

/** The storage keys with which a phone remembers its first launch. */
const FIRST_LAUNCH_KEYS = ['installed', '@home', '@profile', 'voucher_deals_first_load'];

/** All flags but the maps key, which is a secret. */
const shownFlags = flagNames.filter((name) => name !== 'mapsKey');

async function copyDeviceId(id: string) {
  const isCopied = await copyText(id);
  showToast(isCopied ? 'ID perangkat disalin' : 'ID perangkat belum dapat disalin');
}

async function forgetFirstLaunch() {
  for (const key of FIRST_LAUNCH_KEYS) await keptText(key).forget();
  showToast('Tutup dan buka lagi aplikasinya');
}

function Flag({ name }: { name: (typeof flagNames)[number] }) {
  const value = useFlag(name);
  return (
    <View style={styles.flag}>
      <SecondaryTextBold style={styles.text}>{name}</SecondaryTextBold>
      <PrimaryText style={styles.text}>{String(value) || '–'}</PrimaryText>
    </View>
  );
}

/** What developers and testers need on a phone. */
export default function DeveloperMenu({ navigation }: ScreenProps<'DeveloperMenu'>) {
  const [updateRuns, setUpdateRuns] = useState(0);
  const [deviceId, setDeviceId] = useState('');
  useEffect(() => {
    deviceDetails.uniqueId().then(setDeviceId);
  }, []);

  const rows: { icon: IconName; title: string; text: string; onPress: () => void }[] = [
    {
      icon: 'download',
      title: 'Pembaruan wajib',
      text: 'Jalankan dengan layar kemajuannya',
      onPress: () => setUpdateRuns(updateRuns + 1),
    },
    {
      icon: 'refresh',
      title: 'Ulangi sambutan pertama',
      text: 'Layar pembuka dan petunjuk tampil lagi',
      onPress: forgetFirstLaunch,
    },
    {
      icon: 'copy',
      title: 'Salin ID perangkat',
      text: 'Untuk pemberitahuan dan penilaian uji coba',
      onPress: () => copyDeviceId(deviceId),
    },
    {
      icon: 'alert-circle-outline',
      title: 'Coba laporan kendala',
      text: 'Kirim laporan dan buka formulirnya',
      onPress: () => crashReports.crashed(new Error('Sent from the developer menu')),
    },
  ];

  return (
    <Page scroll header={<HeaderComponent back navigation={navigation} />} style={styles.page}>
      <CodepushDev />
      <View style={styles.card}>
        {rows.map(({ title, text, ...row }) => (
          <MenuRow key={title} {...row}>
            <SecondaryTextBold>{title}</SecondaryTextBold>
            <PrimaryText style={styles.text}>{text}</PrimaryText>
          </MenuRow>
        ))}
      </View>
      <View style={styles.card}>
        <MenuRow icon="sliders" onPress={featureFlags.load}>
          <SecondaryTextBold>Feature flag</SecondaryTextBold>
          <PrimaryText style={styles.text}>Muat ulang</PrimaryText>
        </MenuRow>
        {shownFlags.map((name) => (
          <Flag key={name} name={name} />
        ))}
      </View>
      {updateRuns > 0 && <UpdateProgressModal key={updateRuns} isCodepushMandatory />}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.lg, padding: space.lg, backgroundColor: '#F7F9FC' },
  card: { overflow: 'hidden', borderRadius: radii.md, backgroundColor: 'white', ...shadow },
  text: { fontSize: 12 },
  flag: { gap: space.xs, paddingHorizontal: space.lg, paddingBottom: space.md },
});
