// The JavaScript side of a phone: runs a production bundle, unchanged, in an empty JavaScript context that has no more
// than Hermes and React Native's native side provide.
import vm from 'node:vm';
import type {Bundle} from './bundle';
import {type Clock, newClock} from './clock';
import {newFileLoader} from './fileLoader';
import {limitEngine} from './limitEngine';
import {newMeter} from './meter';
import {type NativeAnswers, nativeModules} from './nativeModules';
import {newViews} from './views';

type Part = (isLate: boolean) => unknown;

/** Runs React's work on this clock, one part after the other and without interruption. */
function schedulerOn(clock: Clock) {
  const schedule = (part: Part): number =>
    clock.later(() => {
      const rest = part(false);
      if (typeof rest === 'function') schedule(rest as Part);
    });
  return {
    unstable_scheduleCallback: (_priority: number, part: Part) => schedule(part),
    unstable_cancelCallback: clock.cancel,
    unstable_shouldYield: () => false,
    unstable_requestPaint: () => undefined,
    unstable_now: clock.now,
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
  };
}

/** Calls `onEvaluated` whenever a module of the bundle is evaluated. */
function watchModules(world: object, onEvaluated: (id: number) => void) {
  type Factory = (...args: unknown[]) => void;
  let define: unknown;
  Object.defineProperty(world, '__d', {
    get: () => define,
    set(original) {
      define = (factory: Factory, id: number, imports: unknown) => {
        const watched: Factory = (...args) => {
          onEvaluated(id);
          factory(...args);
        };
        original(watched, id, imports);
      };
    },
  });
}

const ERROR_LEVEL = 3;

let reportRejection: (reason: unknown) => void;
process.on('unhandledRejection', reason => reportRejection(reason));

/** Use only one machine at a time: a rejection that nobody catches is reported to the newest one. */
export function newMachine({script, files, locate}: Bundle) {
  const world = vm.createContext(vm.constants.DONT_CONTEXTIFY);
  const faults: unknown[] = [];
  function report(fault: unknown) {
    if (!faults.includes(fault)) faults.push(fault);
  }
  reportRejection = report;

  const clock = newClock(report);
  const meter = newMeter();
  const {natively} = meter;
  const callableModules: Record<string, () => {runApplication(root: string, parameters: object): void}> = {};

  let layingOut = 0;
  const views = newViews(() => {
    clock.cancel(layingOut);
    layingOut = clock.globals.requestAnimationFrame(() => {
      for (const sendLayout of natively(views.newLayouts)) sendLayout();
    });
  }, report);

  const fetch = (...request: unknown[]) => load('sandbox/android/bank').fetchFromBank(...request);
  const loadFile = newFileLoader(files, id => world.__r(id), {...clock.globals, fetch});
  const load = (file: string) => natively(() => loadFile(file));
  const answers: NativeAnswers = Object.assign(
    {},
    ...['reactNative', 'network', 'libraries'].map(name => load(`sandbox/android/answers/${name}`).answers),
  );
  const modules = nativeModules(answers, {report, natively});

  watchModules(world, id => meter.onEvaluated(files[id]));
  Object.assign(world, clock.globals, {
    ...{window: world, global: world, self: world, atob, btoa, TextEncoder},
    HermesInternal: {hasPromise: () => true},
    nativePerformanceNow: clock.now,
    nativeLoggingHook: (message: string, level: number) => level >= ERROR_LEVEL && report(message),
    nativeModuleProxy: modules,
    nativeFabricUIManager: views.manager,
    nativeRuntimeScheduler: schedulerOn(clock),
    __nativeComponentRegistry__hasComponent: () => true,
    RN$Bridgeless: true,
    // React Native also reports here what an error boundary has caught.
    RN$handleException(fault: unknown) {
      report(fault);
      return true;
    },
    RN$registerCallableModule(name: string, get: (typeof callableModules)[string]) {
      callableModules[name] = get;
    },
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (_renderer: number, root: {current: never}) => meter.onCommit(root.current),
    },
  });
  limitEngine(world, report);

  /** Throws the faults that were reported since the last check. */
  function check() {
    const found = faults.splice(0).map(fault => (fault as Error)?.stack ?? String(fault));
    if (found.length > 0) throw new Error(locate([...new Set(found)].join('\n')));
  }

  const loading = meter.start();
  script.runInContext(world);
  const loaded = loading();

  let rootTag = 1;
  let isRunning = false;

  /** Closes the running root. Its code stays loaded. */
  function close() {
    if (isRunning) world.RN$stopSurface(rootTag);
    isRunning = false;
  }

  return {
    clock,
    meter,
    views,
    answers,
    load,
    /** The work that evaluating the bundle took. */
    loaded,
    /** Starts a root as a host does, after closing the running one. */
    run(root: string, initialProps: object) {
      close();
      isRunning = true;
      rootTag += 10;
      clock.later(() => callableModules.AppRegistry().runApplication(root, {rootTag, initialProps}));
    },
    close,
    check,
  };
}
