import { StyleSheet } from 'react-native';
import { dimensions, fonts } from '@/theme';

const { width } = dimensions;

/** How the editors' blocks lay out their tiles and rows. */
export const cmsLayoutStyles = StyleSheet.create({
  flexRowWrap: { flexDirection: 'row', flexWrap: 'wrap' },
  /** A tile: half the screen. */
  layoutCmsBlockContainer: { width: '50%' },
  layoutImageFirst: {
    width: width * 0.45,
    height: (width * 0.45 * 270) / 480,
    alignSelf: 'center',
    marginBottom: 10,
    borderRadius: 5,
  },
  cmsItemTitle: {
    marginHorizontal: 20,
    marginBottom: 10,
    fontFamily: fonts.bold,
    fontSize: 12,
    textAlign: 'center',
  },
  cmsContainer: { margin: 10 },
  layoutCmsBlockContainer_column: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: width * 0.14,
    marginTop: 6,
    marginHorizontal: 4,
    paddingHorizontal: 6,
    borderRadius: 2,
    backgroundColor: 'white',
  },
  ViewImageText: { flexDirection: 'row', alignItems: 'center' },
});
