import { reducer as email } from './email';
import { reducer as flag } from './flag';
import { reducer as history } from './history';
import { reducer as memberRegistration } from './memberRegistration';
import { reducer as navigationFilter } from './navigationFilter';
import { reducer as newsFeed } from './newsFeed';
import { reducer as newsletter } from './newsletter';
import { reducer as orderOnline } from './orderOnline';
import { reducer as pointHistory } from './pointHistory';
import { reducer as productHandler } from './productHandler';
import { reducer as search } from './search';
import { reducer as staticPage } from './static';

/** The records that only code added by builds reads and changes. */
export const externalRecords = {
  email,
  flag,
  history,
  memberRegistration,
  navigationFilter,
  newsFeed,
  newsletter,
  orderOnline,
  pointHistory,
  productHandler,
  search,
  static: staticPage,
};
