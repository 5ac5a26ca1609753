import { ScrollView, type ScrollViewProps } from 'react-native';
import RefreshControl from '../list/RefreshControl';
import { SectionPageContext } from './sectionPlace';
import { useSectionPage } from './useSectionPage';

interface Props extends Omit<ScrollViewProps, 'refreshControl'> {
  onPull: () => void;
}

/** A long page of `LaterSection`s, each built when it comes near the screen. */
export default function SectionScroll({ onPull, onScroll, children, ...props }: Props) {
  const { page, look, follow } = useSectionPage();
  const pull = () => {
    onPull();
    page.pulls.tell();
  };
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
        refreshControl={<RefreshControl refreshing={false} onRefresh={pull} />}
        // What the shopper looks at stays where it is while sections above it grow.
        maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
      >
        {children}
      </ScrollView>
    </SectionPageContext>
  );
}
