/** The shared parts that screens take by name from one place. */

export { default as CheckoutButton } from './cart/CheckoutButton';
export { default as ItemCart } from './cart/ItemCart';
export { default as ModalCartRecommendedProduct } from './cart/ModalCartRecommendedProduct';
export { default as ProductRecommendationCart } from './cart/ProductRecommendationCart';
export { default as StoreCart } from './cart/StoreCart';
export { default as WishlistCart } from './cart/WishlistCart';
export { default as Update } from './gate/Update';
export { default as HeaderComponent } from './header/HeaderComponent';
export { default as IndexHeader } from './home/IndexHeader';
export { default as IntroModalContent } from './home/IntroModalContent';
export { default as Loading } from './Loading';
export { default as Lottie } from './Lottie';
export { default as EasyModal } from './modal/EasyModal';
export { default as PopUpFeedBack } from './PopUpFeedBack';
export { default as ProductLastSeen } from './product/ProductLastSeen';
export { default as AddToCartButton } from './productDetail/AddToCartButton';
export { default as CountDownFlashSale } from './productDetail/CountDownFlashSale';
export { default as EditQuantity } from './productDetail/EditQuantity';
export { default as MultivarianPick } from './productDetail/MultivarianPick';
export { default as ProductDetailContent } from './productDetail/ProductDetailContent';
export { default as ProductRecommendation } from './productDetail/ProductRecommendation';
export { default as ShareAndWishlist } from './productDetail/ShareAndWishlist';
export { default as Snackbar } from './Snackbar';
