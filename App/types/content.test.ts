import { CmsBlockDetail } from './content';
import { Inspiration } from './inspiration';
import { read } from './readers';

const tile = { title: 'Sofa' };

test('a block that says neither its layout nor its status is kept', () => {
  expect(read(CmsBlockDetail, { content: [tile] })).toEqual({ content: [tile] });
});

test('only the text "0" hides an inspiration', () => {
  for (const status of [0, '0'])
    expect(read(Inspiration, { status, name: 'A' })?.status).toBe(status);
});
