import { useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { type PageMemory, PageRest } from './pageMemory';
import RestingBody from './RestingBody';

const PLACE = 'scrolled to';
const atTop = () => 0;

/** The body of a page that may rest. */
function KeptScroll({ memory, ...props }: ScrollViewProps & { memory: PageMemory }) {
  const scroller = useRef<ScrollView>(null);
  const [y] = useState(() => (memory.isBack() ? memory.find(PLACE, atTop) : 0));
  useLayoutEffect(() => {
    if (y) scroller.current?.scrollTo({ y, animated: false });
  }, [y]);
  // By now the effects of all that it holds have run.
  useEffect(() => memory.setBack(false), [memory]);
  return (
    <ScrollView
      {...props}
      ref={scroller}
      contentOffset={{ x: 0, y }}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => memory.keep(PLACE, nativeEvent.contentOffset.y)}
    />
  );
}

/** The scrolling body of a page, where the shopper has left it; nothing while the page rests. */
export default function PageScroll(props: ScrollViewProps) {
  const { memory, isResting } = useContext(PageRest);
  if (isResting) return <RestingBody />;
  const scroll = { keyboardShouldPersistTaps: 'handled', ...props } as const;
  return memory ? <KeptScroll {...scroll} memory={memory} /> : <ScrollView {...scroll} />;
}
