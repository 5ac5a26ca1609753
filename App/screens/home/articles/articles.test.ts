import { articlesOf } from './articles';

const image = (current_schedule: unknown) => ({ component: 'image', current_schedule });

test('articles are read from pictures in all forms in which they come', () => {
  const rack = { img_src: 'rak.jpg', target_url_key: 'rak-dinding', width: '640', height: '320' };
  const template_components = [
    image(rack),
    image([{ img_src: 'sofa.jpg', target_url_key: 'sofa', image_name_ver: 'Sofa baru' }]),
    image({ target_url_key: 'meja' }),
    image([]),
    { component: 'image' },
    { component: 'text', current_schedule: {} },
  ];
  expect(articlesOf({ template: [{ template_components }] })).toEqual([
    { key: 'rak-dinding', title: 'rak dinding', picture: 'rak.jpg', ratio: 2 },
    { key: 'sofa', title: 'Sofa baru', picture: 'sofa.jpg', ratio: 1 },
    { key: 'meja', title: 'meja', picture: '', ratio: 1 },
  ]);
});
