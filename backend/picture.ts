import { printedPage } from './pages/printedPage';
import { drawPicture } from './pictures';

const measure = (sizes: string, key: string) =>
  Number(new RegExp(`(?:^|,)${key}_(\\d+)`).exec(sizes)?.[1]) || undefined;

/** A picture in the size that its address asks for: ".../upload/w_240,h_240,f_auto/v1/sofa.jpg". */
export function picture(pathname: string): Response {
  const path = decodeURIComponent(pathname.replace('/image/upload/', ''));
  const [, sizes = '', file = ''] = /^((?:\w+_[\w.:]+,?)*)\/*(.*)$/.exec(path) ?? [];
  if (file.endsWith('.pdf')) return printedPage('Katalog Domvela');
  const size = { width: measure(sizes, 'w'), height: measure(sizes, 'h') };
  return new Response(drawPicture(`/${file}`, size), {
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' },
  });
}
