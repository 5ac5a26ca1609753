import { useRef } from 'react';
import {
  isAllRequirementHomePageDone,
  setRatingForHomepage,
} from '@/components/rating/ratingRecord';
import { useEachVisit } from '@/kit/page/useEachVisit';
import type { AppRatingSheetRef } from './rating/AppRatingSheet';

/** Asks a regular visitor now and then how the app is; the sheet takes the reference. */
export function useRatingPrompt() {
  const sheet = useRef<AppRatingSheetRef>(null);

  useEachVisit(() => {
    setRatingForHomepage('HomePage');
    const offer = async () => {
      const isDue = await isAllRequirementHomePageDone().catch(() => false);
      if (isDue) sheet.current?.ShouldShowRatingApp();
    };
    offer();
  });

  return sheet;
}
