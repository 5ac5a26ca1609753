import { useRef } from 'react';
import {
  isAllRequirementHomePageDone,
  setRatingForHomepage,
} from '@/components/rating/ratingRecord';
import { useInFrontEffect } from '@/kit/page/useInFrontEffect';
import type { AppRatingSheetRef } from './rating/AppRatingSheet';

/** Now and then asks regular visitors to rate the app. Returns the ref for the rating sheet. */
export function useRatingPrompt() {
  const sheet = useRef<AppRatingSheetRef>(null);

  useInFrontEffect(() => {
    setRatingForHomepage('HomePage');
    const offer = async () => {
      const isDue = await isAllRequirementHomePageDone().catch(() => false);
      if (isDue) sheet.current?.ShouldShowRatingApp();
    };
    offer();
  });

  return sheet;
}
