/**
 * The phone's time. It stands still while the phone works and skips what it would wait for, so a
 * busy machine changes nothing.
 */
export function createClock() {
  const begin = Date.now();
  const timers = new Map();
  let now = 0;
  let last = 0;

  const add = (callback, ms, every) => {
    last += 1;
    timers.set(last, { at: now + Math.max(1, ms || 0), callback, every });
    return last;
  };
  return {
    now: () => now,
    date: () => begin + now,
    later: (callback, ms) => add(callback, ms),
    repeat: (callback, ms) => add(callback, ms, Math.max(1, ms || 0)),
    stop: (id) => timers.delete(id),
    /** Does what is due next, if that is until then. */
    next(until) {
      const [first] = [...timers].sort(([, one], [, other]) => one.at - other.at);
      if (!first || first[1].at > until) return false;
      const [id, timer] = first;
      now = Math.max(now, timer.at);
      if (timer.every) timer.at += timer.every;
      else timers.delete(id);
      timer.callback();
      return true;
    },
  };
}
