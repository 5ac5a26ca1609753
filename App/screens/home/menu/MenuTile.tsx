import { StyleSheet, View } from 'react-native';
import DecorativePicture from '@/kit/picture/DecorativePicture';
import { getImage } from './menuPictures';

export const TILE = 50;

/** The picture of a menu entry on its background. */
export default function MenuTile({ urlKey }: { urlKey: string }) {
  const { urlImage, background } = getImage(urlKey.slice(0, -'.html'.length));
  return (
    <View style={[styles.tile, { backgroundColor: background }]}>
      <DecorativePicture source={urlImage} width={42} height={42} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
});
