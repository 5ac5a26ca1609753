import { Pressable, StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import Picture from '@/kit/picture/Picture';
import { dimensions, PrimaryText, PrimaryTextMedium, radii, space } from '@/theme';
import type { IdeaCategory, IdeaTile } from '@/types/inspiration';
import { nameSize } from '../content/nameSize';
import TileLink from '../content/TileLink';
import type { IdeaKind } from './ideaLinks';

interface Props {
  idea: IdeaCategory;
  onOpen: (item: IdeaCategory | IdeaTile, kind: IdeaKind) => void;
}

const WIDTH = dimensions.width - 2 * space.lg;
const PICTURE = { width: WIDTH, height: (WIDTH * 400) / 570 };

/** One idea: the picture of a room, its categories, and a button to all products. */
export default function IdeaPage({ idea, onOpen }: Props) {
  const { title, thumbnail, description, contents = [] } = idea;
  // All categories fit into one row, however many there are.
  const side = Math.min(dimensions.width / 4, WIDTH / contents.length - space.sm);
  return (
    <View style={styles.page}>
      <Pressable
        role="link"
        aria-label={title || 'Inspirasi'}
        onPress={() => onOpen(idea, 'image')}
      >
        <Picture path={thumbnail} fit="cover" {...PICTURE} style={styles.picture} />
      </Pressable>
      {description !== undefined && (
        <PrimaryText numberOfLines={2} style={styles.text}>
          {description || 'Maksimalkan hunian dan hobi Anda dengan inspirasi produk dari Mondavio'}
        </PrimaryText>
      )}
      <View style={styles.tiles}>
        {contents.map((tile) => (
          <TileLink
            key={`${tile.url_key} ${tile.title}`}
            tile={tile}
            onPress={() => onOpen(tile, 'category')}
            style={[styles.tile, { width: side }]}
          >
            <Picture
              path={tile.image}
              fit="cover"
              width={side}
              height={side}
              style={styles.thumb}
            />
            <PrimaryTextMedium
              numberOfLines={2}
              style={[styles.name, { fontSize: nameSize(side) }]}
            >
              {tile.title}
            </PrimaryTextMedium>
          </TileLink>
        ))}
      </View>
      <Button
        fullWidth
        kind="outlined"
        title="Lihat Semua Produk"
        label={`Lihat Semua Produk ${title ?? ''}`}
        onPress={() => onOpen(idea, 'button')}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: space.lg, paddingHorizontal: space.lg },
  picture: { borderRadius: radii.md },
  /** One line takes the height of two, so that all pages are equally high. */
  text: { minHeight: 40, marginTop: space.md, fontSize: 13, lineHeight: 20 },
  tiles: { flexGrow: 1, flexDirection: 'row', justifyContent: 'space-evenly' },
  tile: { gap: space.xs },
  thumb: { borderRadius: radii.sm },
  name: { lineHeight: 16, textAlign: 'center' },
  button: { minHeight: 40 },
});
