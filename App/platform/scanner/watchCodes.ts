import { pause } from '@/basics/clock';
import { createCodeReader } from './codeReader';

const PAUSE = 250;

interface Watch {
  report: (text: string, format: string) => void;
  onCamera: (works: boolean) => void;
  /** Turns the camera off when aborted. */
  signal: AbortSignal;
}

async function readCodes(video: HTMLVideoElement, { report, onCamera, signal }: Watch) {
  const camera = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment' },
  });
  try {
    video.srcObject = camera;
    const reader = await createCodeReader();
    if (!signal.aborted) onCamera(true);
    while (!signal.aborted) {
      // A video can't be read before its first picture.
      const codes = await reader.detect(video).catch(() => []);
      for (const { rawValue, format } of codes) if (!signal.aborted) report(rawValue, format);
      await pause(PAUSE);
    }
  } finally {
    for (const track of camera.getTracks()) track.stop();
  }
}

/** Waits until the shopper has changed the permission; false in browsers that don't tell. */
async function permissionChange(signal: AbortSignal) {
  const permission = await navigator.permissions?.query({ name: 'camera' }).catch(() => null);
  if (!permission) return false;
  await new Promise((resolve) => {
    permission.addEventListener('change', resolve, { signal, once: true });
  });
  return true;
}

/** Shows the camera's picture in a video of the page and reports the codes in it. */
export async function watchCodes(video: HTMLVideoElement, watch: Watch) {
  const { onCamera, signal } = watch;
  try {
    await readCodes(video, watch);
  } catch {
    if (signal.aborted) return;
    onCamera(false);
    if (await permissionChange(signal)) await watchCodes(video, watch);
  }
}
