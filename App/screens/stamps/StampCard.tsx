import { useState } from 'react';
import {
  Image,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import SliderDots from '@/kit/slider/SliderDots';
import { colors, dimensions, PrimaryTextBold, radii, SecondaryTextBold, space } from '@/theme';
import type { StampBalance } from '@/types/membership';
import { type StampPlace, stampPages } from './stampPages';

const WIDTH = dimensions.width - 2 * space.lg - 2;

const pictures: Record<Exclude<StampPlace, 'empty'>, number> = {
  collected: require('@/assets/images/DomvelaStamps/Stamp.webp'),
  reward: require('@/assets/images/DomvelaStamps/StampExchange.webp'),
  rewardAhead: require('@/assets/images/DomvelaStamps/StampNotExchange.webp'),
};

const keyOf = (index: number) => `place ${index}`;

/** The member's stamps, as on a card of paper. */
export default function StampCard({ balance }: { balance: StampBalance }) {
  const [currentPage, setCurrentPage] = useState(0);
  const { pages, columns } = stampPages(balance);
  const updatePage = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setCurrentPage(Math.round(nativeEvent.contentOffset.x / WIDTH));
  const side = WIDTH / columns;
  return (
    <View style={styles.all}>
      <PrimaryTextBold role="heading" style={styles.title}>
        Anda memiliki{' '}
        <SecondaryTextBold style={styles.title}>{balance.currentStamp} Stamp</SecondaryTextBold>
      </PrimaryTextBold>
      <View style={styles.card}>
        <ScrollView
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={updatePage}
        >
          {pages.map((places, page) => (
            <View key={keyOf(page)} aria-hidden style={styles.page}>
              {places.map((place, index) => (
                <View key={keyOf(index)} style={[styles.place, { width: side, height: side }]}>
                  {place === 'empty' ? (
                    <View style={[styles.picture, styles.empty]} />
                  ) : (
                    <Image source={pictures[place]} style={styles.picture} />
                  )}
                </View>
              ))}
            </View>
          ))}
        </ScrollView>
        <SliderDots
          count={pages.length}
          current={currentPage}
          color={colors.domvelaBlue}
          otherColor="#CACACA"
          style={styles.dots}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  all: { gap: space.md },
  title: { fontSize: 16, textAlign: 'center' },
  card: { borderWidth: 1, borderColor: colors.lightGrey, borderRadius: radii.md },
  page: { width: WIDTH, flexDirection: 'row', flexWrap: 'wrap' },
  place: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: '66%', height: '66%' },
  empty: { borderRadius: dimensions.width, backgroundColor: '#CACACA' },
  dots: { padding: space.md },
});
