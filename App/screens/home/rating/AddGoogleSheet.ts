import { send } from '@/http/send';
import { requests } from '@/shop/requests';
import type { AppOpinion } from '@/types/feedback';

/** Saves an opinion in a spreadsheet; `onDone` runs even if that has failed. */
export const AddGoogleSheet = (opinion: AppOpinion, onDone: () => void) =>
  send(requests.addAppOpinion, opinion).then(onDone);
