import { nativeBuildVersion } from 'expo-application';
import { updateId } from 'expo-updates';

/** Another one with each build, and with each update over the air. */
export const runningBuild = `${nativeBuildVersion} ${updateId}`;
