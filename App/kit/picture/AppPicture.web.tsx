import type { AppPictureProps } from './appPictureProps';

/** A plain `img`, which is drawn faster: the first screen has a dozen of them. */
export default function AppPicture({ source, width, height, color }: AppPictureProps) {
  // The bundler gives browsers a record that turns into the picture's address.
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
  // Chrome knows the plain name since its version 120 only; before, the icon would be a full square.
  const WebkitMask = `url("${address}") center / contain no-repeat`;
  return <div style={{ width, height, backgroundColor: color, WebkitMask }} />;
}
