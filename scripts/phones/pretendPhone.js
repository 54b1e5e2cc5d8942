// What React Native's and Expo's native halves put into the script's world, as far as the app's first
// screens need it. Runs before the app's own bundle. A native call without an answer here answers
// nothing; a native module without one is missing, as on a phone that was built without it.
// All of it is private to React Native and Expo: if the app fails here after an upgrade of theirs but
// starts on a real phone, mend this file.
(function (world) {
  const { os, expoModules, store, secrets, answer, print } = world.phone;
  const faults = (world.phone.faults = []);
  const noteFault = (error, where) =>
    faults.push(`${where}: ${(error && error.stack) || error}`.slice(0, 1500));

  world.global = world.window = world;
  world.__DEV__ = false;
  world.RN$Bridgeless = true;
  world.nativeLoggingHook = (text, level) => level > 2 && print(text);
  world.RN$useAlwaysAvailableJSErrorHandling = true;
  world.RN$handleException = (error, isFatal) => (
    noteFault(error, isFatal ? 'fatal' : 'caught'),
    true
  );
  world.RN$registerCallableModule = () => {};
  world.__nativeComponentRegistry__hasComponent = () => true;
  world.RN$LegacyInterop_UIManager_getConstants = () => ({});
  world.RN$LegacyInterop_UIManager_getConstantsForViewManager = () => ({ NativeProps: {} });
  world.RN$LegacyInterop_UIManager_getDefaultEventTypes = () => ({});

  // Time passes only by `wait`, one task for each turn of the engine, so that promises settle between.
  const nextTurn = world.setTimeout;
  const tasks = new Map();
  const start = Date.now();
  let now = 0;
  let lastId = 0;
  let openRequests = 0;
  function plan(run, ms, every) {
    tasks.set(++lastId, { id: lastId, run, at: now + Math.max(0, Number(ms) || 0), every });
    return lastId;
  }
  const cancel = id => void tasks.delete(id);
  Date.now = () => start + now;
  world.nativePerformanceNow = () => now;
  world.setTimeout = (run, ms, ...args) => plan(() => run(...args), ms);
  world.setInterval = (run, ms, ...args) => plan(() => run(...args), ms, Math.max(1, ms || 0));
  world.requestAnimationFrame = run => plan(() => run(now), 16);
  world.clearTimeout = world.clearInterval = world.cancelAnimationFrame = cancel;
  world.phone.wait = ms =>
    new Promise(resolve => {
      const until = now + ms;
      nextTurn(turn, 0);
      function turn() {
        // A server's answer takes none of the phone's time.
        if (openRequests) return nextTurn(turn, 1);
        const next = [...tasks.values()].sort((a, b) => a.at - b.at || a.id - b.id)[0];
        if (!next || next.at > until) {
          now = until;
          return nextTurn(resolve, 0);
        }
        now = Math.max(now, next.at);
        if (next.every) next.at = now + next.every;
        else tasks.delete(next.id);
        try {
          next.run();
        } catch (error) {
          noteFault(error, 'a timer');
        }
        nextTurn(turn, 0);
      }
    });

  const screen = { width: 390, height: 844, scale: 3, fontScale: 1, densityDpi: 480 };
  const insets = { top: 24, left: 0, right: 0, bottom: 24 };
  const frame = { x: 0, y: 0, width: 390, height: 844 };
  const box = [0, 0, 390, 100];
  const nothing = {};
  const keyed = (keys, value) => Object.fromEntries(keys.map(key => [key, value]));

  // Riders who are asked for their location may keep the exact position to themselves. This one does,
  // and agrees when asked again. On the iPhone the first question is over.
  let timesAsked = os === 'ios' ? 1 : 0;
  const isExact = () => timesAsked > 1;
  const FINE_LOCATION = 'android.permission.ACCESS_FINE_LOCATION';

  /** React Native's own modules and those of the linked libraries. */
  const modules = {
    PlatformConstants: {
      getConstants: () => ({
        reactNativeVersion: { major: 0, minor: 0, patch: 0 },
        ...(os === 'android'
          ? { Version: 35, uiMode: 'normal' }
          : { osVersion: '18.5', systemName: 'iOS', interfaceIdiom: 'phone' }),
      }),
    },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: {
          window: screen,
          screen,
          windowPhysicalPixels: screen,
          screenPhysicalPixels: screen,
        },
      }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'file:///bundle' }) },
    I18nManager: { getConstants: () => ({ isRTL: false, localeIdentifier: 'en_US' }) },
    AppState: { getConstants: () => ({ initialAppState: 'active' }) },
    StatusBarManager: { getConstants: () => ({ HEIGHT: 24 }) },
    Appearance: { getColorScheme: () => 'light' },
    NativeMicrotasksCxx: { queueMicrotask: run => void EnginePromise.resolve().then(run) },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: run =>
        plan(() => run({ didTimeout: false, timeRemaining: () => 50 }), 1),
      cancelIdleCallback: cancel,
    },
    NativeDOMCxx: {
      linkRootNode: rootTag => ({ rootTag }),
      measure: (_, tell) => tell(...box, 0, 0),
    },
    BlobModule: { getConstants: () => ({ BLOB_URI_SCHEME: 'content' }) },
    DialogManagerAndroid: { getConstants: () => ({}) },
    IntentAndroid: { getInitialURL: async () => null },
    LinkingManager: { getInitialURL: async () => null },
    AccessibilityInfo: { isReduceMotionEnabled: tell => tell(false) },
    AccessibilityManager: { getCurrentReduceMotionState: tell => tell(false) },
    RNCAsyncStorage: {
      multiGet: (keys, tell) =>
        tell(
          null,
          keys.map(key => [key, store[key] ?? null]),
        ),
      multiSet: (pairs, tell) => (Object.assign(store, Object.fromEntries(pairs)), tell(null)),
      multiRemove: (keys, tell) => (keys.forEach(key => delete store[key]), tell(null)),
    },
    RNCNetInfo: {
      getCurrentState: async () => ({ type: 'wifi', isConnected: true, details: null }),
    },
    RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: { insets, frame } }) },
    RNPermissions: {
      getConstants: () => ({ available: [] }),
      checkMultiple: async names => keyed(names, 'denied'),
      async requestMultiple(names) {
        if (names.includes(FINE_LOCATION)) timesAsked++;
        return { ...keyed(names, 'granted'), [FINE_LOCATION]: isExact() ? 'granted' : 'denied' };
      },
      // iPhones are asked one by one, and for the exact position apart.
      check: async () => 'granted',
      request: async () => 'granted',
      async requestLocationAccuracy() {
        timesAsked++;
        return 'full';
      },
    },
    NitroModules: { install: () => void (world.NitroModulesProxy = { createHybridObject }) },
    RNBackgroundGeolocation: { getState: async () => ({ enabled: false }) },
    RNGetRandomValues: { getRandomBase64: size => 'AAAA'.repeat(Math.ceil(size / 3)) },
    BugsnagReactNative: {
      configure: () => ({
        apiKey: '0'.repeat(32),
        endpoints: { notify: 'x', sessions: 'x' },
        enabledErrorTypes: { unhandledExceptions: true, unhandledRejections: true },
        releaseStage: 'production',
        maxBreadcrumbs: 25,
      }),
      getPayloadInfo: async () => ({}),
      dispatch: async report =>
        faults.push(`reported: ${JSON.stringify(report.errors).slice(0, 600)}`),
    },
    ...keyed(
      `ExceptionsManager HeadlessJsTaskSupport ImageLoader Keyboard KeyboardObserver NativeAnimatedModule
      NativeAnimatedTurboModule NativeReactNativeFeatureFlagsCxx Networking SoundManager Vibration
      DeviceEventManager WebSocketModule FileReaderModule AlertManager Linking RNSModule
      RNGestureHandlerModule RNCWebViewModule RNMapsAirModule RNSVGSvgViewModule RNSVGRenderableModule
      StripeSdk MixpanelReactNative WorkletsModule ReanimatedModule`.split(/\s+/),
      nothing,
    ),
  };
  const EnginePromise = world.Promise;
  const bluetooth = {
    getState: async () => 'PoweredOn',
    getStateSync: () => 'PoweredOn',
    addListener() {},
    removeListener() {},
  };
  function createHybridObject(name) {
    if (name !== 'BluetoothStateManager') throw new Error(`This phone has no ${name}`);
    return bluetooth;
  }
  const answersPromises = /^(StripeSdk|Mixpanel|RNBackground)/;
  const made = {};
  world.nativeModuleProxy = new Proxy(nothing, {
    get(_, name) {
      if (!Object.hasOwn(modules, name)) return null;
      return (made[name] ??= new Proxy(modules[name], {
        get(module, method) {
          if (method in module || typeof method !== 'string') return module[method];
          if (method === 'then') return undefined;
          if (method === 'getConstants') return () => ({});
          return () => (answersPromises.test(name) ? EnginePromise.resolve() : undefined);
        },
      }));
    },
  });

  // Animations that run outside the script only have to start: nothing moves.
  const still = () =>
    new Proxy(() => {}, {
      get(own, name) {
        if (name === Symbol.toPrimitive) return () => 0;
        return Object.hasOwn(own, name) ? own[name] : still();
      },
      apply: still,
    });
  world.__workletsModuleProxy = world.__reanimatedModuleProxy = still();

  // Expo's modules have exactly the names that their native source has.
  class EventEmitter {
    addListener() {
      return { remove() {} };
    }
    removeListener() {}
    removeAllListeners() {}
    emit() {}
    listenerCount() {
      return 0;
    }
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter {}
  class SharedRef extends SharedObject {}
  class NativeResponse extends SharedObject {
    async arrayBuffer() {
      return this.content;
    }
    async text() {
      return new TextDecoder().decode(this.content);
    }
  }
  /** Without a server nobody answers: the first screens must stand all the same. */
  class NativeRequest {
    constructor(response) {
      this.response = response;
    }
    start(address, { method, headers }, body) {
      if (!answer) return new EnginePromise(() => {});
      openRequests++;
      return new EnginePromise((resolve, reject) => {
        answer(address, { method, headers, body: body ?? undefined })
          .then(({ status, content: sent }) => {
            // Libraries take only the phone's own kind of buffer for one.
            const content = Uint8Array.from(sent).buffer;
            const own = { url: address, status, _rawHeaders: [], content };
            for (const name of Object.keys(own))
              Object.defineProperty(this.response, name, { value: own[name] });
            resolve();
          }, reject)
          .finally(() => openRequests--);
      });
    }
    cancel() {}
  }
  const files = new Set(['file:///photo.jpg']);
  class StoredFile extends SharedObject {
    constructor(uri) {
      super();
      this.uri = uri;
    }
    get exists() {
      return files.has(this.uri);
    }
    validatePath() {}
    create() {
      files.add(this.uri);
    }
    async copy({ uri }) {
      if (!this.exists) throw new Error(`There is no file ${this.uri}`);
      files.add(uri);
    }
    delete() {
      files.delete(this.uri);
    }
  }
  const granted = () => ({ granted: true, status: 'granted', canAskAgain: true, expires: 'never' });
  const photo = { uri: 'file:///photo.jpg', width: 1200, height: 1600 };
  const expoAnswers = {
    ExponentConstants: {
      executionEnvironment: 'bare',
      manifest: '{"scheme":"velkaro"}',
      statusBarHeight: 24,
    },
    ExpoLocalization: { getLocales: () => [{ languageTag: 'en-US' }], getCalendars: () => [] },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoAsset: { downloadAsync: address => address },
    ExpoUpdates: { isEnabled: false, initialContext: {} },
    ExpoLinking: { getLinkingURL: () => null },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: granted,
      requestPermissionsAsync: granted,
    },
    ExpoPushTokenManager: { getDevicePushTokenAsync: () => 'push-token' },
    ExpoCamera: {
      getCameraPermissionsAsync: granted,
      requestCameraPermissionsAsync: granted,
      takePicture: () => photo,
    },
    ExpoImageManipulator: {
      manipulate: () => world.expo.modules.ExpoImageManipulator,
      renderAsync: () => Object.assign(world.expo.modules.ExpoImageManipulator, photo),
      saveAsync: () => photo,
    },
    ExpoLocation: {
      requestForegroundPermissionsAsync: granted,
      getForegroundPermissionsAsync: () => ({
        ...granted(),
        android: { accuracy: isExact() ? 'fine' : 'coarse' },
        ios: { accuracy: isExact() ? 'full' : 'reduced' },
      }),
      hasServicesEnabledAsync: () => true,
      getCurrentPositionAsync: () => ({
        coords: isExact()
          ? { latitude: 44.478847, longitude: -73.213612, accuracy: 10 }
          : { latitude: 44.5, longitude: -73.2, accuracy: 3_000 },
      }),
    },
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoSecureStore: {
      getValueWithKeyAsync: key => secrets[key] ?? null,
      setValueWithKeyAsync: (value, key) => void (secrets[key] = value),
      deleteValueWithKeyAsync: key => delete secrets[key],
    },
    FileSystem: {
      documentDirectory: 'file:///documents/',
      FileSystemFile: StoredFile,
      FileSystemDirectory: StoredFile,
      FileSystemUploadTask: SharedObject,
      FileSystemDownloadTask: SharedObject,
      FileSystemWatcher: SharedObject,
    },
  };
  world.expo = {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    uuidv4: () => `id-${++lastId}`,
    modules: Object.fromEntries(
      Object.entries(expoModules).map(([name, { sync, async, values }]) => {
        const answers = expoAnswers[name] ?? {};
        const module = Object.assign(new NativeModule(), keyed(values, null), answers);
        for (const method of sync) module[method] = (...args) => answers[method]?.(...args);
        for (const method of async)
          module[method] = (...args) => EnginePromise.resolve(answers[method]?.(...args));
        module.ViewPrototypes = { [name]: { ...module } };
        return [name, module];
      }),
    ),
    getViewConfig: name => ({
      validAttributes: keyed(expoModules[name].props, true),
      directEventTypes: Object.fromEntries(
        expoModules[name].events.map(event => [
          event.replace('on', 'top'),
          { registrationName: event },
        ]),
      ),
    }),
  };

  // Views are a plain tree.
  const roots = {};
  // Out of sight of libraries that copy whole views to other threads.
  const fiber = Symbol('fiber');
  const greeted = new Set();
  let tell;
  function greet(view) {
    const says = {
      RNCSafeAreaProvider: ['topInsetsChange', { insets, frame }],
      RNMapsMapView: ['topMapReady', {}],
      ViewManagerAdapter_ExpoCamera: ['topCameraReady', {}],
    }[view.name];
    if (says && !greeted.has(view.tag)) plan(() => tell(view[fiber], ...says), 5);
    greeted.add(view.tag);
    view.children.forEach(greet);
  }
  const copy = (view, props = {}) => ({ ...view, props: { ...view.props, ...props } });
  world.nativeFabricUIManager = {
    createNode: (tag, name, _, props, handle) => ({
      tag,
      name,
      props: props ?? {},
      [fiber]: handle,
      children: [],
    }),
    cloneNodeWithNewChildren: view => ({ ...view, children: [] }),
    cloneNodeWithNewProps: copy,
    cloneNodeWithNewChildrenAndProps: (view, props) => ({ ...copy(view, props), children: [] }),
    createChildSet: () => [],
    appendChild: (parent, child) => (parent.children.push(child), parent),
    appendChildToSet: (set, child) => void set.push(child),
    completeRoot(rootTag, set) {
      roots[rootTag] = set;
      set.forEach(greet);
    },
    registerEventHandler: handler => void (tell = handler),
    measure: (_, answer) => answer(...box, 0, 0),
    measureInWindow: (_, answer) => answer(...box),
    getBoundingClientRect: () => box,
    findShadowNodeByTag_DEPRECATED: () => null,
    dispatchCommand() {},
    setNativeProps() {},
    configureNextLayoutAnimation() {},
    setIsJSResponder() {},
    sendAccessibilityEvent() {},
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  const wordsOf = ({ name, props, children }) =>
    [name, props.text, props.accessibilityLabel, ...children.map(wordsOf)]
      .filter(Boolean)
      .join('\n');
  /** Names of views, texts and labels, a line for each. */
  world.phone.read = () => (roots[1] ?? []).map(wordsOf).join('\n');
  /** Holds a QR code up to the camera. */
  world.phone.holdUp = data => {
    (function look(view) {
      if (view.name === 'ViewManagerAdapter_ExpoCamera')
        tell(view[fiber], 'topBarcodeScanned', { type: 'qr', data });
      view.children.forEach(look);
    })({ children: roots[1] });
  };
  /** Types into the field of this name. */
  world.phone.type = (label, text) => {
    (function look(view) {
      if (view.name?.includes('TextInput') && view.props.accessibilityLabel === label)
        tell(view[fiber], 'topChange', { text, eventCount: 1 });
      view.children.forEach(look);
    })({ children: roots[1] });
  };
  /** Presses the last thing that shows this text, as a screen reader does. */
  world.phone.press = text => {
    let target;
    (function look(view, pressable) {
      const canPress = view[fiber].stateNode?.canonical?.currentProps?.onClick;
      const nearest = canPress ? view : pressable;
      if (view.props.text === text || view.props.accessibilityLabel === text) target = nearest;
      view.children.forEach(child => look(child, nearest));
    })({ [fiber]: {}, props: {}, children: roots[1] });
    if (!target) throw new Error(`Nothing to press shows "${text}"`);
    tell(target[fiber], 'topClick', {});
  };
})(globalThis);
