/** The properties that pick another animation than the bouncing dots; the first one set decides. */
const choices = {
  notif: 'notification',
  notfound: 'notFound',
  buttonBlueLoading: 'whiteDots',
  loginRegisterPageFB: 'whiteDots',
  loginRegisterPageGoogle: 'blueDots',
  addToCart: 'greyDots',
  wishlist: 'wishlist',
  mainBannerPromoAnniv: 'anniversaryBanner',
  simpleLoading: 'simpleLoading',
} as const;

export type AnimationChoice = { [Name in keyof typeof choices]?: boolean };

export type AnimationName = (typeof choices)[keyof typeof choices] | 'bouncingDots';

export function getLottieAnimation(properties: AnimationChoice): AnimationName {
  const names = Object.keys(choices) as (keyof typeof choices)[];
  const chosenName = names.find((name) => properties[name]);
  return chosenName ? choices[chosenName] : 'bouncingDots';
}
