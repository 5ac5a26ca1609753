import {
  type Ref,
  useContext,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { PageRest } from '../page/pageMemory';

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** Tells it from the other rows of its page, mostly by the first thing in it. */
  name?: string;
}

const atStart = () => 0;

/** A row that scrolls sideways. Where it was left it stands again when its page has rested. */
export default function SideScroll({ ref, name, onScroll, ...props }: Props) {
  const { memory } = useContext(PageRest);
  const scroller = useRef<ScrollView>(null);
  const place = `place in ${name}`;
  const [x] = useState(() => (memory?.isBack() ? memory.find(place, atStart) : 0));
  useImperativeHandle(ref, () => scroller.current as ScrollView);
  useLayoutEffect(() => {
    if (x) scroller.current?.scrollTo({ x, animated: false });
  }, [x]);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      {...props}
      ref={scroller}
      contentOffset={{ x, y: 0 }}
      onScroll={(event) => {
        memory?.keep(place, event.nativeEvent.contentOffset.x);
        onScroll?.(event);
      }}
    />
  );
}
