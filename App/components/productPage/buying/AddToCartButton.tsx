import { WithContext } from '@/components/kit/context/PageContext';
import AddToCartButtonView from './AddToCartButtonView';
import type { AddToCartProps } from './addToCartProps';
import ProductAddToCartBar from './ProductAddToCartBar';
import { useAddToCart } from './useAddToCart';

/** Puts a product into the cart: the bar of a product page, or a button anywhere else. */
function AddToCartButton(props: AddToCartProps) {
  const page = props.fromReviewRating ? 'reviewrating' : props.page;
  const { add, isAdding, isCartBusy } = useAddToCart(props);
  if (!page) return <ProductAddToCartBar onClickBuyNow={add} />;
  return (
    <AddToCartButtonView
      page={page}
      activeVariant={props.activeVariant}
      buttonText={props.buttonText}
      isWishlist={props.isWishlist}
      goToPage={props.goToPage}
      loading={isAdding || props.isLoading}
      disabled={isCartBusy}
      onClickBuyNow={() => add()}
    />
  );
}

export default WithContext(AddToCartButton);
