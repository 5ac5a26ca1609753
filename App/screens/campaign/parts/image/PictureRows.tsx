import { StyleSheet, View } from 'react-native';
import { dimensions } from '@/theme';
import type { CampaignPicture } from '@/types/campaign';
import PictureLink, { type OnPicture } from './PictureLink';
import { ratioOf } from './pictureSizes';

interface Props {
  rows: CampaignPicture[][];
  onPress: OnPicture;
}

const pointsOf = (margin = '') => Number.parseInt(margin, 10) || 0;

/** Pictures that share the width of their row. */
export default function PictureRows({ rows, onPress }: Props) {
  const { width } = dimensions;
  return (
    <>
      {rows.map((row, rowIndex) => {
        const margins = row.reduce(
          (sum, { marginLeft, marginRight }) => sum + pointsOf(marginLeft) + pointsOf(marginRight),
          0,
        );
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: rows never move
          <View key={rowIndex} style={styles.row}>
            {row.map((picture, index) => (
              <PictureLink
                // biome-ignore lint/suspicious/noArrayIndexKey: a picture may appear twice in a row
                key={index}
                picture={picture}
                width={(width - margins) / row.length}
                height={(width / row.length) * ratioOf(picture)}
                onPress={onPress}
                style={{
                  marginLeft: pointsOf(picture.marginLeft),
                  marginRight: pointsOf(picture.marginRight),
                }}
              />
            ))}
          </View>
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
