import { keptText } from '@/platform/keep';

/** Holds a text once the shopper has seen the introduction on this phone. */
const introRecord = keptText('installed');

export const isIntroDue = async () => (await introRecord.read()) === null;

export const keepIntroSeen = () => introRecord.write('i have installed the app!');
