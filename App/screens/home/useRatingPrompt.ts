import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { AppRatingSheetRef } from '@/components/rating/AppRatingSheet';
import {
  isAllRequirementHomePageDone,
  setRatingForHomepage,
} from '@/components/rating/ratingRecord';

/** Asks a regular visitor now and then how the app is; the sheet takes the reference. */
export function useRatingPrompt() {
  const sheet = useRef<AppRatingSheetRef>(null);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return;
    setRatingForHomepage('HomePage');
    const offer = async () => {
      const isDue = await isAllRequirementHomePageDone().catch(() => false);
      if (isDue) sheet.current?.ShouldShowRatingApp();
    };
    offer();
  }, [isFocused]);

  return sheet;
}
