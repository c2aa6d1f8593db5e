/*
 * Runs the built Android application inside a Node sandbox, with simulated native modules, network
 * and screen. `startPhone` prepares the globals first, then runs the bundle in them and starts its
 * root component. From then on, tests act by calling handlers of rendered nodes or by sending
 * device events, and they wait by polling the screen. Variables such as `hours`, `isFull` and
 * `isLeft` connect the returned controls with the native modules, so each phone has its own state,
 * except for a `stored` map that the caller passes to several phones.
 */
import { randomUUID } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createContext, runInContext, Script } from 'node:vm';
import { type Any, Emitter, standIn } from './native';
import { createNetwork } from './network';
import { createScreen, type Node, textOf } from './screen';

const SCRIPTS = join(__dirname, '../../dist/android/_expo/static/js/android');
const PATIENCE = 60_000;

let script: Script;

/**
 * The patched bundle is compiled once and kept in `script`; each phone runs it in a new context,
 * so globals are not shared. The bundle must be the first entry of its directory.
 */
function readPhoneBuild() {
  if (script) return script;
  const code = readFileSync(join(SCRIPTS, readdirSync(SCRIPTS)[0]!), 'utf8')
    // Runs animation code on the main thread, because the simulated phone has no separate thread for animations.
    .replace(/function createSerializable\(value[^)]*\) \{/, '$& return value;')
    // Checking whether `document` exists is allowed; any other use is reported as an error.
    .replace(/\btypeof document\b/g, '"undefined"')
    .replace(/\b(?:window|self|global|globalThis)\.document\b/g, 'undefined');
  script = new Script(code, { filename: 'application.js' });
  return script;
}

/** Timers must not keep the test process running. */
const loose =
  (start: Any) =>
  (...values: Any) => {
    const timer = start(...values);
    timer.unref?.();
    return timer;
  };

const constants = (values: object) => ({ getConstants: () => values });

interface Options {
  server: string;
  stored?: Map<string, string>;
  link?: string;
}

