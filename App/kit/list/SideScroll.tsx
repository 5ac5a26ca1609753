import { Children, type Ref, useContext, useState } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { dimensions } from '@/theme';
import { PicturesDue } from '../picture/picturesDue';

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollViewInstance>;
}

/** A row that scrolls sideways. Its pictures load when they come into sight. */
export default function SideScroll({ onScroll, onContentSizeChange, children, ...props }: Props) {
  const isDue = useContext(PicturesDue);
  /** How many of the children have come into sight; they are about equally wide. */
  const [seenCount, setSeenCount] = useState(1);
  const updateSeenCount = (offset: number, width: number) => {
    // The row has no width while its page is hidden.
    if (!width) return;
    // Once the shopper scrolls, the next half screen loads ahead.
    const end = offset + dimensions.width * (offset ? 1.5 : 1);
    setSeenCount(Math.max(seenCount, Math.ceil((end / width) * Children.count(children))));
  };

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      {...props}
      scrollEventThrottle={32}
      onContentSizeChange={(width, height) => {
        updateSeenCount(0, width);
        onContentSizeChange?.(width, height);
      }}
      onScroll={(event) => {
        const { contentOffset, contentSize } = event.nativeEvent;
        updateSeenCount(contentOffset.x, contentSize.width);
        onScroll?.(event);
      }}
    >
      {Children.map(children, (child, index) => (
        <PicturesDue value={isDue && index < seenCount}>{child}</PicturesDue>
      ))}
    </ScrollView>
  );
}
