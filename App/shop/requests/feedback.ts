import { post } from '@/http/define';
import type { AppOpinion, AppRating } from '@/types/feedback';
import type { CrashFeedback } from '@/types/misc';
import { flag, nothing, record } from '@/types/readers';

export const feedback = {
  sendCrashUserFeedback: post(() => nothing)<[feedback: CrashFeedback]>('/', {
    service: 'crash',
    token: 'optional',
    isPlain: true,
  }),
  checkAppRating: post(() => record({ need_rating: flag }))<
    [device: { uid: string; phone?: string }]
  >('/moapp/domvela/rating/check', { service: 'payment' }),
  sendAppRating: post(() => nothing)<[rating: AppRating]>('/moapp/domvela/rating', {
    service: 'payment',
  }),
  addAppOpinion: post(() => nothing)<[opinion: AppOpinion]>('/', { service: 'opinions' }),
};
