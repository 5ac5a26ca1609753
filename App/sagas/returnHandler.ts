import ReturnHandlerActions from '@/store/returnHandler';
import { baseListenInOrder, write } from './workers';

export const returnHandlerWatchers = [
  baseListenInOrder([
    write(ReturnHandlerActions.setImageForUpload, {
      ask: (api, { data }) => api.uploadReturnPhoto(data),
      success: ReturnHandlerActions.setImageForUploadSuccess,
      failure: ReturnHandlerActions.setImageForUploadFailure,
    }),
  ]),
];
