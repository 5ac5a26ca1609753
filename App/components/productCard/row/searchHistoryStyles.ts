import { StyleSheet } from 'react-native';
import { colors, fonts, space } from '@/theme';

const text = { maxWidth: 340, fontFamily: fonts.medium, fontSize: 13, color: colors.secondary };

/** The blocks of the search page: earlier searches, popular searches, products seen last. */
export const searchHistoryStyles = StyleSheet.create({
  container: { flexGrow: 1, gap: space.md, padding: space.lg },
  headerText: { fontSize: 16 },
  popularSearchView: {
    maxWidth: '100%',
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderColor: colors.domvelaBlue,
    borderRadius: 18,
  },
  popularSearchText: text,
  prevSearchView: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: 18,
  },
  capsuleText: text,
  eraseHistoryStyle: { fontFamily: fonts.medium, fontSize: 13, color: colors.tertiary },
});
