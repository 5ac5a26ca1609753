import { StyleSheet } from 'react-native';
import type { ProductListItem } from '@/types/product';
import type { CardProps } from '../cardProps';
import ProductCard from '../ProductCard';
import ProductGridCell from './ProductGridCell';

interface Props extends Pick<CardProps, 'itmData' | 'wishlistRequest' | 'algoliaTrackHit'> {
  itemData: ProductListItem;
  columns: number;
}

/** A product in a grid: a card in two columns, its picture in four. */
export default function ProductCell({ columns, ...cell }: Props) {
  if (columns === 4) return <ProductGridCell {...cell} gridCount={columns} />;
  return <ProductCard {...cell} fromProductList style={styles.card} />;
}

const styles = StyleSheet.create({ card: { width: '100%' } });
