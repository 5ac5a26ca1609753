import { appSizeOn } from './room';

test.each([
  ['an upright phone', [440, 956], [440, 956]],
  ['a phone that lies on its side', [844, 390], [390, 844]],
  ['an unfolded phone', [673, 841], [430, 841]],
  ['a tablet on its side', [1280, 800], [430, 800]],
])('The app knows its size on %s', (_, [width = 0, height = 0], [appWidth, appHeight]) => {
  expect(appSizeOn({ width, height })).toEqual({ width: appWidth, height: appHeight });
});
