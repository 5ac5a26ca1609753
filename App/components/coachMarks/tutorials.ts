import { keptText } from '@/platform/keep';

export const tutorialNames = { PROFILE: 'profile', HOME: 'home' } as const;

export type TutorialName = (typeof tutorialNames)[keyof typeof tutorialNames];

const recordOf = (name: TutorialName) => keptText(`@${name}`);

/**
 * If the phone's storage can't be read, the tutorial counts as seen: links and dialogs wait for its
 * end.
 */
export const isTutorialDue = async (name: TutorialName) => (await recordOf(name).read()) === null;

export const keepTutorialSeen = (name: TutorialName) => recordOf(name).write('true');
