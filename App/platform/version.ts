import AppConfig from '@/config/AppConfig';
import { deviceDetails } from './deviceDetails';

const ios = deviceDetails.system === 'ios';

export const getAppVersion = () => (ios ? AppConfig.versionIos : AppConfig.versionAndroid);

export const getCodepushVersion = () =>
  ios ? AppConfig.versionCodePushIos : AppConfig.versionCodePushAndroid;

/** The version line of the profile page, which the app rating sends as well. */
export default function getVersion(): string {
  if (AppConfig.developmentENV !== 'stg') return `Versi ${getAppVersion()} ${getCodepushVersion()}`;
  const version = ios ? AppConfig.versionStgIos : AppConfig.versionStgAndroid;
  return `Versi ${version} ${AppConfig.stgProject} ${AppConfig.stgApiURL}`;
}
