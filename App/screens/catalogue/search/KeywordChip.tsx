import { Pressable, StyleSheet } from 'react-native';
import { searchHistoryStyles } from '@/components/productCard/row/searchHistoryStyles';
import { PrimaryText } from '@/theme';

interface Props {
  text: string;
  onPress: () => void;
}

/** A keyword or promotion to search for with one tap. */
export default function KeywordChip({ text, onPress }: Props) {
  return (
    <Pressable
      role="button"
      hitSlop={6}
      onPress={onPress}
      style={({ pressed }) => [searchHistoryStyles.popularSearchView, pressed && styles.pressed]}
    >
      <PrimaryText style={searchHistoryStyles.popularSearchText}>{text}</PrimaryText>
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
