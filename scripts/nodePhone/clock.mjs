/**
 * The phone's clock. It stands still while code runs, and skips every wait. So the results don't
 * depend on how busy the machine is.
 */
export function createClock(begin = Date.now()) {
  const timers = new Map();
  let now = 0;
  let lastId = 0;

  const add = (callback, ms, every, isHeld = () => false) => {
    lastId += 1;
    timers.set(lastId, { at: now + Math.max(1, ms || 0), callback, every, isHeld });
    return lastId;
  };
  return {
    now: () => now,
    date: () => begin + now,
    /** While `isHeld()`, the callback waits, even if it is due. */
    later: (callback, ms, isHeld) => add(callback, ms, 0, isHeld),
    repeat: (callback, ms, isHeld) => add(callback, ms, Math.max(1, ms || 0), isHeld),
    stop: (id) => timers.delete(id),
    stopAll: () => timers.clear(),
    /** Skips to the next timer and runs it. If none is due by `until`, skips to `until`. */
    next(until) {
      const [first] = [...timers]
        .filter(([, { isHeld }]) => !isHeld())
        .sort(([, one], [, other]) => one.at - other.at);
      const [id, timer] = first ?? [];
      now = Math.max(now, Math.min(timer?.at ?? until, until));
      if (!timer || timer.at > until) return false;
      if (timer.every) timer.at += timer.every;
      else timers.delete(id);
      timer.callback();
      return true;
    },
  };
}
