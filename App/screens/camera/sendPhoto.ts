import { photoIdOf } from '@/components/returns/photoSlots';
import type { StackParams } from '@/navigation/params';
import ReturnHandlerActions from '@/store/returnHandler';
import ReviewHandlerActions from '@/store/reviewHandler';

/** The action that uploads a photo: for a return when there is `data`, else for a review. */
export const sendPhoto = (image: string, data?: NonNullable<StackParams['CameraPage']>['data']) =>
  data
    ? ReturnHandlerActions.setImageForUpload({ id: photoIdOf(data), image })
    : ReviewHandlerActions.reviewUploadImageRequest({ image });
