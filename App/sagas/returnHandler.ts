import { inRow } from '@/http/rows';
import ReturnHandlerActions from '@/store/returnHandler';
import { write } from './workers';

export const returnHandlerWatchers = [
  write(ReturnHandlerActions.setImageForUpload, {
    // One after the other: together they would be late on a slow network.
    ask: (api, { data }) => inRow(['return photos'], () => api.uploadReturnPhoto(data)),
    success: ReturnHandlerActions.setImageForUploadSuccess,
    failure: ReturnHandlerActions.setImageForUploadFailure,
  }),
];
