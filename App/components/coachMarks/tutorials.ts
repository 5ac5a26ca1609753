import { keptText } from '@/platform/keep';

export const tutorialNames = { PROFILE: 'profile', HOME: 'home' } as const;

export type TutorialName = (typeof tutorialNames)[keyof typeof tutorialNames];

const seen = (name: TutorialName) => keptText(`@${name}`);

/** What can't be read counts as seen: other things wait for the end of a tutorial. */
export const isTutorialDue = async (name: TutorialName) => (await seen(name).read()) === null;

export const keepTutorialSeen = (name: TutorialName) => seen(name).write('true');
