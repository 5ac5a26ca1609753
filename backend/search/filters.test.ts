import { readFilters } from './filters';

const record = {
  status: 10,
  company_code: { NWK: 10 },
  brand: { name: 'Kayu "Tua"' },
  colour: '#FFFFFF|PUTIH',
  label: { NWK: 'PROMO SPESIAL' },
  delivery_method: ['Pickup', 'Sameday Delivery'],
  selling_price: 500000,
};

const base = 'status:10 AND company_code.NWK:10';

test.each([
  ['', true],
  [base, true],
  [`${base} AND (brand.name:"ALFA" OR brand.name:"Kayu \\"Tua\\"")`, true],
  [`${base} AND (brand.name:"ALFA")`, false],
  [`${base} AND (colour:#000000|HITAM OR colour:#FFFFFF|PUTIH) AND selling_price < 500001`, true],
  [`${base} AND (label.UVR:"PROMO SPESIAL" OR label.NWK:"PROMO SPESIAL")`, true],
  [`${base} AND (delivery_method:'Instant Delivery' OR delivery_method:'Sameday Delivery')`, true],
  [`${base} AND selling_price > 500000`, false],
])('%s', (expression, isMatch) => {
  expect(readFilters(expression)(record)).toBe(isMatch);
});

test.each(['(status:10', 'status:10 AND', 'status', 'status:10 status:10', ')'])(
  'refuses %s',
  (expression) => {
    expect(() => readFilters(expression)).toThrow('filters');
  },
);
