import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import AppConfig from '@/config/AppConfig';
import { CONNECTION_FAILURE } from '@/http/outcome';
import Icon from '@/kit/icon/Icon';
import { useInFront } from '@/kit/page/useInFront';
import Picture from '@/kit/picture/Picture';
import { fillStyle, type PictureSize } from '@/kit/picture/pictureProps';
import { showToast } from '@/kit/toast/toasts';
import { openExternal } from '@/platform/openExternal';
import WebView from '@/platform/WebView';
import { colors, SecondaryTextMedium, shadow, space } from '@/theme';
import { playerUrl } from './videos';

interface Props {
  id: string;
  /** Shown until the video plays; best a picture that the page has already loaded. */
  poster?: PictureSize & { path?: string };
  label?: string;
  /** The video isn't visible, so it stops, as it does when another page covers it. */
  hidden?: boolean;
  onPlay?: () => void;
  /** Sets the size of the player. */
  style: StyleProp<ViewStyle>;
}

/** Loads the player after a tap. Until then, a swipe that begins on the poster moves the page. */
export default function VideoPlayer({
  id,
  poster,
  label = 'Putar video',
  hidden,
  onPlay,
  style,
}: Props) {
  const isSeen = useInFront() && !hidden;
  const [isPlaying, setIsPlaying] = useState(false);
  if (isPlaying && !isSeen) setIsPlaying(false);
  if (isPlaying)
    return (
      <View style={[styles.frame, style]}>
        <WebView
          url={playerUrl(id)}
          title="Video"
          playsMedia
          shouldLoad={(address) => {
            if (address.startsWith(AppConfig.videoPlayer)) return true;
            openExternal(address);
            return false;
          }}
          onFailure={() => {
            setIsPlaying(false);
            showToast(CONNECTION_FAILURE);
          }}
        />
      </View>
    );
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={() => {
        setIsPlaying(true);
        onPlay?.();
      }}
      style={[styles.frame, style]}
    >
      {poster?.path && <Picture {...poster} style={[fillStyle, styles.poster]} />}
      <View style={[styles.play, shadow]}>
        <Icon name="play" size={32} color={colors.secondary} />
      </View>
      <SecondaryTextMedium style={styles.label}>Putar video</SecondaryTextMedium>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'stretch',
    justifyContent: 'center',
    gap: space.sm,
    overflow: 'hidden',
    backgroundColor: colors.lightBlue,
  },
  poster: { opacity: 0.35 },
  play: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    paddingLeft: 4,
    borderRadius: 36,
    backgroundColor: 'white',
  },
  label: { textAlign: 'center' },
});
