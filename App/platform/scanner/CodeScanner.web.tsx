import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { deviceEvents } from '../deviceEvents';
import type { CodeScannerProps } from './codeScannerProps';
import { useFreshCodes } from './useFreshCodes';
import { watchCodes } from './watchCodes';

/** TypeScript doesn't know the constraint `torch` yet. */
const withLight = (torch: boolean) => ({ advanced: [{ torch } as MediaTrackConstraintSet] });

export default function CodeScanner(props: CodeScannerProps) {
  const { isOn, paused, onScan, onCamera, torch = false, style } = props;
  const video = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent(useFreshCodes(props));
  const reportSample = useEffectEvent((text: string) => {
    if (isOn && !paused) onScan(text);
  });
  const tell = useEffectEvent((works: boolean) => onCamera?.(works));

  useEffect(() => deviceEvents.on('codeScanned', (text) => reportSample(text)), []);

  useEffect(() => {
    if (!isOn || !video.current) return;
    const end = new AbortController();
    watchCodes(video.current, { report, onCamera: tell, signal: end.signal });
    return () => end.abort();
  }, [isOn]);

  useEffect(() => {
    const camera = video.current?.srcObject;
    if (!(camera instanceof MediaStream)) return;
    for (const track of camera.getVideoTracks())
      track.applyConstraints(withLight(torch)).catch(() => {});
  }, [torch]);

  return (
    <View style={[styles.background, style]}>
      {isOn && <video ref={video} autoPlay playsInline muted style={picture} />}
    </View>
  );
}

const picture = { width: '100%', height: '100%', objectFit: 'cover' } as const;

const styles = StyleSheet.create({
  background: { overflow: 'hidden', backgroundColor: '#1A1A1A' },
});
