import HeaderBar from './HeaderBar';
import type { HeaderProps } from './headerProps';
import PageViewTracker from './PageViewTracker';

/** The bar at the top of a screen; it also tells analytics that the screen is seen. */
export default function HeaderComponent(props: HeaderProps) {
  return (
    <>
      <PageViewTracker pageType={props.pageType || props.pageName || ''} />
      <HeaderBar {...props} />
    </>
  );
}
