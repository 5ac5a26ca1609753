import { useEffect, useRef } from 'react';
import IntroTutorial, { type IntroTutorialRef } from '@/components/coachMarks/IntroTutorial';
import InitStoreNewRetail from '@/components/inStore/session/InitStoreNewRetail';
import { location } from '@/components/rating/location';
import DigitalStampWidget from '@/components/voucher/DigitalStampWidget';
import AfterFirstScreen from '@/kit/loading/AfterFirstScreen';
import { followWaitingLink } from '@/navigation/links/DynamicLinks';
import { useAppDispatch } from '@/store/hooks';
import { areAllClosed, type UnclosedHints } from './hints';
import AppRatingSheet from './rating/AppRatingSheet';
import ReminderDialog from './reviews/ReminderDialog';
import { finishStartUp } from './startUp';
import { useHomeChecks } from './useHomeChecks';
import { useRatingPrompt } from './useRatingPrompt';

interface Props {
  isScrolled: boolean;
  hints: UnclosedHints;
  /** Called when a hint opens or closes. */
  onHint: (report: string) => void;
}

/** What the home tab has besides its sections: hints, dialogs and background tasks. */
export default function BesideSections({ isScrolled, hints, onHint }: Props) {
  const dispatch = useAppDispatch();
  const coachMarks = useRef<IntroTutorialRef>(null);
  const ratingSheet = useRatingPrompt();

  useHomeChecks();
  useEffect(() => {
    coachMarks.current?.checkFirstOpen();
    return finishStartUp(dispatch);
  }, [dispatch]);

  const hintsAreClosed = areAllClosed(hints);
  useEffect(() => {
    if (hintsAreClosed) followWaitingLink();
  }, [hintsAreClosed]);

  return (
    <>
      <AfterFirstScreen>
        <InitStoreNewRetail />
        <DigitalStampWidget isFloating isAside={isScrolled} />
        <ReminderDialog />
      </AfterFirstScreen>
      <IntroTutorial
        ref={coachMarks}
        tutorialName="home"
        handleCloseTutorial={onHint}
        tutorialVoucherDeals={hints.tutorialVoucherDeals}
      />
      <AppRatingSheet ref={ratingSheet} location={location.HOMEPAGE} />
    </>
  );
}
