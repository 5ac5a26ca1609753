/** The whole address of a picture, for content that names no path. */
export const pictureAt =
  (origin: string) =>
  (path: string): string =>
    `${origin}/image/upload${path}`;

export const bannerAt =
  (origin: string) =>
  (name: string, width: number, height: number): string =>
    pictureAt(origin)(`/v1/banner/${name}-${width}x${height}.webp`);
