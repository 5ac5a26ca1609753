import { useContext } from 'react';
import { ScreenTitle } from '@/kit/page/ScreenTitle';
import HeaderBar from './HeaderBar';
import type { HeaderProps } from './headerProps';
import PageViewTracker from './PageViewTracker';

/** The bar at the top of a screen; it also reports the screen view to analytics. */
export default function HeaderComponent(props: HeaderProps) {
  const title = useContext(ScreenTitle);
  const pageName = props.pageName ?? title;
  return (
    <>
      <PageViewTracker pageType={props.pageType || pageName || ''} />
      <HeaderBar {...props} pageName={pageName} />
    </>
  );
}
