import { keptText } from '@/platform/keep';

/** Holds a text once the app has been introduced on this phone. */
const introRecord = keptText('installed');

export const isFirstLaunch = async () => (await introRecord.read()) === null;

export const keepLaunched = () => introRecord.write('i have installed the app!');
