import { filterQuery, noSelection, type SearchFilterSelection } from './filterQuery';

const base = 'status:10 AND company_code.NWK:10';

test.each<[Partial<SearchFilterSelection>, string]>([
  [{}, ''],
  [
    {
      brands: ['ALFA', 'BETA'],
      colors: ['#FFFFFF|PUTIH'],
      labels: ['PROMO SPESIAL'],
      delivery_method: ['Pickup', 'Sameday Delivery'],
      minPrice: '100000',
      maxPrice: '2500000',
    },
    ` AND (brand.name:"ALFA" OR brand.name:"BETA") AND (colour:#FFFFFF|PUTIH) AND (label.UVR:"PROMO SPESIAL" OR label.NWK:"PROMO SPESIAL") AND (delivery_method:'Pickup' OR delivery_method:'Sameday Delivery') AND selling_price > 100000 AND selling_price < 2500000`,
  ],
  [
    { colors: ['#000000|HITAM', '#FFFFFF|PUTIH'], maxPrice: '500000' },
    ' AND (colour:#000000|HITAM OR colour:#FFFFFF|PUTIH) AND selling_price < 500000',
  ],
  [{ minPrice: '0' }, ' AND selling_price > 0'],
  [{ minPrice: '00750' }, ' AND selling_price > 750'],
  [
    { brands: ['Kayu "Tua"'], colors: ['#808080|ABU TUA'], delivery_method: ["Kurir 'A'"] },
    ` AND (brand.name:"Kayu \\"Tua\\"") AND (colour:"#808080|ABU TUA") AND (delivery_method:'Kurir \\'A\\'')`,
  ],
])('%j', (selection, conditions) => {
  expect(filterQuery({ ...noSelection, ...selection })).toBe(base + conditions);
});
