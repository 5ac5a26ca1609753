import type { Ref } from 'react';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import ZoomStage from './zoom/ZoomStage';

interface Props {
  ref: Ref<EasyModalRef>;
  /** Paths, as the back end sends them. */
  pictures: (string | undefined)[];
  /** The index of the picture to begin with. */
  start?: number;
  title?: string;
}

/** Pictures on the whole screen, to look at them up close. */
export default function PictureZoom({ ref, pictures, start = 0, title = 'Foto Produk' }: Props) {
  return (
    <EasyModal ref={ref} fullSize noRadius close withPadding title={title}>
      <ZoomStage pictures={pictures} start={start} />
    </EasyModal>
  );
}
