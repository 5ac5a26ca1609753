import { StyleSheet } from 'react-native';

const pulse: object = {
  animationKeyframes: { '50%': { opacity: 0.4 } },
  animationDuration: '1.4s',
  animationIterationCount: 'infinite',
};
const styles = StyleSheet.create({ pulse });

/**
 * The browser runs this animation by itself. Driven by React, frame by frame, it kept Safari from
 * drawing anything new.
 */
export const usePulse = (isStill = false) => !isStill && styles.pulse;