/** Native modules do nothing, except those that the tests need. */
export function startPhone({ server, stored = new Map(), link }: Options) {
  // A fault ends any waiting in `until`; entries in `errors` only add detail to its message.
  const faults: string[] = [];
  const errors: string[] = [];
  const callable: Record<string, () => Any> = {};
  // Works only after the bundle has registered its event emitter; before that, the call throws.
  const tell = (event: string, ...values: unknown[]) => callable.RCTDeviceEventEmitter!().emit(event, ...values);
  const size = { width: 393, height: 851 };
  const opened = new Set<string>();
  // The callback uses `screens`, which is declared below, so it must not run before that
  // declaration has.
  const screen = createScreen(size, () => {
    for (const name of screens()) opened.add(name);
  });
  // Removes the hyphen and the 21 characters that end a screen's ID: `(tabs)-` followed by 21
  // characters gives `(tabs)`.
  const screens = () =>
    screen
      .nodes()
      .filter(({ view, props }) => view === 'RNSScreen' && props.screenId)
      .map(({ props }): string => props.screenId.replace(/-[\w-]{21}$/, ''));
  const { Networking, ExpoFetchModule, calls, isBusy, setOnline } = createNetwork(server, tell);
  let isFull = false;
  let hours = 0;
  let isLeft = false;

  // Reports physical pixels: a width of 393 becomes 393 × 2.75 = 1080.75. `size` is read at each
  // call.
  const dimensions = () => {
    const scale = 2.75;
    const physical = { width: size.width * scale, height: size.height * scale, scale, fontScale: 1, densityDpi: 440 };
    return { windowPhysicalPixels: physical, screenPhysicalPixels: physical };
  };

  /** Native modules with an implementation; null for modules that this device doesn't have. */
  const modules: Record<string, Any> = {
    PlatformConstants: constants({
      Version: 35,
      uiMode: 'normal',
      reactNativeVersion: { major: 0, minor: 85, patch: 0 },
    }),
    DeviceInfo: { getConstants: () => ({ Dimensions: dimensions() }) },
    SourceCode: constants({ scriptURL: 'assets://index.android.bundle' }),
    AppState: { ...constants({ initialAppState: 'active' }), getCurrentAppState() {} },
    I18nManager: constants({ isRTL: false }),
    IntentAndroid: standIn({ getInitialURL: async () => link ?? null }),
    DeviceEventManager: { invokeDefaultBackPressHandler: () => (isLeft = true) },
    Networking,
    ExceptionsManager: {
      reportException: ({ message, isFatal }: Any) => (isFatal ? faults : errors).push(message),
    },
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => undefined }),
    NativeMicrotasksCxx: { queueMicrotask },
    NativeDOMCxx: standIn({
      linkRootNode: () => ({ children: [] }),
      // Nothing is laid out here, so an element reports the full width and a height of 100,
      // whatever it contains.
      getBoundingClientRect: () => [0, 0, size.width, 100],
      measure: (_: Node, done: Any) => done(0, 0, size.width, 100, 0, 100),
      measureInWindow: (_: Node, done: Any) => done(0, 100, size.width, 100),
      measureLayout: (_: Node, __: Node, ___: Any, done: Any) => done(0, 0, size.width, 100),
    }),
    RNCAsyncStorage: {
      multiGet: (keys: string[], done: Any) =>
        done(
          null,
          keys.map(key => [key, stored.get(key) ?? null]),
        ),
      multiSet(pairs: [string, string][], done: Any) {
        // A full disk rejects the whole batch before anything is written. Reading and removing
        // still work.
        if (isFull) return done([{ message: 'database or disk is full (code 13 SQLITE_FULL)' }]);
        for (const pair of pairs) stored.set(...pair);
        done(null);
      },
      multiRemove(keys: string[], done: Any) {
        for (const key of keys) stored.delete(key);
        done(null);
      },
    },
    ...Object.fromEntries(
      'DevSettings ExpoGo EXDevLauncher NativeUnimoduleProxy PlatformLocalStorage RNC_AsyncSQLiteDBStorage MediaBrowser NativePerformanceCxx NativePerformanceObserverCxx NativeIntersectionObserverCxx NativeIdleCallbacksCxx UIManager'
        .split(' ')
        .map(name => [name, null]),
    ),
  };
  const expoModules: Record<string, Any> = {
    ExpoFetchModule,
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoUpdates: { isEnabled: false, manifestString: null, updateId: null, initialContext: {} },
    ExpoLocalization: { getLocales: () => [{ languageTag: 'en-US', languageCode: 'en' }], getCalendars: () => [{}] },
    ExpoCrypto: { randomUUID, getRandomBytes: (length: number) => new Uint8Array(length) },
    ExpoLinking: { getLinkingURL: () => link ?? null },
    ExponentConstants: {
      executionEnvironment: 'bare',
      manifest: JSON.stringify({ name: 'VESKARA', slug: 'veskara', scheme: 'veskara', version: '1' }),
    },
  };
  const made = new Map<string, Any>();
  // Modules are created on first use and then kept, so listeners are still there when a module is
  // asked for again. The prefix `expo ` keeps an Expo module apart from a native module of the
  // same name.
  const once = (name: string, make: () => Any) => made.get(name) ?? made.set(name, make()).get(name);
  const moduleOf = (name: string) => (modules[name] === null ? null : once(name, () => standIn(modules[name])));
  const expoModuleOf = (name: string) =>
    modules[name] === null
      ? undefined
      : once(`expo ${name}`, () => standIn(Object.assign(new Emitter(), expoModules[name])));

  const phone: Any = {
    setTimeout: loose(setTimeout),
    clearTimeout,
    setInterval: loose(setInterval),
    clearInterval,
    setImmediate,
    clearImmediate,
    queueMicrotask,
    TextEncoder,
    btoa,
    atob,
    process: { env: { JEST_WORKER_ID: '1' } },
    HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker() {}, getRuntimeProperties: () => ({}) },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, make: () => Any) => (callable[name] = make),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({ NativeProps: {} }),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook() {},
    // Sixteen milliseconds give about 60 frames a second. `phone.setTimeout` is used so that a
    // running animation doesn't keep the process alive.
    requestAnimationFrame: (draw: Any) => phone.setTimeout(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    __turboModuleProxy: moduleOf,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => moduleOf(String(name)) }),
    nativeFabricUIManager: screen.renderer,
    expo: {
      EventEmitter: Emitter,
      SharedObject: Emitter,
      SharedRef: Emitter,
      NativeModule: Emitter,
      modules: new Proxy({}, { get: (_, name) => expoModuleOf(String(name)) }),
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
      uuidv4: randomUUID,
    },
    __callMicrotasks() {},
    _getAnimationTimestamp: () => performance.now(),
    __workletsModuleProxy: new Proxy(
      {},
      { get: (_, name) => (work: Any) => (name === 'scheduleOnUI' ? void setTimeout(work) : undefined) },
    ),
    get document() {
      // Recorded before throwing, because the application may catch the error and the test must
      // fail anyway.
      faults.push(`The page's document was asked for, which a phone does not have. ${new Error().stack}`);
      throw new ReferenceError("Property 'document' doesn't exist");
    },
  };
  phone.global = phone;
  const context = createContext(phone);
  // Removes features that the JavaScript engine on phones doesn't have.
  runInContext(
    'for (const name of ["Segmenter", "PluralRules", "RelativeTimeFormat", "ListFormat", "DisplayNames"]) delete Intl[name]',
    context,
  );
  // The sandbox reads `hours` through this function at each `Date.now()`. With `hours` at 5, that
  // clock is 18,000,000 ms ahead; timers keep their real pace.
  phone.hoursLater = () => hours;
  runInContext('{ const now = Date.now; Date.now = () => now() + hoursLater() * 3_600_000 }', context);
  // Declares global objects as constants, because code finds them several times faster than properties of the sandbox.
  runInContext(
    'const { Array, Boolean, Error, JSON, Map, Math, Number, Object, Set, String, Symbol } = globalThis',
    context,
  );
  // The order matters: the bundle needs the globals prepared above, and it registers
  // `AppRegistry`, which the next line calls.
  readPhoneBuild().runInContext(context);
  callable.AppRegistry!().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });

  // Each text element is tested separately, so `^` and `$` stand for the start and end of one
  // element's text, not of the whole screen.
  const shows = (text: RegExp) => screen.nodes().some(node => node.view === 'RCTText' && text.test(textOf(node)));
  const fieldNamed = (name: string) => screen.nodes().findLast(({ props }) => props.accessibilityLabel === name);
  const crashed = () => faults.length > 0 || shows(/^Oops! Something broke/);

  // Looks about every 30 ms for up to 60 seconds and returns the first truthy value. After a crash
  // it gives up at once, even before the first look. The error then carries the faults, the last
  // five errors and the end of the screen's text.
  async function until<Value>(look: () => Value | undefined | false, what: string) {
    for (const end = Date.now() + PATIENCE; Date.now() < end && !crashed(); ) {
      const found = look();
      if (found) return found;
      await new Promise(done => setTimeout(done, 30));
    }
    const said = [...faults, ...errors.slice(-5)].join('\n');
    throw new Error(`${what} never came. ${said}\nOn the screen: ${screen.text().slice(-1500)}`);
  }

  return {
    stored,
    faults,
    errors,
    until,
    shows,
    isBusy,
    calls,
    has: (field: string) => Boolean(fieldNamed(field)),
    screens,
    /** All routes that were open since the start or the last `clear`, even if only for a moment. */
    opened,
    see: (text: RegExp) => until(() => shows(text), String(text)),

    // Calls the handler directly, so position and overlap on the screen play no part. If several
    // nodes match, the last one is pressed. The text counts only where a node has no label.
    async press(label: RegExp) {
      const isMeant = (node: Node) =>
        node.handle.memoizedProps?.onClick && label.test(node.props.accessibilityLabel ?? textOf(node));
      const { handle } = await until(() => screen.nodes().findLast(isMeant), `The button ${label}`);
      handle.memoizedProps.onClick({ stopPropagation() {}, nativeEvent: {} });
    },
    // Replaces the whole content of the field, because a change event reports the complete text.
    async write(field: string, text: string) {
      const { handle } = await until(() => fieldNamed(field), `The field "${field}"`);
      handle.memoizedProps.onChange({ nativeEvent: { text, eventCount: 1 } });
    },
    // The answer is read as soon as the event has been sent. If nothing in the application takes
    // the event, React Native calls `invokeDefaultBackPressHandler`, which sets `isLeft`; so true
    // means that the application would close.
    goBack() {
      isLeft = false;
      tell('hardwareBackPress');
      return isLeft;
    },
    follow: (url: string) => tell('url', { url }),
    putAway: () => tell('appStateDidChange', { app_state: 'background' }),
    takeUp(after = 0) {
      // Hours add up over several calls. They are added before the event, so the application
      // already sees the later time when it wakes.
      hours += after;
      tell('appStateDidChange', { app_state: 'active' });
    },
    setOnline,
    fillUp: () => (isFull = true),
    turn() {
      // Both sides are read before `resize` runs, so the swap can't mix old and new values. The
      // screen changes first, then the application is told.
      screen.resize({ width: size.height, height: size.width });
      tell('didUpdateDimensions', dimensions());
    },
  };
}

export type Phone = ReturnType<typeof startPhone>;
