import { inQueue } from '@/http/queues';
import ReturnHandlerActions from '@/store/returnHandler';
import { serveChange } from './workers';

export const returnHandlerWatchers = [
  serveChange(ReturnHandlerActions.setImageForUpload, {
    // One after the other: together they would be late on a slow network.
    ask: (api, { data }) => inQueue(['return photos'], () => api.uploadReturnPhoto(data)),
    // The answer may not name the photo's place in the return.
    success: (photo, { data }) =>
      ReturnHandlerActions.setImageForUploadSuccess({ ...photo, id: data.id }),
    failure: ReturnHandlerActions.setImageForUploadFailure,
  }),
];
