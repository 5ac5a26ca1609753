import { StyleSheet } from 'react-native';

const pulse: object = {
  animationKeyframes: { '50%': { opacity: 0.4 } },
  animationDuration: '1.4s',
  animationIterationCount: 'infinite',
};
const styles = StyleSheet.create({ pulse });

/**
 * The browser moves it by itself. Drawn by React picture by picture, it kept Safari from ever drawing what
 * had come meanwhile.
 */
export const usePulse = (isStill = false) => !isStill && styles.pulse;
