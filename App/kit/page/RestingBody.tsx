import { useContext, useEffect } from 'react';
import { MarkEmpty } from './coveredProps';

/** Stands in for the body of a page that rests. */
export default function RestingBody() {
  const markEmpty = useContext(MarkEmpty);
  useEffect(() => {
    markEmpty(true);
    return () => markEmpty(false);
  }, [markEmpty]);
  return null;
}
