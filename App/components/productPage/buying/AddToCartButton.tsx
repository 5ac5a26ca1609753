import type { AddToCartProps } from '@/components/cart/adding/addToCartProps';
import PlainAddToCartButton from '@/components/cart/adding/PlainAddToCartButton';
import ProductAddToCartBar from './ProductAddToCartBar';

/** Puts a product into the cart: the bar of a product page, or a button anywhere else. */
export default function AddToCartButton(props: AddToCartProps) {
  const isElsewhere = props.page || props.fromReviewRating;
  return isElsewhere ? <PlainAddToCartButton {...props} /> : <ProductAddToCartBar />;
}
