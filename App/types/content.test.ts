import { ArticlePage, CmsBlockDetail } from './content';
import { Inspiration } from './inspiration';
import { read } from './readers';

const tile = { title: 'Sofa' };

test.each([
  ['a block that says neither its layout nor its status', CmsBlockDetail, { content: [tile] }],
  [
    'an article without a picture',
    ArticlePage,
    {
      template: [
        {
          template_components: [
            { component: 'image', current_schedule: { target_url_key: 'rak' } },
          ],
        },
      ],
    },
  ],
])('%s is kept', (_, schema, given) => {
  expect(read<unknown>(schema, given)).toEqual(given);
});

test('only the text "0" hides an inspiration', () => {
  for (const status of [0, '0'])
    expect(read(Inspiration, { status, name: 'A' })?.status).toBe(status);
});
