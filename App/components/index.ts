/**
 * The shared parts, for code added by a build to import by name from one place; the app's own
 * screens import each from its file. Those wrapped in `WithContext` also get props from the page
 * around them.
 */

import { WithContext } from '@/kit/context/PageContext';
import DailyDealsPart from './deals/DailyDeals';
import FlashSalePart from './deals/FlashSale';
import ExploreByProductRecommendationPart from './explore/ExploreByProductRecommendation';
import InspirationPart from './inspiration/Inspiration';
import ProductLastSeenPart from './productCard/row/ProductLastSeen';
import AddToCartButtonPart from './productPage/buying/AddToCartButton';
import ProductRecommendationPart from './productPage/recommendations/ProductRecommendation';

export const AddToCartButton = WithContext(AddToCartButtonPart);
export const DailyDeals = WithContext(DailyDealsPart);
export const ExploreByProductRecommendation = WithContext(ExploreByProductRecommendationPart);
export const FlashSale = WithContext(FlashSalePart);
export const Inspiration = WithContext(InspirationPart);
export const ProductLastSeen = WithContext(ProductLastSeenPart);
export const ProductRecommendation = WithContext(ProductRecommendationPart);

export { default as Lottie } from '@/kit/animation/Lottie';
export { default as Loading } from '@/kit/loading/Loading';
export { default as EasyModal } from '@/kit/modal/EasyModal';
export { default as Snackbar } from '@/kit/page/Snackbar';
export { default as CheckoutButton } from './cart/CheckoutButton';
export { default as ItemCart } from './cart/ItemCart';
export { default as StoreCart } from './cart/StoreCart';
export { default as ModalCartRecommendedProduct } from './cart/suggestions/ModalCartRecommendedProduct';
export { default as ProductRecommendationCart } from './cart/suggestions/ProductRecommendationCart';
export { default as WishlistCart } from './cart/suggestions/WishlistCart';
export { default as PopUpFeedBack } from './catalogue/PopUpFeedBack';
export { default as Events } from './deals/Events';
export { default as ExploreByCategory } from './explore/ExploreByCategory';
export { default as ExploreByCategoryRecommendation } from './explore/ExploreByCategoryRecommendation';
export { default as ExploreByTrending } from './explore/ExploreByTrending';
export { default as Update } from './gate/Update';
export { default as HeaderComponent } from './header/HeaderComponent';
export { default as HandleBack } from './home/HandleBack';
export { default as IndexCarousel } from './home/IndexCarousel';
export { default as IndexHeader } from './home/IndexHeader';
export { default as IntroModalContent } from './home/IntroModalContent';
export { default as BarcodeIos, default as QrIos } from './inStore/CameraScanner';
export { default as ScanGuide } from './inStore/ScanGuide';
export { default as StoreLocation } from './inStore/StoreLocation';
export { default as InitStoreNewRetail } from './inStore/session/InitStoreNewRetail';
export { default as RecomendationNewretail } from './inStore/session/RecomendationNewretail';
export { default as EditQuantity } from './productPage/buying/EditQuantity';
export { default as DeliveryOption } from './productPage/delivery/DeliveryOption';
export { default as PickupComponent } from './productPage/delivery/pickup/PickupComponent';
export { default as PickupModal } from './productPage/delivery/pickup/PickupModal';
export { default as ShippingLocation } from './productPage/delivery/ShippingLocation';
export { default as BankInstallment } from './productPage/facts/BankInstallment';
export { default as BreadCrumb } from './productPage/facts/BreadCrumb';
export { default as ContentSpec } from './productPage/facts/ContentSpec';
export { default as CustomerServicePDP } from './productPage/facts/CustomerServicePDP';
export { default as ProductDetailImage } from './productPage/gallery/ProductDetailImage';
export { default as CountDownFlashSale } from './productPage/offer/CountDownFlashSale';
export { default as ProductDetailContent } from './productPage/ProductDetailContent';
export { default as ShareAndWishlist } from './productPage/ShareAndWishlist';
export { default as MultivarianPick } from './productPage/variants/MultivarianPick';
export { default as ReviewRating } from './reviews/ReviewRating';
export { default as CodepushDev } from './updates/CodepushDev';
export { default as CodepushDevUpdate } from './updates/CodepushDevUpdate';
