/** How the back end marks what a shopper has scanned in a store. */
export const SCANNED = 10;

export const scanMark = (isScanned?: boolean | number): number => (isScanned ? SCANNED : 0);
