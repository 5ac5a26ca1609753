/**
 * The native modules of React Native, of Expo and of libraries. Those on which the app's behaviour
 * depends work like their native sources. All others exist if they are linked, but do nothing.
 */
(host, { call, later, soon }, { dom }) => {
  const isIos = host.system === 'ios';
  const { storage, network } = host;
  const granted = { granted: true, status: 'granted', canAskAgain: true };

  /** Calls the callback with `null` for the error, and the result. */
  const stored = (work) => (input, callback) => soon(callback, null, work(input));

  const appState = () => ({ app_state: host.isInFront ? 'active' : 'background' });

  const { insets, ...size } = host.screen;
  const pixels = {
    ...size,
    width: size.width * size.scale,
    height: size.height * size.scale,
    densityDpi: size.scale * 160,
  };
  const animated = {
    // If Android's module lacks this function, React Native sends each command on its own.
    queueAndExecuteBatchedOperations: null,
    // Native code runs the animation, and reports only its end.
    startAnimatingNode(_id, _node, { frames, toValue = 0, iterations = 1 }, end) {
      const duration = frames ? (frames.length * 1000) / 60 : 100;
      if (iterations === 1) host.move(duration);
      later(end, duration, { finished: true, value: toValue });
    },
  };

  const react = {
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (tell) => soon(tell, appState()),
    },
    BlobModule: { getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' }) },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: isIos
          ? { window: size, screen: size }
          : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
        isEdgeToEdge: true,
      }),
    },
    ExceptionsManager: { reportException: host.reportException },
    I18nManager: { getConstants: () => ({ isRTL: false, localeIdentifier: 'id_ID' }) },
    NativeAnimatedModule: animated,
    NativeAnimatedTurboModule: animated,
    NativeDOMCxx: dom,
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (callback) =>
        later(callback, 5, { didTimeout: false, timeRemaining: () => 10 }),
      cancelIdleCallback: host.stop,
    },
    NativeMicrotasksCxx: {
      queueMicrotask: (callback) => Promise.resolve().then(() => call(callback)),
    },
    NativePerformanceCxx: { now: host.now },
    PlatformConstants: {
      getConstants: () => ({
        reactNativeVersion: host.reactNativeVersion,
        ...(isIos
          ? { osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone' }
          : { Version: 34, Release: '14', Model: 'Pixel', Brand: 'google', uiMode: 'normal' }),
      }),
    },
    RNCAsyncStorage: {
      multiGet: stored((keys) => keys.map((key) => [key, storage.values.get(key) ?? null])),
      multiSet: stored((pairs) => {
        for (const [key, value] of pairs) storage.values.set(key, value);
      }),
      multiRemove: stored((keys) => {
        for (const key of keys) storage.values.delete(key);
      }),
    },
    RNCSafeAreaContext: {
      getConstants: () => ({
        initialWindowMetrics: {
          insets,
          frame: { x: 0, y: 0, width: size.width, height: size.height },
        },
      }),
    },
    StatusBarManager: { getConstants: () => ({ HEIGHT: insets.top, DEFAULT_BACKGROUND_COLOR: 0 }) },
  };

  let isPicking = false;
  const pick = async () => {
    const isRefused = isPicking;
    isPicking = !isRefused && host.camera === 'stays';
    if (isPicking) {
      tell.front(false);
      return new Promise(() => {});
    }
    return isRefused || host.camera === 'closes'
      ? { canceled: true, assets: null }
      : {
          canceled: false,
          assets: [{ uri: 'file:///cache/photo.jpeg', width: 3000, height: 4000 }],
        };
  };

  /**
   * React Native and Expo look for these modules, but work without them: flags then have their
   * defaults. ExpoGo exists only in Expo's own app.
   */
  const MISSING = [
    'ExpoGo',
    'NativeModulesProxy',
    'NativeReactNativeFeatureFlagsCxx',
    'NativeUnimoduleProxy',
  ];

  const here = { coords: { latitude: -6.2, longitude: 106.8 } };
  const expo = {
    ExpoApplication: {
      androidId: 'phone',
      getIosIdForVendorAsync: async () => 'phone',
    },
    ExpoAsset: { downloadAsync: async (address) => address },
    ExpoClipboard: { setStringAsync: async () => true },
    ExpoDevice: { brand: isIos ? 'Apple' : 'google', isDevice: true, deviceType: 1 },
    ExpoFontLoader: { getLoadedFonts: () => [], customNativeFonts: [] },
    ExpoLinking: {
      getLinkingURL: () => host.opened.link,
      clearInitialURL() {
        host.opened.link = null;
      },
    },
    ExpoLocation: {
      getCurrentPositionAsync: async () => here,
      async watchPositionImplAsync(watchId) {
        const tellPlace = () =>
          globalThis.expo.modules.ExpoLocation.emit('Expo.locationChanged', {
            watchId,
            location: here,
          });
        host.later(tellPlace, 0);
      },
    },
    ExpoNetwork: { getNetworkStateAsync: async () => network.state },
    ExpoNotificationsEmitter: {
      getLastNotificationResponse: () => JSON.parse(host.opened.tap),
      clearLastNotificationResponse() {
        host.opened.tap = 'null';
      },
    },
    ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'phone' },
    ExpoSecureStore: {
      async getValueWithKeyAsync(key) {
        return storage.secrets.get(key) ?? null;
      },
      async setValueWithKeyAsync(value, key) {
        storage.secrets.set(key, value);
      },
      async deleteValueWithKeyAsync(key) {
        storage.secrets.delete(key);
      },
    },
    ExpoUpdates: { isEnabled: false, channel: '', updateId: '', latestContext: {} },
    ExpoImageManipulator: {
      manipulate: (uri) => ({
        renderAsync: async () => ({
          saveAsync: async () => ({ uri, base64: host.base64Of(uri) }),
          release() {},
        }),
        release() {},
      }),
    },
    ExponentImagePicker: { launchCameraAsync: pick, launchImageLibraryAsync: pick },
    ExponentConstants: { manifest: host.manifest, executionEnvironment: 'bare' },
  };

  /** Completes a module: the shopper grants each permission, and its other functions do nothing. */
  const complete = (own, base, { isFunction, isSync }) =>
    new Proxy(base, {
      get(_, key) {
        if (key in own) return own[key];
        if (key in base || typeof key === 'symbol' || !isFunction(key)) return base[key];
        const result = /[pP]ermissionsAsync$/.test(key) ? granted : null;
        base[key] = () => (isSync(key) ? result : Promise.resolve(result));
        return base[key];
      },
    });

  const createdModules = new Map();
  const moduleFor = (name, own, isLinked, make) => {
    if (typeof name === 'symbol' || MISSING.includes(name)) return null;
    if (!isLinked(name)) {
      // Libraries also look for optional modules; only these two functions need theirs.
      const isNeeded = /\b(getEnforcing|requireNativeModule)\b/.test(new Error().stack);
      if (isNeeded) host.fail(`The native module ${name} isn't linked`);
      return null;
    }
    if (!createdModules.has(name)) createdModules.set(name, make(own ?? {}));
    return createdModules.get(name);
  };

  const reactFunctions = {
    isFunction: (name) => !['then', 'toJSON'].includes(name),
    isSync: () => false,
  };
  const reactModule = (name) =>
    moduleFor(name, react[name], host.linked.hasReact, (own) =>
      complete({ getConstants: () => ({}), ...own }, {}, reactFunctions),
    );
  Object.assign(globalThis, {
    __turboModuleProxy: reactModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => reactModule(name) }),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({
      Commands: {},
      NativeProps: {},
    }),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    __nativeComponentRegistry__hasComponent: (name) => !host.missingViews.includes(name),
  });

  class EventEmitter {
    listenersByEvent = {};
    addListener(event, listener) {
      this.listenersByEvent[event] ??= new Set();
      this.listenersByEvent[event].add(listener);
      return { remove: () => this.removeListener(event, listener) };
    }
    removeListener(event, listener) {
      this.listenersByEvent[event]?.delete(listener);
    }
    removeAllListeners(event) {
      delete this.listenersByEvent[event];
    }
    listenerCount = (event) => this.listenersByEvent[event]?.size ?? 0;
    emit(event, ...values) {
      for (const listener of [...(this.listenersByEvent[event] ?? [])]) call(listener, ...values);
    }
  }
  class SharedObject extends EventEmitter {
    release() {}
  }
  class SharedRef extends SharedObject {}
  class NativeModule extends EventEmitter {}

  for (const name of ['ExpoImage', 'ExpoImageManipulator'])
    expo[name] = {
      ...expo[name],
      Image: class extends SharedRef {},
      Context: class extends SharedObject {},
    };
  globalThis.expo = {
    EventEmitter,
    SharedObject,
    SharedRef,
    NativeModule,
    uuidv4: host.uuid,
    getViewConfig: () => host.linked.expoViews,
    modules: new Proxy(
      {},
      {
        get: (_, name) =>
          moduleFor(name, expo[name], host.linked.hasExpo, (own) =>
            complete({ __expo_module_name__: name, ...own }, new NativeModule(), host.linked),
          ),
      },
    ),
  };
  network.onChange = () =>
    globalThis.expo.modules.ExpoNetwork.emit('onNetworkStateChanged', network.state);

  /** Sends events to the app. Links and taps are also stored, as the app may not listen yet. */
  const tell = {
    front(isInFront) {
      host.isInFront = isInFront;
      soon(() => host.callable.RCTDeviceEventEmitter().emit('appStateDidChange', appState()));
    },
    link(url) {
      // An iPhone keeps the older one of two links to web pages.
      if (!isIos || !url.startsWith('https:') || !host.opened.link) host.opened.link = url;
      soon(() => host.callable.RCTDeviceEventEmitter().emit('url', { url }));
    },
    tap(response) {
      host.opened.tap = response;
      const { ExpoNotificationsEmitter } = globalThis.expo.modules;
      soon(() =>
        ExpoNotificationsEmitter.emit('onDidReceiveNotificationResponse', JSON.parse(response)),
      );
    },
  };

  return { expo, SharedObject, tell };
};
