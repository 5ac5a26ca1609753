/**
 * Makes Node's engine behave like Hermes in React Native: without the functions that Hermes lacks,
 * so that the app fails here where it would fail on a phone, and with those that native code adds.
 */
(host) => {
  const MISSING = [
    [globalThis, 'WebAssembly SharedArrayBuffer Atomics Iterator FinalizationRegistry console'],
    [Intl, 'Segmenter PluralRules RelativeTimeFormat ListFormat Locale'],
    [Intl, 'DisplayNames DurationFormat supportedValuesOf'],
    [Object, 'groupBy'],
    [Map, 'groupBy'],
    [Array, 'fromAsync'],
    [Promise, 'withResolvers try'],
    [Set.prototype, 'union intersection difference symmetricDifference'],
    [Set.prototype, 'isSubsetOf isSupersetOf isDisjointFrom'],
    [String.prototype, 'isWellFormed toWellFormed'],
  ];
  for (const [owner, names] of MISSING) for (const name of names.split(' ')) delete owner[name];

  // Phones run bytecode, which has no source text.
  const sourceOf = Function.prototype.toString;
  Function.prototype.toString = function () {
    const text = sourceOf.call(this);
    return text.includes('[native code]') ? text : `function ${this.name}() { [bytecode] }`;
  };

  // The phone has its own clock.
  globalThis.Date = class extends Date {
    constructor(...values) {
      super(...(values.length ? values : [host.date()]));
    }
    static now = host.date;
  };

  /** Runs a callback as native code does: uncaught errors go to the app's own handler. */
  const call = (callback, ...values) => {
    if (host.hasEnded) return;
    try {
      return callback(...values);
    } catch (error) {
      if (globalThis.ErrorUtils) ErrorUtils.reportFatalError(error);
      else host.fail(error);
    }
  };
  const later = (callback, ms, ...values) => host.later(() => call(callback, ...values), ms);
  const soon = (callback, ...values) => later(callback, 0, ...values);

  /** On Android, timers wait while another app is in front. */
  const isHeld = () => host.system === 'android' && !host.isInFront;
  const timer = (callback, ms, ...values) =>
    host.later(() => call(callback, ...values), ms, isHeld);

  Object.assign(globalThis, {
    global: globalThis,
    nativePerformanceNow: host.now,
    nativeLoggingHook() {},
    setTimeout: timer,
    setImmediate: soon,
    setInterval: (callback, ms, ...values) =>
      host.repeat(() => call(callback, ...values), ms, isHeld),
    requestAnimationFrame: (callback) => host.later(() => call(callback, host.now()), 16, isHeld),
    clearTimeout: host.stop,
    clearImmediate: host.stop,
    clearInterval: host.stop,
    cancelAnimationFrame: host.stop,
    atob: host.atob,
    TextEncoder: class TextEncoder {
      encoding = 'utf-8';
      encode = (text = '') => new Uint8Array(host.bytesOf(String(text)));
    },
    HermesInternal: {
      hasPromise: () => true,
      useEngineQueue: () => true,
      getRuntimeProperties: () => ({}),
      enablePromiseRejectionTracker() {},
    },
    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    RN$isRuntimeReady: () => true,
    RN$registerCallableModule: (name, module) => {
      host.callable[name] = module;
    },
  });

  // Runs all tasks in order: React doesn't need their priorities here.
  const cancelled = new Set();
  const run = (task) => {
    if (cancelled.has(task)) return;
    const continuation = call(task.callback, false);
    if (typeof continuation === 'function')
      soon(run, Object.assign(task, { callback: continuation }));
  };
  globalThis.nativeRuntimeScheduler = {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_scheduleCallback: (_, callback) => {
      const task = { callback };
      soon(run, task);
      return task;
    },
    unstable_cancelCallback: (task) => cancelled.add(task),
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_now: host.now,
    unstable_getCurrentPriorityLevel: () => 3,
  };

  return { call, later, soon };
};
