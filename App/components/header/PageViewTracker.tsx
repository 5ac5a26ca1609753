import { useEffect } from 'react';
import { measurement } from '@/library/analytics';
import { useAppSelector } from '@/store/hooks';
import { customerOf, pageEvents } from './pageEvents';

/** Reports its screen to the measurement, again whenever the page or what it shows changes. */
export default function PageViewTracker({ pageType }: { pageType: string }) {
  const auth = useAppSelector((state) => state.auth);
  const productDetail = useAppSelector((state) => state.productDetail);
  const categoryDetail = useAppSelector((state) => state.categoryDetail);

  useEffect(() => measurement.setCollectionEnabled(true), []);

  useEffect(() => {
    const customer = customerOf(auth);
    if (customer)
      measurement.setUserProperties({
        visitorEmail: customer.email,
        customerID: String(customer.customerID),
        gender: customer.gender,
        age: String(customer.age),
      });
    if (!pageType) return;
    measurement.logScreenView(pageType);
    for (const [name, parameters] of pageEvents(pageType, { auth, productDetail, categoryDetail }))
      measurement.logEvent(name, { ...parameters });
  }, [pageType, auth, productDetail, categoryDetail]);

  return null;
}
