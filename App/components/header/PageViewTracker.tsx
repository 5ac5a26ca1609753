import { useEffect } from 'react';
import { usePageContext } from '@/kit/context/PageContext';
import { measurement } from '@/shop/analytics';
import { useAppSelector } from '@/store/hooks';
import { pageEvents, type ShownRecords, trackedCustomer } from './pageEvents';

/** Reports its screen to analytics, and again for another name, customer, product or category. */
export default function PageViewTracker({ pageType }: { pageType: string }) {
  const user = useAppSelector(({ auth }) => auth.user);
  const { payload, dataCategoryDetail } = usePageContext<ShownRecords>();

  useEffect(() => measurement.setCollectionEnabled(true), []);

  useEffect(() => {
    const customer = trackedCustomer(user);
    if (customer)
      measurement.setUserProperties({
        visitorEmail: customer.email,
        customerID: String(customer.customerID),
        gender: customer.gender,
        age: String(customer.age),
      });
    if (!pageType) return;
    measurement.logScreenView(pageType);
    for (const [name, parameters] of pageEvents(pageType, user, { payload, dataCategoryDetail }))
      measurement.logEvent(name, { ...parameters });
  }, [pageType, user, payload, dataCategoryDetail]);

  return null;
}
