export const serviceTitles = {
  CategoryCnC: 'Clean & Care',
  CategoryQPM: 'Domvela Custom Furniture',
  CategoryPravo: 'Pravo',
};

const known = new Map(Object.entries(serviceTitles));

export const serviceTitleOf = (key = '') => known.get(key) ?? 'Layanan';
