import { keptText } from '@/platform/keep';

export const tutorialNames = { PROFILE: 'profile', HOME: 'home' } as const;

export type TutorialName = (typeof tutorialNames)[keyof typeof tutorialNames];

const recordOf = (name: TutorialName) => keptText(`@${name}`);

/** A tutorial whose record can't be read counts as seen: other things wait for its end. */
export const isTutorialDue = async (name: TutorialName) => (await recordOf(name).read()) === null;

export const keepTutorialSeen = (name: TutorialName) => recordOf(name).write('true');
