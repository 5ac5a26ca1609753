export const serviceTitles = {
  CategoryCnC: 'Clean & Care',
  CategoryQPM: 'Domvela Custom Furniture',
  CategoryPravo: 'Pravo',
};

const titlesByKey = new Map(Object.entries(serviceTitles));

export const serviceTitleOf = (key = '') => titlesByKey.get(key) ?? 'Layanan';
