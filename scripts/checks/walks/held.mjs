/** What flows read from the data of the sample back end. */

export const RINA = 1001;
export const BUDI = 1002;

/** "name@example.test, 081200000001" for each account with this first name. */
export const accountsOf = ({ customers }, name) =>
  Object.values(customers)
    .filter(({ profile }) => profile.first_name === name)
    .map(({ profile }) => `${profile.email}, ${profile.phone}`);

export const emailOfRina = ({ customers }) => customers[RINA]?.profile.email;

const piecesIn = (lines, sku) =>
  lines
    .filter((line) => line.sku === sku)
    .reduce((sum, { qty_ordered }) => sum + Number(qty_ordered), 0);

export const piecesInCarts = ({ carts }, sku) =>
  piecesIn(
    Object.values(carts).flatMap(({ items }) => items),
    sku,
  );

/** How many pieces were paid, in all orders together. */
export function paidPieces({ paid, orders }, sku) {
  const shipments = Object.values(paid).flatMap((order) => orders[order].shipment);
  return piecesIn(
    shipments.flatMap(({ details }) => details),
    sku,
  );
}
