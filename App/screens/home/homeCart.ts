import { keptText } from '@/platform/keep';
import { getAppVersion } from '@/platform/version';
import type { CartItem } from '@/types/cart';

const cartVersion = keptText('app-version');

export const MEMBERSHIP_FEE = '70000220';

/** The fee is bought on a page of its own and never stays in the cart. */
export const checkMember = (items: Pick<CartItem, 'sku'>[] = []) =>
  items.some(({ sku }) => sku === MEMBERSHIP_FEE);

/** The app's version if another version loaded the cart last; else empty. */
export async function checkRefetchCart(): Promise<string> {
  const version = getAppVersion();
  return (await cartVersion.read()) === version ? '' : version;
}

export const keepCartVersion = (version: string) => cartVersion.write(version);
