import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OrderActions from '@/store/order';

const SHORTEST = 3;

/** How long a shopper who is still typing may pause. */
const PAUSE = 1000;

/** Finds orders by what is typed, once the shopper has finished. */
export function useOrderSearch() {
  const dispatch = useAppDispatch();
  const { orderSearched, orderSearchedErr } = useAppSelector(({ order }) => order);
  const [text, setText] = useState('');
  const [isTyping, setIsTyping] = useState(false);
  const isActive = text.length >= SHORTEST;

  const search = () => {
    dispatch(OrderActions.orderSearchRequest(text.toUpperCase()));
    setIsTyping(false);
  };
  const finish = useEffectEvent(search);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change begins the pause anew
  useEffect(() => {
    if (!isTyping || !isActive) return;
    const pause = setTimeout(finish, PAUSE);
    return () => clearTimeout(pause);
  }, [isTyping, isActive, text]);

  return {
    text,
    type: (typed: string) => {
      setText(typed);
      setIsTyping(true);
    },
    isActive,
    found: {
      rows: isTyping ? null : orderSearched,
      error: isTyping ? null : orderSearchedErr,
      load: search,
    },
  };
}
