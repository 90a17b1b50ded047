// A phone without its native side: runs a production bundle in a bare JavaScript machine, keeps the views that it
// draws, and can be touched.
import {setTimeout as wait} from 'node:timers/promises';
import v8 from 'node:v8';
import vm from 'node:vm';

// A phone runs precompiled bytecode, so what the first run has compiled is kept for the next ones.
v8.setFlagsFromString('--no-flush-bytecode');

// The flag has to be set before the next line, because only a context made afterwards gets the
// global `gc`.
v8.setFlagsFromString('--expose-gc');
const collectGarbage = vm.runInNewContext('gc');

/** A native module that has every method; those not told here do nothing. */
const native = (known = {}) =>
  new Proxy(known, {
    // `then` stays undefined so that a promise doesn't take the module for another promise, and
    // `toJSON` so that JSON doesn't call it. Other missing methods are made once and kept, so
    // repeated reads give the same function.
    get(target, name) {
      if (typeof name === 'string' && !['then', 'toJSON'].includes(name)) target[name] ??= () => undefined;
      return target[name];
    },
  });

const size = {width: 360, height: 640};
const screen = {...size, scale: 2, fontScale: 1, densityDpi: 320};

/**
 * What `getConstants` returns, by the name of the native module. A module that isn't listed here
 * gets an empty object.
 */
const constants = {
  PlatformConstants: {reactNativeVersion: {major: 0, minor: 86, patch: 3}, Version: 34, uiMode: 'normal'},
  DeviceInfo: {
    Dimensions: {window: screen, screen, windowPhysicalPixels: screen, screenPhysicalPixels: screen},
  },
  SourceCode: {scriptURL: 'assets://index.android.bundle'},
  I18nManager: {isRTL: false, doLeftAndRightSwapInRTL: true},
  RNCSafeAreaContext: {
    initialWindowMetrics: {insets: {top: 24, left: 0, right: 0, bottom: 0}, frame: {x: 0, y: 0, ...size}},
  },
  StatusBarManager: {HEIGHT: 24},
  AppState: {initialAppState: 'active'},
};

function nativeModules() {
  const modules = {
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, {get: () => () => false}),
    NativeMicrotasksCxx: {queueMicrotask},
    NativePerformanceCxx: null,
    NativeIntersectionObserverCxx: null,
    NativeMutationObserverCxx: null,
    Appearance: native({getColorScheme: () => 'light'}),
  };
  // Modules are made when first asked for. The test is `in` and not the value, so an entry of null
  // stays null and tells the library that the module is absent.
  return new Proxy(modules, {
    get(_, name) {
      if (!(name in modules)) modules[name] = native({getConstants: () => constants[name] ?? {}});
      return modules[name];
    },
  });
}

/** Counts the modules of a bundle, and which of them are evaluated. */
function countModules(world) {
  const modules = {all: 0, evaluated: 0};
  let define;
  // The bundle itself assigns `__d`, the function that defines its modules. The setter catches
  // that assignment and puts a counting version in its place, so this must be set up before the
  // bundle runs.
  Object.defineProperty(world, '__d', {
    get: () => define,
    set(original) {
      define = (factory, ...rest) => {
        modules.all += 1;
        // Metro calls the factory when a module is first required, so this counts evaluated
        // modules, while the line above counts defined ones.
        const counted = (...args) => {
          modules.evaluated += 1;
          factory(...args);
        };
        original(counted, ...rest);
      };
    },
  });
  return modules;
}

/**
 * A view comes before its children, so a search finds the outermost match first.
 */
const withChildren = views => views.flatMap(view => [view, ...withChildren(view.children)]);
/**
 * The parts are joined without a separator, because React makes separate text nodes of `Open
 * {route}`: "Open " and "List" must read "Open List".
 */
const textOf = views =>
  withChildren(views)
    .map(({props}) => props.text)
    .join('');

