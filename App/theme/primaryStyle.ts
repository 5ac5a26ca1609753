import { StyleSheet } from 'react-native';
import { colors } from './colors';
import { fonts } from './fonts';

const smallText = { color: colors.primary, fontSize: fonts.sm };

export const primaryStyle = StyleSheet.create({
  smRegular: { ...smallText, fontFamily: fonts.regular },
  smMedium: { ...smallText, fontFamily: fonts.medium },
  smBold: { ...smallText, fontFamily: fonts.bold },
});
