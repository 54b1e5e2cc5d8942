// Fakes the native side of React Native and Expo, so that the app's bundle for phones runs in Node.
// Runs before that bundle. Native methods that are not faked return undefined. Native modules that
// are not faked are missing, as in an app that was built without them. All names here are internal
// to React Native and Expo: if the app fails on this phone after an upgrade but starts on a real
// one, fix this file.
(function (runtime) {
  const { os, expoModules, store, secureStore, fetchFromServer, print } = runtime.phone;
  const errors = (runtime.phone.errors = []);
  const recordError = (error, where) =>
    errors.push(`${where}: ${(error && error.stack) || error}`.slice(0, 1500));

  runtime.global = runtime.window = runtime;
  runtime.__DEV__ = false;
  runtime.RN$Bridgeless = true;
  runtime.nativeLoggingHook = (text, level) => level > 2 && print(text);
  runtime.RN$useAlwaysAvailableJSErrorHandling = true;
  runtime.RN$handleException = (error, isFatal) => {
    recordError(error, isFatal ? 'fatal' : 'caught');
    return true;
  };
  runtime.RN$registerCallableModule = () => {};
  runtime.__nativeComponentRegistry__hasComponent = () => true;
  runtime.RN$LegacyInterop_UIManager_getConstants = () => ({});
  runtime.RN$LegacyInterop_UIManager_getConstantsForViewManager = () => ({ NativeProps: {} });
  runtime.RN$LegacyInterop_UIManager_getDefaultEventTypes = () => ({});

  // A fake clock, which only moves during `phone.wait`. Each timer runs in a turn of its own of
  // Node's event loop, so that promises settle in between.
  const setRealTimeout = runtime.setTimeout;
  const tasks = new Map();
  const start = Date.now();
  let now = 0;
  let lastId = 0;
  let openRequests = 0;
  function schedule(run, ms, every) {
    tasks.set(++lastId, { id: lastId, run, at: now + Math.max(0, Number(ms) || 0), every });
    return lastId;
  }
  const cancel = id => void tasks.delete(id);
  Date.now = () => start + now;
  runtime.nativePerformanceNow = () => now;
  runtime.setTimeout = (run, ms, ...args) => schedule(() => run(...args), ms);
  runtime.setInterval = (run, ms, ...args) =>
    schedule(() => run(...args), ms, Math.max(1, ms || 0));
  runtime.requestAnimationFrame = run => schedule(() => run(now), 16);
  runtime.clearTimeout = runtime.clearInterval = runtime.cancelAnimationFrame = cancel;
  runtime.phone.wait = ms =>
    new Promise(resolve => {
      const until = now + ms;
      setRealTimeout(runNextTask, 0);
      function runNextTask() {
        // The clock stands still while a request is open.
        if (openRequests) return setRealTimeout(runNextTask, 1);
        const next = [...tasks.values()].sort((a, b) => a.at - b.at || a.id - b.id)[0];
        if (!next || next.at > until) {
          now = until;
          return setRealTimeout(resolve, 0);
        }
        now = Math.max(now, next.at);
        if (next.every) next.at = now + next.every;
        else tasks.delete(next.id);
        try {
          next.run();
        } catch (error) {
          recordError(error, 'a timer');
        }
        setRealTimeout(runNextTask, 0);
      }
    });

  const screen = { width: 390, height: 844, scale: 3, fontScale: 1, densityDpi: 480 };
  const insets = { top: 24, left: 0, right: 0, bottom: 24 };
  const frame = { x: 0, y: 0, width: 390, height: 844 };
  const bounds = [0, 0, 390, 100];
  const emptyModule = {};
  const fromKeys = (keys, value) => Object.fromEntries(keys.map(key => [key, value]));

  // This rider first allows only the approximate location, and the precise one when asked again. On
  // the iPhone the first request has been made before.
  let locationRequests = os === 'ios' ? 1 : 0;
  const isExact = () => locationRequests > 1;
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
    NativeMicrotasksCxx: { queueMicrotask: run => void Promise.resolve().then(run) },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: run =>
        schedule(() => run({ didTimeout: false, timeRemaining: () => 50 }), 1),
      cancelIdleCallback: cancel,
    },
    NativeDOMCxx: {
      linkRootNode: rootTag => ({ rootTag }),
      measure: (_, callback) => callback(...bounds, 0, 0),
    },
    BlobModule: { getConstants: () => ({ BLOB_URI_SCHEME: 'content' }) },
    DialogManagerAndroid: { getConstants: () => ({}) },
    IntentAndroid: { getInitialURL: async () => null },
    LinkingManager: { getInitialURL: async () => null },
    AccessibilityInfo: { isReduceMotionEnabled: callback => callback(false) },
    AccessibilityManager: { getCurrentReduceMotionState: callback => callback(false) },
    RNCAsyncStorage: {
      multiGet: (keys, callback) =>
        callback(
          null,
          keys.map(key => [key, store[key] ?? null]),
        ),
      multiSet(pairs, callback) {
        Object.assign(store, Object.fromEntries(pairs));
        callback(null);
      },
      multiRemove(keys, callback) {
        keys.forEach(key => delete store[key]);
        callback(null);
      },
    },
    RNCNetInfo: {
      getCurrentState: async () => ({ type: 'wifi', isConnected: true, details: null }),
    },
    RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: { insets, frame } }) },
    RNPermissions: {
      getConstants: () => ({ available: [] }),
      checkMultiple: async names => fromKeys(names, 'denied'),
      async requestMultiple(names) {
        if (names.includes(FINE_LOCATION)) locationRequests++;
        return { ...fromKeys(names, 'granted'), [FINE_LOCATION]: isExact() ? 'granted' : 'denied' };
      },
      // On iPhones each permission is requested by a call of its own, also the precise location.
      check: async () => 'granted',
      request: async () => 'granted',
      async requestLocationAccuracy() {
        locationRequests++;
        return 'full';
      },
    },
    NitroModules: { install: () => void (runtime.NitroModulesProxy = { createHybridObject }) },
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
        errors.push(`reported: ${JSON.stringify(report.errors).slice(0, 600)}`),
    },
    ...fromKeys(
      `ExceptionsManager HeadlessJsTaskSupport ImageLoader Keyboard KeyboardObserver NativeAnimatedModule
      NativeAnimatedTurboModule NativeReactNativeFeatureFlagsCxx Networking SoundManager Vibration
      DeviceEventManager WebSocketModule FileReaderModule AlertManager Linking RNSModule
      RNGestureHandlerModule RNCWebViewModule RNMapsAirModule RNSVGSvgViewModule RNSVGRenderableModule
      StripeSdk MixpanelReactNative WorkletsModule ReanimatedModule`.split(/\s+/),
      emptyModule,
    ),
  };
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
  const returnsPromises = /^(StripeSdk|Mixpanel|RNBackground)/;
  const moduleProxies = {};
  runtime.nativeModuleProxy = new Proxy(emptyModule, {
    get(_, name) {
      if (!Object.hasOwn(modules, name)) return null;
      return (moduleProxies[name] ??= new Proxy(modules[name], {
        get(module, method) {
          if (method in module || typeof method !== 'string') return module[method];
          if (method === 'then') return undefined;
          if (method === 'getConstants') return () => ({});
          return () => (returnsPromises.test(name) ? Promise.resolve() : undefined);
        },
      }));
    },
  });

  // react-native-reanimated gets an object that accepts every call: nothing is animated.
  const acceptAnything = () =>
    new Proxy(() => {}, {
      get(own, name) {
        if (name === Symbol.toPrimitive) return () => 0;
        return Object.hasOwn(own, name) ? own[name] : acceptAnything();
      },
      apply: acceptAnything,
    });
  runtime.__workletsModuleProxy = runtime.__reanimatedModuleProxy = acceptAnything();

  // Expo's modules get the methods that `expoModules` found in their native source, and no others.
  // So a call by a wrong name fails, as on a real phone.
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
  /** Without a server, requests stay unanswered. */
  class NativeRequest {
    constructor(response) {
      this.response = response;
    }
    start(address, { method, headers }, body) {
      if (!fetchFromServer) return new Promise(() => {});
      openRequests++;
      return new Promise((resolve, reject) => {
        fetchFromServer(address, { method, headers, body: body ?? undefined })
          .then(({ status, content: sent }) => {
            // Copied, because libraries do not recognise a buffer of Node's own context.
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
  const expoFakes = {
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
      manipulate: () => runtime.expo.modules.ExpoImageManipulator,
      renderAsync: () => Object.assign(runtime.expo.modules.ExpoImageManipulator, photo),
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
      getValueWithKeyAsync: key => secureStore[key] ?? null,
      setValueWithKeyAsync: (value, key) => void (secureStore[key] = value),
      deleteValueWithKeyAsync: key => delete secureStore[key],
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
  runtime.expo = {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    uuidv4: () => `id-${++lastId}`,
    modules: Object.fromEntries(
      Object.entries(expoModules).map(([name, { sync, async, values }]) => {
        const answers = expoFakes[name] ?? {};
        const module = Object.assign(new NativeModule(), fromKeys(values, null), answers);
        for (const method of sync) module[method] = (...args) => answers[method]?.(...args);
        for (const method of async)
          module[method] = (...args) => Promise.resolve(answers[method]?.(...args));
        module.ViewPrototypes = { [name]: { ...module } };
        return [name, module];
      }),
    ),
    getViewConfig: name => ({
      validAttributes: fromKeys(expoModules[name].props, true),
      directEventTypes: Object.fromEntries(
        expoModules[name].events.map(event => [
          event.replace('on', 'top'),
          { registrationName: event },
        ]),
      ),
    }),
  };

  // The native views are a plain tree.
  const roots = {};
  // A symbol, so that libraries that copy views to other threads skip it.
  const fiber = Symbol('fiber');
  const mounted = new Set();
  let sendEvent;
  function sendMountEvent(view) {
    const event = {
      RNCSafeAreaProvider: ['topInsetsChange', { insets, frame }],
      RNMapsMapView: ['topMapReady', {}],
      ViewManagerAdapter_ExpoCamera: ['topCameraReady', {}],
    }[view.name];
    if (event && !mounted.has(view.tag)) schedule(() => sendEvent(view[fiber], ...event), 5);
    mounted.add(view.tag);
    view.children.forEach(sendMountEvent);
  }
  const cloneWithProps = (view, props = {}) => ({ ...view, props: { ...view.props, ...props } });
  runtime.nativeFabricUIManager = {
    createNode: (tag, name, _, props, handle) => ({
      tag,
      name,
      props: props ?? {},
      [fiber]: handle,
      children: [],
    }),
    cloneNodeWithNewChildren: view => ({ ...view, children: [] }),
    cloneNodeWithNewProps: cloneWithProps,
    cloneNodeWithNewChildrenAndProps: (view, props) => ({
      ...cloneWithProps(view, props),
      children: [],
    }),
    createChildSet: () => [],
    appendChild: (parent, child) => (parent.children.push(child), parent),
    appendChildToSet: (set, child) => void set.push(child),
    completeRoot(rootTag, set) {
      roots[rootTag] = set;
      set.forEach(sendMountEvent);
    },
    registerEventHandler: handler => void (sendEvent = handler),
    measure: (_, callback) => callback(...bounds, 0, 0),
    measureInWindow: (_, callback) => callback(...bounds),
    getBoundingClientRect: () => bounds,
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

  const describeView = ({ name, props, children }) =>
    [name, props.text, props.accessibilityLabel, ...children.map(describeView)]
      .filter(Boolean)
      .join('\n');
  /** The names, texts and labels of all views on the screen, one a line. */
  runtime.phone.read = () => (roots[1] ?? []).map(describeView).join('\n');
  runtime.phone.scanQrCode = data => {
    (function visit(view) {
      if (view.name === 'ViewManagerAdapter_ExpoCamera')
        sendEvent(view[fiber], 'topBarcodeScanned', { type: 'qr', data });
      view.children.forEach(visit);
    })({ children: roots[1] });
  };
  /** Types into the field with this label. */
  runtime.phone.type = (label, text) => {
    (function visit(view) {
      if (view.name?.includes('TextInput') && view.props.accessibilityLabel === label)
        sendEvent(view[fiber], 'topChange', { text, eventCount: 1 });
      view.children.forEach(visit);
    })({ children: roots[1] });
  };
  /** Presses the last button that has this text or label. */
  runtime.phone.press = text => {
    let target;
    (function visit(view, pressable) {
      const canPress = view[fiber].stateNode?.canonical?.currentProps?.onClick;
      const nearest = canPress ? view : pressable;
      if (view.props.text === text || view.props.accessibilityLabel === text) target = nearest;
      view.children.forEach(child => visit(child, nearest));
    })({ [fiber]: {}, props: {}, children: roots[1] });
    if (!target) throw new Error(`Nothing to press shows "${text}"`);
    sendEvent(target[fiber], 'topClick', {});
  };
})(globalThis);
