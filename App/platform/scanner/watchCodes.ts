import { createCodeReader } from './codeReader';

const PAUSE = 250;

const pause = () => new Promise((resolve) => setTimeout(resolve, PAUSE));

/**
 * Shows the camera's picture in a video of the page and reports the codes in it, until the signal
 * ends it. Throws when the shopper refuses the camera or there is none.
 */
export async function watchCodes(
  video: HTMLVideoElement,
  report: (text: string, format: string) => void,
  signal: AbortSignal,
) {
  const camera = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment' },
  });
  try {
    video.srcObject = camera;
    const reader = await createCodeReader();
    while (!signal.aborted) {
      // A video can't be read before its first picture.
      const codes = await reader.detect(video).catch(() => []);
      for (const { rawValue, format } of codes) if (!signal.aborted) report(rawValue, format);
      await pause();
    }
  } finally {
    for (const track of camera.getTracks()) track.stop();
  }
}
