import { filterQuery, noSelection, type SearchFilterSelection } from './filterQuery';

const base = 'status:10 AND company_code.NWK:10';

type Chosen = Partial<Record<keyof SearchFilterSelection, string[]>>;

/** The prices are the lowest and the highest. */
const selectionOf = ({ price: [minPrice = '', maxPrice = ''] = [], ...groups }: Chosen) => ({
  ...noSelection,
  ...Object.fromEntries(
    Object.entries(groups).map(([name, labels]) => [name, labels.map((label) => ({ label }))]),
  ),
  price: { minPrice, maxPrice, invalidPrice: false },
});

test.each<[Chosen, string]>([
  [{}, ''],
  [
    {
      brands: ['ALFA', 'BETA'],
      colors: ['#FFFFFF|PUTIH'],
      labels: ['PROMO SPESIAL'],
      delivery_method: ['Pickup', 'Sameday Delivery'],
      price: ['100000', '2500000'],
    },
    ` AND (brand.name:"ALFA" OR brand.name:"BETA") AND (colour:#FFFFFF|PUTIH) AND (label.UVR:"PROMO SPESIAL" OR label.NWK:"PROMO SPESIAL") AND (delivery_method:'Pickup' OR delivery_method:'Sameday Delivery') AND selling_price > 100000 AND selling_price < 2500000`,
  ],
  [
    { colors: ['#000000|HITAM', '#FFFFFF|PUTIH'], price: ['', '500000'] },
    ' AND (colour:#000000|HITAM OR colour:#FFFFFF|PUTIH) AND selling_price < 500000',
  ],
  [{ price: ['0'] }, ' AND selling_price > 0'],
  [{ price: ['00750'] }, ' AND selling_price > 750'],
  [
    { brands: ['Kayu "Tua"'], colors: ['#808080|ABU TUA'], delivery_method: ["Kurir 'A'"] },
    ` AND (brand.name:"Kayu \\"Tua\\"") AND (colour:"#808080|ABU TUA") AND (delivery_method:'Kurir \\'A\\'')`,
  ],
])('the search service gets the filter %j', (chosen, conditions) => {
  expect(filterQuery(selectionOf(chosen))).toBe(base + conditions);
});
