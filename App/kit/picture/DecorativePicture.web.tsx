import type { DecorativePictureProps } from './decorativePictureProps';

/** A plain `img`, which is drawn faster: the first screen has a dozen of them. */
export default function DecorativePicture({
  source,
  width,
  height,
  color,
}: DecorativePictureProps) {
  // For browsers, the bundler makes this an object whose `toString` returns the picture's address.
  const address = String(source);
  if (!color)
    return (
      <img
        src={address}
        alt=""
        loading="lazy"
        draggable={false}
        style={{ width, height, objectFit: 'contain' }}
      />
    );
  // Chrome before 120 doesn't know `mask` without the prefix: the icon would be a full square.
  const WebkitMask = `url("${address}") center / contain no-repeat`;
  return <div style={{ width, height, backgroundColor: color, WebkitMask }} />;
}
