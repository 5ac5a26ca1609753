import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { openExternal } from '@/platform/openExternal';
import Picture from '../picture/Picture';
import HtmlView from './HtmlView';

jest.mock('@/platform/openExternal');

test('text reads as in a browser, and neither scripts nor style sheets show', () => {
  render(
    <HtmlView
      html={
        '<style>p{}</style><p>Sofa<b> empuk</b> &amp;\n  murah<br> untuk rumah</p><script>alert(1)</script>'
      }
    />,
  );
  screen.getByText('Sofa empuk & murah\nuntuk rumah');
  expect(screen.queryByText(/alert|p\{\}/)).toBeNull();
});

test('a link opens outside the app, also around a picture', () => {
  render(
    <HtmlView html={'Lihat <a href="https://a.example">di sini</a><a href="tel:1"><img></a>'} />,
  );
  for (const link of screen.getAllByRole('link')) fireEvent.press(link);
  expect(jest.mocked(openExternal).mock.calls).toEqual([['https://a.example'], ['tel:1']]);
});

test('screen readers hear headings and struck-through prices, but no bullets', () => {
  render(
    <HtmlView html="<h2><center>Promo</center></h2><ul><li><s>Rp 900.000</s> <b>Rp 500.000</b></li></ul>" />,
  );
  screen.getByRole('heading', { name: 'Promo' });
  expect(screen.getByLabelText(/dicoret/)).toHaveProp(
    'aria-label',
    '(dicoret: Rp 900.000) Rp 500.000',
  );
  expect(screen.queryByText('•')).toBeNull();
});

test('a class wins over its tag, a list counts its entries, a screen draws its own tags', () => {
  const video = jest.fn(() => null);
  render(
    <HtmlView
      html='<p class="a">Merah</p><ol>\n<li>Satu</li>\n<li>Dua</li></ol><iframe src="v"></iframe>'
      tagsStyles={{ p: { color: 'blue' } }}
      classesStyles={{ a: { color: 'red' } }}
      renderers={{ iframe: video }}
    />,
  );
  expect(screen.getByText('Merah')).toHaveStyle({ color: 'red' });
  screen.getByText('2.');
  expect(video).toHaveBeenCalledWith(expect.objectContaining({ attributes: { src: 'v' } }));
});

test('a text keeps its own colours and alignment only with `hasOwnStyles`', () => {
  const html =
    '<p style="text-align: center; width: 9px">Hemat <span style="color:#FFF;font-size:12pt;font-family:Arial">50%</span></p>';
  const { rerender } = render(<HtmlView html={html} hasOwnStyles />);
  expect(screen.getByText(/^Hemat/)).toHaveStyle({ textAlign: 'center' });
  expect(screen.getByText('50%')).toHaveStyle({ color: '#fff', fontSize: 16 });
  rerender(<HtmlView html={html} />);
  expect(screen.getByText('50%')).not.toHaveStyle({ color: '#fff' });
});

test('the size of a picture settles on phones that report only the size it was drawn in', () => {
  render(<HtmlView html='<img src="https://a.example/1200x628.jpg">' />);
  const heights = Array.from({ length: 9 }, () => {
    const { style, onLoad } = screen.UNSAFE_getByType(Picture).props;
    const height = Math.round(656 / StyleSheet.flatten(style).aspectRatio);
    const scale = Math.min(656 / 1200, height / 628);
    act(() => onLoad({ width: Math.round(1200 * scale), height: Math.round(628 * scale) }));
    return height;
  });
  expect(new Set(heights.slice(4))).toEqual(new Set([343]));
});
