import { StyleSheet, View } from 'react-native';
import Lottie from '../animation/Lottie';
import RetryFooter from './RetryFooter';

interface Props {
  fetching: boolean;
  hasFailed: boolean;
  onRetry: () => void;
}

/** The end of a list that loads page by page: shows the loading, or offers another try. */
export default function ListFoot({ fetching, hasFailed, onRetry }: Props) {
  if (hasFailed) return <RetryFooter onPress={onRetry} />;
  return <View style={styles.foot}>{fetching && <Lottie />}</View>;
}

const styles = StyleSheet.create({
  foot: { height: 96, alignItems: 'center', justifyContent: 'center' },
});
