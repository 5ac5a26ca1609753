import { type Pictures, wide } from '../frames';
import { categories } from './categories';
import { customFurniture, interior, interiors } from './customFurniture';
import { mattresses } from './mattresses';
import { services } from './services';

const inFolder = (folder: string, pictures: Pictures) =>
  Object.fromEntries(
    Object.entries(pictures).map(([name, picture]) => [`${folder}/${name}.webp`, picture]),
  );

/** Categories, the mattress guide, services and custom furniture. */
export const catalogue: Pictures = {
  ...inFolder('domvela', categories),
  ...inFolder('category-variants', mattresses),
  ...inFolder('domvela/categoryService', services),
  ...inFolder(
    'domvela/categoryService',
    Object.fromEntries(
      Object.keys(interiors).map((name) => [name, wide(350, 180, interior(name), 875)]),
    ),
  ),
  ...inFolder('QPM', customFurniture),
};
