/** The full address of a picture, for content in which the app expects more than its path. */
export const pictureAt =
  (origin: string) =>
  (path: string): string =>
    `${origin}/image/upload${path}`;

export const bannerAt =
  (origin: string) =>
  (name: string, width: number, height: number): string =>
    pictureAt(origin)(`/v1/banner/${name}-${width}x${height}.webp`);
