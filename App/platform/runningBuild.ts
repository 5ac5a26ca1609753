import { nativeBuildVersion } from 'expo-application';
import { updateId } from 'expo-updates';

/** Identifies the running code: it differs for each build and each update over the air. */
export const runningBuild = `${nativeBuildVersion} ${updateId}`;
