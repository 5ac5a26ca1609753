import AppConfig from '@/config/AppConfig';
import { deviceDetails } from '@/platform/deviceDetails';
import type { UpdateStatus } from '@/platform/deviceServices';
import { showAlert } from '@/platform/showAlert';
import { updates } from '@/platform/updates';

/** Whether the list of testers has this address, in exactly the same spelling. */
export const isTester = (email = '') => AppConfig.updateTesters.includes(email);

const deploymentKey =
  AppConfig.updateKeys[AppConfig.developmentENV === 'stg' ? 'staging' : 'production'][
    deviceDetails.system
  ];

const confirm = () =>
  new Promise<boolean>((resolve) => {
    showAlert('Pembaruan tersedia', 'Aplikasi dibuka ulang setelah pembaruan terpasang.', [
      { text: 'Nanti', onPress: () => resolve(false) },
      { text: 'Pasang', onPress: () => resolve(true) },
    ]);
  });

/** Installs the newest update of the testers' deployment, if the tester agrees. */
export const pullUpdate = (onStatus?: (status: UpdateStatus) => void) =>
  updates.sync({ deploymentKey, confirm, onStatus });
