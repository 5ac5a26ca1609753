import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Lottie from '@/components/Lottie';
import { PrimaryText, space } from '@/theme';

interface Props {
  /** What the group is called when it has no values. */
  word: string;
  isEmpty: boolean;
  /** Nobody waits for the values any longer. */
  isSettled: boolean;
  children: ReactNode;
}

/** The values of one group, or why there are none. */
export default function FacetValues({ word, isEmpty, isSettled, children }: Props) {
  if (!isEmpty) return children;
  if (!isSettled) return <Lottie />;
  return <PrimaryText style={styles.text}>Maaf, {word} tidak ditemukan.</PrimaryText>;
}

const styles = StyleSheet.create({
  text: { padding: space.lg, fontSize: 14, textAlign: 'center' },
});
