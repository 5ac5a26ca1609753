import { filterQuery } from './filterQuery';
import { previousChoice } from './previousChoice';

test('the filter and order of the previous list are kept, in the search service’s spelling', () => {
  const { selection, sortType } = previousChoice({
    brands: [{ value: 'Kayura' }],
    colors: [{ value: 'Putih', extra_information: '#FFFFFF' }, { value: 'Mix' }],
    maxPrice: '500000',
    sortType: 'highestRating',
  });
  expect(sortType).toBe('highestRating');
  expect(filterQuery(selection)).toMatch(
    /AND \(brand\.name:"KAYURA"\) AND \(colour:#FFFFFF\|Putih OR colour:#0000\|Mix\) AND selling_price < 500000$/,
  );
  // An order that this list doesn't know.
  expect(previousChoice({ sortType: 'alfabetAsc' }).sortType).toBe('matching');
});
