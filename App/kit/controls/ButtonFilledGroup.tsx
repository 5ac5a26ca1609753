import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { space } from '@/theme';
import Button from './Button';

interface Props {
  /** One button, made of the next five properties; else two buttons, one above the other. */
  oneButton?: boolean;
  text?: string;
  onPressBtn?: () => void;
  disabledBtn?: boolean;
  btnStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;

  topText?: string;
  onPressTopBtn?: () => void;
  disabledTopBtn?: boolean;
  topBtnStyle?: StyleProp<ViewStyle>;
  topTextStyle?: StyleProp<TextStyle>;

  botText?: string;
  onPressBotBtn?: () => void;
  disabledBotBtn?: boolean;
  botBtnStyle?: StyleProp<ViewStyle>;
  botTextStyle?: StyleProp<TextStyle>;
}

const nothing = () => {};

/** One filled button, or two that end a form. */
export default function ButtonFilledGroup(props: Props) {
  if (props.oneButton)
    return (
      <Button
        fullWidth
        title={props.text ?? ''}
        onPress={props.onPressBtn ?? nothing}
        disabled={props.disabledBtn}
        style={props.btnStyle}
        textStyle={props.textStyle}
      />
    );
  return (
    <View style={styles.pair}>
      <Button
        fullWidth
        title={props.topText ?? ''}
        onPress={props.onPressTopBtn ?? nothing}
        disabled={props.disabledTopBtn}
        style={props.topBtnStyle}
        textStyle={props.topTextStyle}
      />
      <Button
        fullWidth
        title={props.botText ?? ''}
        onPress={props.onPressBotBtn ?? nothing}
        disabled={props.disabledBotBtn}
        style={props.botBtnStyle}
        textStyle={props.botTextStyle}
      />
    </View>
  );
}

const styles = StyleSheet.create({ pair: { gap: space.sm, padding: space.lg } });
