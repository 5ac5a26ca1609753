import {
  Children,
  type Ref,
  useContext,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { dimensions } from '@/theme';
import { PageRest } from '../page/pageMemory';
import { PicturesDue } from '../picture/picturesDue';

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollViewInstance>;
  /** Tells it from the other rows of its page, mostly by the first thing in it. */
  name?: string;
}

const atStart = () => 0;

/**
 * A row that scrolls sideways. Its pictures load when they come into sight. Where it was left it stands
 * again when its page has rested.
 */
export default function SideScroll({
  ref,
  name,
  onScroll,
  onContentSizeChange,
  children,
  ...props
}: Props) {
  const { memory } = useContext(PageRest);
  const scroller = useRef<ScrollViewInstance>(null);
  const place = `place in ${name}`;
  const [x] = useState(() => memory?.recall(place, atStart) ?? 0);
  useImperativeHandle(ref, () => scroller.current as ScrollViewInstance);
  useLayoutEffect(() => {
    if (x) scroller.current?.scrollTo({ x, animated: false });
  }, [x]);

  const isDue = useContext(PicturesDue);
  /** How many of the children have come into sight; they are about equally wide. */
  const [seen, setSeen] = useState(1);
  const look = (from: number, width: number) => {
    // It has none while its page is hidden.
    if (!width) return;
    // Who has begun to scroll will go on.
    const end = from + dimensions.width * (from ? 1.5 : 1);
    setSeen(Math.max(seen, Math.ceil((end / width) * Children.count(children))));
  };

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      {...props}
      scrollEventThrottle={32}
      ref={scroller}
      contentOffset={{ x, y: 0 }}
      onContentSizeChange={(width, height) => {
        look(x, width);
        onContentSizeChange?.(width, height);
      }}
      onScroll={(event) => {
        const { contentOffset, contentSize } = event.nativeEvent;
        memory?.keep(place, contentOffset.x);
        look(contentOffset.x, contentSize.width);
        onScroll?.(event);
      }}
    >
      {Children.map(children, (child, index) => (
        <PicturesDue value={isDue && index < seen}>{child}</PicturesDue>
      ))}
    </ScrollView>
  );
}
