import { addresses } from './addresses';
import { cart } from './cart';
import { category } from './category';
import { content } from './content';
import { feedback } from './feedback';
import { home } from './home';
import { lists } from './lists';
import { membership } from './membership';
import { misc } from './misc';
import { orders } from './orders';
import { otp } from './otp';
import { points } from './points';
import { products } from './products';
import { profile } from './profile';
import { receipts } from './receipts';
import { recommendations } from './recommendations';
import { reorder } from './reorder';
import { returns } from './returns';
import { reviews } from './reviews';
import { savedCards } from './savedCards';
import { signIn } from './signIn';
import { stamps } from './stamps';
import { store } from './store';
import { vouchers } from './vouchers';

/**
 * Every request of the app: `ApiClient`, `useRequest` and the sample back end all take their paths
 * from here.
 */
export const requests = {
  ...addresses,
  ...cart,
  ...category,
  ...content,
  ...feedback,
  ...home,
  ...lists,
  ...membership,
  ...misc,
  ...orders,
  ...otp,
  ...points,
  ...products,
  ...profile,
  ...receipts,
  ...recommendations,
  ...reorder,
  ...returns,
  ...reviews,
  ...savedCards,
  ...signIn,
  ...stamps,
  ...store,
  ...vouchers,
};
