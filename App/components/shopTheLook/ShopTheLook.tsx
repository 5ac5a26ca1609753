import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { productCardRules } from '@/components/productCard/productCardRules';
import { tapProduct } from '@/components/productCard/tapProduct';
import PillTabs from '@/kit/controls/PillTabs';
import Picture from '@/kit/picture/Picture';
import Section from '@/kit/section/Section';
import SectionPlaceholder from '@/kit/section/SectionPlaceholder';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ShopTheLookActions from '@/store/shopTheLook';
import { colors, dimensions, radii, shadow, space } from '@/theme';
import type { LookPoint } from '@/types/content';

interface Props {
  /** The page that shows the section, for analytics. */
  identifier: string;
}

const WIDTH = dimensions.width - 2 * space.lg;
const HEIGHT = WIDTH * 0.75;

/** Pictures of furnished rooms, with a point on each product that opens its page. */
export default function ShopTheLook({ identifier }: Props) {
  const dispatch = useAppDispatch();
  const { data, err } = useAppSelector(({ shopTheLook }) => shopTheLook);
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const [selectedIndex, setSelectedIndex] = useState(0);
  useEffect(() => {
    dispatch(ShopTheLookActions.stlRequest());
  }, [dispatch]);

  if (!data && !err) return <SectionPlaceholder />;
  const look = data?.[selectedIndex] ?? data?.[0];
  if (!data || !look) return null;
  const open = ({ product }: LookPoint) => {
    const itmData = { itm_source: `shop-the-look-${identifier}`, itm_campaign: look.title };
    tapProduct({ itemData: product, itmData }, productCardRules, customerId);
  };
  return (
    <Section title="Shop the Look">
      {data.length > 1 && (
        <PillTabs
          titles={data.map(({ title }) => title)}
          selected={data.indexOf(look)}
          onSelect={setSelectedIndex}
        />
      )}
      <View style={styles.room}>
        <Picture
          path={look.image}
          label={look.title}
          fit="cover"
          width={WIDTH}
          height={HEIGHT}
          style={styles.picture}
        />
        {look.points.map((point) => (
          <Pressable
            key={point.product.url_key}
            role="link"
            aria-label={point.product.name}
            hitSlop={8}
            onPress={() => open(point)}
            style={({ pressed }) => [
              styles.point,
              shadow,
              { left: `${point.x}%`, top: `${point.y}%` },
              pressed && styles.pressed,
            ]}
          >
            <View style={styles.dot} />
          </Pressable>
        ))}
      </View>
    </Section>
  );
}

const SIDE = 28;

const styles = StyleSheet.create({
  room: { width: WIDTH, height: HEIGHT, marginHorizontal: space.lg },
  picture: { borderRadius: radii.md },
  point: {
    position: 'absolute',
    width: SIDE,
    height: SIDE,
    marginLeft: -SIDE / 2,
    marginTop: -SIDE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIDE / 2,
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  pressed: { opacity: 0.7 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.domvelaBlue },
});
