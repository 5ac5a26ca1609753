import { storage } from '@/platform/storage';

/** Holds a text once the app has been introduced on this phone. */
const INSTALLED = 'installed';

export const isFirstLaunch = async () => !(await storage.getItem(INSTALLED));

export const keepLaunched = () => storage.setItem(INSTALLED, 'i have installed the app!');
