import { StyleSheet, View } from 'react-native';
import { type PanesProps, useSeen } from './panesProps';

export default function Panes<Key extends string>({ selected, children }: PanesProps<Key>) {
  return useSeen(selected).map((key) => (
    <View key={key} style={key === selected ? styles.shown : styles.hidden}>
      {children(key)}
    </View>
  ));
}

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } });
