import { send } from '@/http/send';
import { requests } from '@/shop/requests';
import type { AppOpinion } from '@/types/feedback';

/** Keeps an opinion in the spreadsheet; `done` runs whatever became of it. */
export const AddGoogleSheet = (opinion: AppOpinion, done: () => void) =>
  send(requests.addAppOpinion, opinion).then(done);
