import { StyleSheet } from 'react-native';
import { colors } from './colors';
import { fonts } from './fonts';

const small = { color: colors.primary, fontSize: fonts.sm };

export const primaryStyle = StyleSheet.create({
  smRegular: { ...small, fontFamily: fonts.regular },
  smMedium: { ...small, fontFamily: fonts.medium },
  smBold: { ...small, fontFamily: fonts.bold },
});
