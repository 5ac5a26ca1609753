import { useState } from 'react';
import TabView from '@/kit/page/TabView';
import OrderOnlineListTab from './list/OrderOnlineListTab';
import OrderNonMember from './store/OrderNonMember';
import OrderOfflineListTab from './store/OrderOfflineListTab';

const tabs = [
  { title: 'Pesanan Online', content: <OrderOnlineListTab /> },
  { title: 'Belanja di Toko', content: <OrderOfflineListTab /> },
  { title: 'Cek Struk', content: <OrderNonMember /> },
];

/** What a customer has bought online and in stores. */
export default function TabViewOrderList({ index = 0 }: { index?: number }) {
  const [selected, setSelected] = useState(index);
  return <TabView tabs={tabs} selected={selected} onSelect={setSelected} />;
}
