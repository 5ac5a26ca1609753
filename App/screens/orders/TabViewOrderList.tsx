import { useState } from 'react';
import TabView from '@/kit/page/TabView';
import type { OrderTabParams } from '@/navigation/params';
import OrderOnlineListTab from './list/OrderOnlineListTab';
import OrderNonMember from './store/OrderNonMember';
import OrderOfflineListTab from './store/OrderOfflineListTab';

const tabs = [
  { title: 'Pesanan Online', content: <OrderOnlineListTab /> },
  { title: 'Belanja di Toko', content: <OrderOfflineListTab /> },
  { title: 'Cek Struk', content: <OrderNonMember /> },
];

/** What a customer has bought online and in stores. */
export default function TabViewOrderList({ params }: { params?: OrderTabParams }) {
  const [selectedTab, setSelectedTab] = useState(params?.index ?? 0);
  const [prevParams, setPrevParams] = useState(params);
  // A link to the orders passes new parameters, which choose the tab. The tab bar passes none.
  if (params !== prevParams) {
    setPrevParams(params);
    if (params) setSelectedTab(params.index ?? 0);
  }
  return <TabView tabs={tabs} selected={selectedTab} onSelect={setSelectedTab} />;
}