export function turnOn() {
  // What an earlier phone has left behind is no cost of this one.
  collectGarbage();
  // This is the global object of the new context itself: what is put on it is a global for the
  // bundle, and the bundle's globals can be read from it.
  const world = vm.createContext(vm.constants.DONT_CONTEXTIFY);
  const modules = countModules(world);
  const turboModules = nativeModules();
  const callable = {};
  const frameListeners = new Set();
  let views = [];
  let sendEvent;
  let renders = 0;
  const ends = [];
  let isOn = true;

  /** Like a timer of Node, but it ends with the phone. */
  const timer =
    (start, clear) =>
    (run, ...rest) => {
      // The callback checks `isOn` when it runs, and `turnOff` also clears the timer, so nothing
      // of this phone runs on beside the next one.
      const started = start((...args) => isOn && run(...args), ...rest);
      ends.push(() => clear(started));
      return started;
    };
  const soon = timer(setImmediate, clearImmediate);

  // React's new renderer never changes a drawn node but builds the next tree from copies. The list
  // of children is copied too, so that a later `appendChild` can't alter the tree still on
  // display.
  const copy = (view, props, children) => ({
    ...view,
    props: {...view.props, ...props},
    children: [...children],
  });
  const viewManager = native({
    createNode: (_tag, name, _root, props, instance) => ({name, props: props ?? {}, instance, children: []}),
    cloneNode: view => copy(view, {}, view.children),
    cloneNodeWithNewChildren: (view, children = []) => copy(view, {}, children),
    cloneNodeWithNewProps: (view, props) => copy(view, props, view.children),
    // The copy starts without children; they follow through `appendChild`.
    cloneNodeWithNewChildrenAndProps: (view, props) => copy(view, props, []),
    createChildSet: () => [],
    appendChild(view, child) {
      view.children.push(child);
      return view;
    },
    appendChildToSet: (set, child) => void set.push(child),
    // React hands over a complete tree here, which is what counts as a frame. A listener may
    // remove itself during the loop, as a Set allows that.
    completeRoot(_root, set) {
      views = set;
      for (const hear of frameListeners) hear();
    },
    registerEventHandler(handler) {
      sendEvent = handler;
    },
    unstable_DefaultEventPriority: 16,
    unstable_getCurrentEventPriority: () => 16,
  });

  const scheduler = {
    // A task may return a function for the rest of its work. That rest gets a turn of its own, so
    // timers and replies can come in between.
    unstable_scheduleCallback(_priority, task) {
      const work = part =>
        soon(() => {
          const rest = part(false);
          if (typeof rest === 'function') work(rest);
        });
      work(task);
    },
    unstable_cancelCallback: () => undefined,
    unstable_shouldYield: () => false,
    unstable_requestPaint: () => undefined,
    unstable_now: () => performance.now(),
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
  };

  Object.assign(world, {
    window: world,
    global: world,
    self: world,
    ...{console, performance, crypto, structuredClone, atob, btoa, TextDecoder, TextEncoder, URL},
    HermesInternal: {hasPromise: () => true},
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook: (message, level) => level > 2 && console.error(message),
    RN$Bridgeless: true,
    // The result is true, which tells React Native that the fault has been dealt with.
    RN$handleException: fault => !console.error(fault.message),
    RN$registerCallableModule(name, get) {
      callable[name] = get;
    },
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: name => turboModules[name],
    nativeModuleProxy: turboModules,
    nativeFabricUIManager: viewManager,
    nativeRuntimeScheduler: scheduler,
    // React tells developer tools whenever it has rendered something.
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      // This is called once for each commit of a root, however many components were rendered in
      // it.
      onCommitFiberRoot() {
        renders += 1;
      },
      onCommitFiberUnmount: () => undefined,
    },
    setTimeout: timer(setTimeout, clearTimeout),
    setInterval: timer(setInterval, clearInterval),
    setImmediate: soon,
    // The callback runs in the next turn instead of at a display's pace, so no waiting for a
    // screen refresh gets into the times.
    requestAnimationFrame: run => soon(() => run(performance.now())),
    queueMicrotask,
    ...{clearTimeout, clearInterval, clearImmediate, cancelAnimationFrame: clearImmediate},
  });

  const find = holds => {
    const found = withChildren(views).find(holds);
    if (!found) throw new Error(`No such view: ${holds}\nDrawn: ${textOf(views)}`);
    return found;
  };
  // Events go to the `instance`, which copies keep, so a view found earlier can still be used
  // after later frames. React registers its handler while the bundle starts, so nothing can be
  // sent before that.
  const send = (view, event, payload = {}) => sendEvent(view.instance, event, payload);

  return {
    /** What the bundle finds and leaves there. */
    world,
    modules,
    /** Evaluates a bundle and starts one of its roots. */
    start(bundle, root) {
      // Running the bundle registers `AppRegistry` as a callable module, which the next line
      // needs.
      bundle.runInContext(world);
      callable.AppRegistry().runApplication(root, {rootTag: 11, initialProps: {}});
    },
    /** Milliseconds from an action to the first frame that holds a text. */
    timeTo: (text, act) =>
      new Promise((resolve, reject) => {
        // This is Node's own timer, so it still rejects if the phone is turned off meanwhile.
        const limit = setTimeout(
          () => reject(new Error(`"${text}" is not drawn, but ${textOf(views)}`)),
          10_000,
        );
        // The time is taken before the text is searched for, so the search doesn't count. The text
        // must not be drawn before the action, or the first frame after it would match.
        const hear = () => {
          const ended = performance.now();
          if (!textOf(views).includes(text)) return;
          frameListeners.delete(hear);
          clearTimeout(limit);
          resolve(ended - began);
        };
        // The listener is added before the action, which may draw at once.
        frameListeners.add(hear);
        const began = performance.now();
        act();
      }),
    /** How often React renders after an action. */
    async countRenders(act) {
      // Renders up to 500 ms after the action count, so those that follow from timers or replies
      // within that time are included.
      const before = renders;
      act();
      await wait(500);
      return renders - before;
    },
    /** What can be pressed under a label. */
    button: label => find(({props, children}) => props.accessible && textOf(children).includes(label)),
    press: view => send(view, 'topClick'),
    type: (label, text) =>
      send(
        find(({name, props}) => name === 'AndroidTextInput' && props.accessibilityLabel === label),
        'topChange',
        {text, eventCount: 1},
      ),
    find,
    send,
    textOf,
    turnOff() {
      isOn = false;
      for (const end of ends) end();
    },
  };
}
