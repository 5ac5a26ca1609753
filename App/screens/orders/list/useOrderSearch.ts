import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OrderActions from '@/store/order';

const SHORTEST = 3;

/** The search begins this many milliseconds after the last letter. */
const PAUSE = 1000;

/** Searches the orders for the typed text. */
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: each typed letter restarts the pause
  useEffect(() => {
    if (!isTyping || !isActive) return;
    const pause = setTimeout(finish, PAUSE);
    return () => clearTimeout(pause);
  }, [isTyping, isActive, text]);

  return {
    text,
    type: (newText: string) => {
      setText(newText);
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
