import { StyleSheet } from 'react-native';
import { dimensions, fonts } from '@/theme';

const { width } = dimensions;

/** Sizes of pictures; 0.45 is 45 % of the screen's width. */
const wideSize = (part: number) => ({ width: width * part, height: (width * part * 270) / 480 });
const squareSize = (part: number) => ({ width: width * part, height: width * part });

const tileTitle = {
  marginHorizontal: 20,
  fontFamily: fonts.bold,
  fontSize: 12,
  textAlign: 'center',
} as const;

/** How the editors' blocks lay out their banners, tiles and rows. */
export const cmsLayoutStyles = StyleSheet.create({
  mainView: { alignItems: 'center', justifyContent: 'center' },
  header: { margin: 5, fontFamily: fonts.bold, fontSize: 24, textAlign: 'center' },
  headerView: { width: '100%', marginTop: '3%', backgroundColor: '#ededed' },
  viewContent: { flexDirection: 'row', flexWrap: 'wrap' },
  button: { width: '75%', margin: '5%', borderWidth: 1, borderColor: '#2bb1ff', borderRadius: 5 },
  buttonText: {
    margin: 10,
    fontFamily: fonts.bold,
    fontSize: 20,
    textAlign: 'center',
    color: '#2bb1ff',
  },

  // A banner with its caption
  thumbnailStyle: { alignSelf: 'stretch', width, height: (width * 510) / 656 },
  thumbnailTitleStyle: {
    position: 'absolute',
    bottom: 20,
    left: '2.5%',
    right: '2.5%',
    fontFamily: fonts.bold,
    fontSize: 20,
    color: 'white',
    textShadowColor: 'rgba(0, 0, 0, 0.75)',
    textShadowOffset: { width: -1, height: 1 },
    textShadowRadius: 10,
  },

  // Tiles in two columns
  flexRowWrap: { flexDirection: 'row', flexWrap: 'wrap' },
  layoutCmsBlockContainer: { width: width * 0.5 },
  layoutImageFirst: { ...wideSize(0.45), alignSelf: 'center', marginBottom: 10, borderRadius: 5 },
  layoutImageSecond: { ...squareSize(0.32), alignSelf: 'center', marginBottom: 10 },
  cmsItemTitle: { ...tileTitle, marginBottom: 10 },

  // Tiles in the strips of the home tab
  layoutCmsBlockContainerHome: { width: width * 0.42 },
  layoutImageFirstHome: { ...wideSize(0.55), borderRadius: 5 },
  layoutImageSecondHome: { ...squareSize(0.35), alignSelf: 'center', marginBottom: 10 },
  cmsItemTitleHome: tileTitle,

  // Rows below each other
  cmsContainer: { margin: 10 },
  layoutCmsBlockContainer_column: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: width * 0.14,
    marginTop: 6,
    marginHorizontal: 4,
    paddingHorizontal: 6,
    borderColor: '#F9FAFC',
    borderRadius: 2,
    backgroundColor: 'white',
  },
  ViewImageText: { flexDirection: 'row', alignItems: 'center' },
  cmsItemTitle_column: { marginHorizontal: 20, fontFamily: fonts.bold, fontSize: 14 },
});
