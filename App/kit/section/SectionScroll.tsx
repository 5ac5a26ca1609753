import { ScrollView, type ScrollViewProps } from 'react-native';
import { usePull } from '../list/usePull';
import { SectionPageContext } from './sectionPlace';
import { useSectionPage } from './useSectionPage';

interface Props extends Omit<ScrollViewProps, 'refreshControl'> {
  /** May give why something could not be loaded anew. */
  onPull: () => unknown;
}

/** A long page of `LaterSection`s, each built when it comes near the screen. */
export default function SectionScroll({ onPull, onScroll, children, ...props }: Props) {
  const { page, look, follow } = useSectionPage();
  const refresh = () => {
    const loaded = onPull();
    page.pulls.tell();
    return loaded;
  };
  const pull = usePull(refresh, { isBrief: true });
  return (
    <SectionPageContext value={page}>
      <ScrollView
        {...props}
        scrollEventThrottle={16}
        onScroll={(event) => {
          onScroll?.(event);
          follow(event);
        }}
        onContentSizeChange={look}
        refreshControl={pull}
        // What the shopper looks at stays where it is while sections above it grow.
        maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
      >
        {children}
      </ScrollView>
    </SectionPageContext>
  );
}
