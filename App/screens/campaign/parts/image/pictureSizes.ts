import { dimensions } from '@/theme';
import type { CampaignPicture } from '@/types/campaign';

/** How wide the canvas is that pictures are designed on. */
const CANVAS = 640;
const GAP = 6;

export const ratioOf = ({ width, height }: CampaignPicture) => (height || 320) / (width || CANVAS);

export const sizeIn = (picture: CampaignPicture, width: number) => ({
  width,
  height: width * ratioOf(picture),
});

/** Scales a picture from the editors' canvas to the width of the page. */
export const sizeOnPage = (picture: CampaignPicture, pageWidth = dimensions.width) =>
  sizeIn(picture, (pageWidth * (picture.width || CANVAS)) / CANVAS);

/** The sizes of a banner's pictures, each at most `placeWidth` wide; several stand side by side. */
export function bannerSizes(pictures: CampaignPicture[], placeWidth: number) {
  const [first] = pictures;
  if (first && pictures.length === 1) {
    const ownWidth = first.setSize?.width ?? 0;
    return ownWidth > 0 && ownWidth <= 400
      ? [{ ...sizeIn(first, (ownWidth * placeWidth) / 400), marginTop: 10 }]
      : [sizeIn(first, placeWidth)];
  }
  const cellWidth = Math.min(placeWidth, dimensions.width / pictures.length);
  return pictures.map((picture, index) => {
    const marginLeft = index ? GAP : 0;
    const marginRight = index < pictures.length - 1 ? GAP : 0;
    return { ...sizeIn(picture, cellWidth - marginLeft - marginRight), marginLeft, marginRight };
  });
}
