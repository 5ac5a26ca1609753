export { categoryTree, pathTo, pathToLeaf } from './categories';
export { cartItemOf, listItemOf, quantityOf, stockOf, toListItem, toSearchHit } from './forms';
export { menu, sourceOfMenu } from './menu';
export { findProduct, findVariant, products, productsIn } from './products';
export { citiesOf, findKecamatan, kecamatanOf, provinces } from './regions';
export { stores } from './stores';
