import { useContext, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { PageRest } from './pageMemory';
import RestingBody from './RestingBody';

/** Stays while the page rests, as long as it was, so that the shopper's place is the same after that. */
function LastingScroll({ contentContainerStyle, children, ...props }: ScrollViewProps) {
  const { isResting } = useContext(PageRest);
  const [height, setHeight] = useState(0);
  return (
    <ScrollView
      {...props}
      onContentSizeChange={(_, length) => !isResting && setHeight(length)}
      contentContainerStyle={isResting ? { height } : contentContainerStyle}
    >
      {isResting ? <RestingBody /> : children}
    </ScrollView>
  );
}

/** The scrolling body of a page. */
export default function PageScroll(props: ScrollViewProps) {
  const Scroll = useContext(PageRest).memory ? LastingScroll : ScrollView;
  return <Scroll keyboardShouldPersistTaps="handled" {...props} />;
}
