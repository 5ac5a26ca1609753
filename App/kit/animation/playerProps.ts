import type { StyleProp, ViewStyle } from 'react-native';
import type { AnimationName } from './choose';

export interface PlayerProps {
  name: AnimationName;
  autoPlay: boolean;
  loop: boolean;
  style: StyleProp<ViewStyle>;
}
