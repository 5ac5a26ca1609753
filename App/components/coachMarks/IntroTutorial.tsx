import { type ComponentType, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import type { MarksProps } from './marksProps';
import { openStoredLinks } from './storedLinks';
import { isTutorialDue, keepTutorialSeen, type TutorialName } from './tutorials';

const load = {
  home: () => import('./HomeMarks'),
  profile: () => import('./ProfileMarks'),
};

export interface IntroTutorialRef {
  /** Shows the tutorial unless this phone has seen it to its end. */
  checkFirstOpen(): Promise<void>;
}

interface Props {
  ref?: Ref<IntroTutorialRef>;
  tutorialName: TutorialName;
  /** Called with "open_intro_tutorial" or "close_intro_tutorial". */
  handleCloseTutorial?: (report: string) => void;
  /** The shopper hasn't closed the hint below the voucher deals yet; stored links wait for that. */
  tutorialVoucherDeals?: boolean;
}

/** Coach marks that explain the screen below them once. */
export default function IntroTutorial({
  ref,
  tutorialName,
  handleCloseTutorial,
  tutorialVoucherDeals,
}: Props) {
  const [Marks, setMarks] = useState<ComponentType<MarksProps> | null>(null);
  const [isFinished, setIsFinished] = useState(false);

  useImperativeHandle(ref, () => ({
    async checkFirstOpen() {
      const isDue = await isTutorialDue(tutorialName);
      const marksModule = isDue ? await load[tutorialName]().catch(() => null) : null;
      handleCloseTutorial?.(marksModule ? 'open_intro_tutorial' : 'close_intro_tutorial');
      setIsFinished(false);
      setMarks(() => marksModule?.default ?? null);
    },
  }));

  const finish = () => {
    keepTutorialSeen(tutorialName);
    setIsFinished(true);
    handleCloseTutorial?.('close_intro_tutorial');
  };

  const mayOpenLinks = tutorialName === 'home' && isFinished && !tutorialVoucherDeals;
  useEffect(() => {
    if (mayOpenLinks) openStoredLinks();
  }, [mayOpenLinks]);

  return Marks && <Marks open={!isFinished} onFinish={finish} />;
}
