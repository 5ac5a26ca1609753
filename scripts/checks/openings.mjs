import { startPhone } from '../nodePhone/startPhone.mjs';

const page = 'domvela://app/cart';
const shop = 'https://link.domvela.example/pcp/furniture/sofa.html?campaign=1';
const notification = { page_type: 'wishlist' };

/** What starts the app, the same while the app runs, and the route that has to open. */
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
  const [start, openAgain, route] = openings[name];
  const phone = await startPhone(system, start);
  const expect = async (when, ...pages) => {
    const routes = phone.openRoutes();
    if (routes.join() !== ['Homepage', ...pages].join()) {
      console.log(`${name} on ${system}, ${when}: ${routes.join(' > ')}`);
      process.exitCode = 1;
    }
    await phone.goBack();
  };
  await expect('when it starts the app', route);
  await phone.drawAnew();
  await expect('when the app is redrawn afterwards');
  for (const time of ['once', 'twice']) {
    await openAgain(phone);
    await expect(`when it comes ${time} while the app runs`, route);
  }
  await phone.drawAnew(() => openAgain(phone));
  await expect('when it comes before the app is redrawn', route);
  await phone.drawAnew();
  await expect('when the app is redrawn at the end');
  phone.end();
}

for (const system of ['android', 'ios'])
  for (const name of Object.keys(openings)) await follow(system, name);
