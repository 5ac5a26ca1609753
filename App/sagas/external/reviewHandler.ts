import { successWith } from '@/http/outcome';
import ReviewHandlerActions from '@/store/reviewHandler';
import { baseListen } from '../workers';

async function readAsBase64(uri: string): Promise<string> {
  const photo = await (await fetch(uri)).blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(photo);
  });
}

export const externalReviewHandlerWatchers = [
  baseListen(ReviewHandlerActions.createBase64ImageRequest, {
    ask: async (_api, { data }) => successWith(await readAsBase64(data.uri)),
    success: (image) => ReviewHandlerActions.reviewUploadImageRequest({ image }),
    failure: ReviewHandlerActions.reviewUploadImageFailure,
    defaultFailureText: 'Foto tidak dapat dibaca',
  }),
];
