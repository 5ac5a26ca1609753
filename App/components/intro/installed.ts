import { keptText } from '@/platform/keep';

/** Holds a text once the app has been introduced on this phone. */
const installed = keptText('installed');

export const isFirstLaunch = async () => (await installed.read()) === null;

export const keepLaunched = () => installed.write('i have installed the app!');
