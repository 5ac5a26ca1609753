import { ScrollView, type ScrollViewProps } from 'react-native';
import { useRefreshControl } from '../list/useRefreshControl';
import { SectionEventsContext } from './sectionEvents';
import { useSectionPage } from './useSectionPage';

interface Props extends Omit<ScrollViewProps, 'refreshControl'> {
  /** May return the text of a failure, which the shopper is shown. */
  onPull: () => unknown;
}

/** A long page of `LaterSection`s, each built when it comes near the screen. */
export default function SectionScroll({ onPull, onScroll, children, ...props }: Props) {
  const { page, handleLayout, handleScroll } = useSectionPage();
  const refresh = () => {
    const result = onPull();
    page.pulls.notify();
    return result;
  };
  const refreshControl = useRefreshControl(refresh, { isBrief: true });
  return (
    <SectionEventsContext value={page}>
      <ScrollView
        {...props}
        scrollEventThrottle={16}
        onScroll={(event) => {
          onScroll?.(event);
          handleScroll(event);
        }}
        onContentSizeChange={handleLayout}
        refreshControl={refreshControl}
        // What the shopper looks at stays where it is while sections above it grow.
        maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
      >
        {children}
      </ScrollView>
    </SectionEventsContext>
  );
}
