import { startPhone } from '../nodePhone/startPhone.mjs';

const page = 'domvela://app/cart';
const shop = 'https://link.domvela.example/pcp/furniture/sofa.html?campaign=1';
const notification = { page_type: 'wishlist' };

/** What starts the app, the same while it runs, and the page that has to open. */
const openings = {
  'A link to a page': [{ link: page }, (phone) => phone.follow(page), 'CartPage'],
  'A link of the shop': [{ link: shop }, (phone) => phone.follow(shop), 'ProductCataloguePage'],
  'A notification': [
    { notification },
    (phone) => phone.tapNotification(notification),
    'WishlistPage',
  ],
};

async function follow(system, name) {
  const [start, again, opened] = openings[name];
  const phone = await startPhone(system, start);
  const expect = async (when, ...pages) => {
    const routes = phone.openRoutes();
    if (routes.join() !== ['Homepage', ...pages].join()) {
      console.log(`${name} on ${system}, ${when}: ${routes.join(' > ')}`);
      process.exitCode = 1;
    }
    await phone.goBack();
  };
  await expect('when it starts the app', opened);
  await phone.drawAnew();
  await expect('after it was followed');
  for (const time of ['once', 'twice']) {
    await again(phone);
    await expect(`when it comes ${time} while the app runs`, opened);
  }
  await phone.drawAnew(() => again(phone));
  await expect('when it comes before the app is drawn', opened);
  await phone.drawAnew();
  await expect('after all this');
  phone.end();
}

for (const system of ['android', 'ios'])
  for (const name of Object.keys(openings)) await follow(system, name);
