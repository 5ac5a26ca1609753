import { storage } from '@/platform/storage';

export const tutorialNames = { PROFILE: 'profile', HOME: 'home' } as const;

export type TutorialName = (typeof tutorialNames)[keyof typeof tutorialNames];

const keyOf = (name: TutorialName) => `@${name}`;

/** What can't be read counts as seen: other things wait for the end of a tutorial. */
export const isTutorialDue = (name: TutorialName) =>
  storage.getItem(keyOf(name)).then(
    (seen) => !seen,
    () => false,
  );

export const keepTutorialSeen = (name: TutorialName) => storage.setItem(keyOf(name), 'true');
