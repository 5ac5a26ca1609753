import { fireEvent, render, screen } from '@testing-library/react-native';
import { openContent } from '@/navigation/openContent';
import { eventType, measurement, trackMixpanel } from '@/shop/analytics';
import { dimensions } from '@/theme';
import type { CampaignComponent, CampaignPicture } from '@/types/campaign';
import type { CampaignPage } from '../../partProps';
import { bannerSizes } from './pictureSizes';
import TemplateImage from './TemplateImage';

jest.mock('@/navigation/openContent');
jest.mock('@/shop/analytics', () => ({
  ...jest.requireActual('@/shop/analytics'),
  trackMixpanel: jest.fn(),
}));

const page: CampaignPage = {
  event: 'promo',
  from: 'promo',
  companyCode: 'NWK',
  urlKey: 'promo',
  date: '',
  time: '',
  toggleWishlist: () => {},
  callSnackbar: () => {},
};
const picture = (image_name_ver: string, more: Partial<CampaignPicture> = {}) => ({
  img_src: `${image_name_ver}.webp`,
  width: 640,
  height: 320,
  image_name_ver,
  ...more,
});
const renderPart = (part: Partial<CampaignComponent>) =>
  render(
    <TemplateImage part={{ component: 'image', ...part }} page={page} width={360} height={180} />,
  );

const events = () => jest.mocked(trackMixpanel).mock.calls.map(([name]) => name);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(measurement, 'logEvent');
});

test.each([
  ['none', 'img', 0, []],
  ['redirect', 'link', 1, [eventType.CLICK_MINI_BLOCK_PROMO_MICROSITE]],
  ['unheard-of', 'img', 0, [eventType.CLICK_MINI_BLOCK_PROMO_MICROSITE]],
])('A tap on a picture for "%s"', async (action_click, role, openCount, reportedEvents) => {
  const sofa = picture('Sofa', { action_click, dir: 'ProfilePage' });
  await renderPart({ name: 'static', current_schedule: sofa });
  await fireEvent.press(screen.getByRole(role, { name: 'Sofa' }));
  expect(measurement.logEvent).toHaveBeenCalledWith('view_promotion', expect.anything());
  expect(openContent).toHaveBeenCalledTimes(openCount);
  expect(events()).toEqual(reportedEvents);
});

test('Each picture shows its own terms, whose button leads on', async () => {
  const modal = { action_click: 'modal', dir_link_tnc: 'PromoPage', target_url_key_tnc: 'sofa' };
  await renderPart({
    name: 'static-2-image',
    current_schedule: [
      picture('Sofa', { ...modal, tnc_title: 'Promo sofa', voucher: 'SOFA50' }),
      picture('Meja', { ...modal, tnc_title: 'Promo meja', useButtonTnc: true, buttonName: 'Ayo' }),
    ],
  });
  await fireEvent.press(screen.getByRole('link', { name: 'Sofa' }));
  screen.getByText('SOFA50');
  expect(screen.queryByText('Ayo')).toBeNull();
  await fireEvent.press(screen.getByRole('link', { name: 'Meja' }));
  screen.getByText('Promo meja');
  expect(screen.queryByText('SOFA50')).toBeNull();
  await fireEvent.press(screen.getByText('Ayo'));
  expect(openContent).toHaveBeenCalledWith(expect.objectContaining({ dir: 'PromoPage' }));
});

test.each<[Partial<CampaignComponent>, number]>([
  [{ name: 'carousel' }, 2],
  [{ name: 'custom-image-slider', total: 2 }, 2],
  [{ name: 'custom-image-slider', image_slider_type: 'useNothing' }, 0],
  [{ name: 'custom-image', image_type: 'static-image' }, 0],
  [{ name: 'custom-image-static' }, 0],
  [{ name: 'new-kind' }, 0],
])('The layout %j shows all pictures', async (part, arrows) => {
  await renderPart({ ...part, current_schedule: [picture('Sofa'), picture('Meja')] });
  expect(screen.getAllByLabelText('Sofa', { includeHiddenElements: true })).not.toHaveLength(0);
  expect(screen.getAllByLabelText('Meja', { includeHiddenElements: true })).not.toHaveLength(0);
  expect(screen.queryAllByRole('button')).toHaveLength(arrows);
});

test('Pictures in rows fill the width of their row, however many rows there are', async () => {
  const rows = [[picture('Sofa')], [picture('Meja'), picture('Kursi')], [picture('Lampu')]];
  await renderPart({ name: 'custom-image-static', current_schedule: rows });
  const sizeOf = (name: string) => {
    const [frame] = screen.getByLabelText(name).children;
    if (!frame || typeof frame === 'string') throw new Error(`${name} has no picture`);
    return [frame.props.width, frame.props.height];
  };
  expect(sizeOf('Sofa')).toEqual([dimensions.width, dimensions.width / 2]);
  expect(sizeOf('Kursi')).toEqual([dimensions.width / 2, dimensions.width / 4]);
});

test('Banners keep their shape in the room they have', () => {
  const sofa = picture('Sofa');
  expect(bannerSizes([{ ...sofa, setSize: { width: 200 } }], 360)).toEqual([
    { width: 180, height: 90, marginTop: 10 },
  ]);
  expect(bannerSizes([{ ...sofa, setSize: { width: 500 } }], 360)).toEqual([
    { width: 360, height: 180 },
  ]);
  expect(bannerSizes([sofa, sofa], 180)).toEqual([
    { width: 174, height: 87, marginLeft: 0, marginRight: 6 },
    { width: 174, height: 87, marginLeft: 6, marginRight: 0 },
  ]);
});
