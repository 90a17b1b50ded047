// A simulated phone that runs a production bundle, and what a user or a host can do with it.
import type {Bundle} from './bundle';
import {newMachine} from './machine';
import type {Work} from './meter';
import type {Answer} from './nativeModules';
import {contentHeightOf, SCREEN, scrolls, textOf, type View, withChildren} from './views';

export interface Step extends Work {
  /** The milliseconds that passed on the phone's clock. */
  waited: number;
}

const PATIENCE = 90_000;

export function turnOn(bundle: Bundle) {
  const {clock, meter, views, answers, load, loaded, run, close, check} = newMachine(bundle);
  const {natively} = meter;
  const offsets = new Map<number, number>();
  let isStarted = false;
  let read = {views: views.shown(), text: ''};

  load('sandbox/host/host').installModules();

  /** All the text that is rendered, also on the screens behind the one in front. */
  function text() {
    if (read.views !== views.shown())
      read = {views: views.shown(), text: natively(() => textOf(views.shown()))};
    return read.text;
  }

  /** Returns the last view that passes the first test, which is the one in front. If none does, tries the next test. */
  function find(what: string, ...tests: ((view: View) => unknown)[]): View {
    const found = natively(() => tests.map(test => withChildren(views.shown()).findLast(test)).find(Boolean));
    if (!found) throw new Error(`There is no ${what} in: ${text()}`);
    return found;
  }

  async function wait(ms: number) {
    await clock.pass(ms);
    check();
  }

  /** Waits for the first frame that holds a text, or for a condition. */
  async function until(wanted: string | (() => boolean)) {
    const isThere = await clock.pass(
      PATIENCE,
      typeof wanted === 'string' ? () => text().includes(wanted) : wanted,
    );
    check();
    if (!isThere) throw new Error(`Waited in vain for ${wanted}\nDrawn: ${text()}`);
  }

  function send(view: View, event: string, payload?: object) {
    views.send(view, event, payload);
    return wait(0);
  }

  /** Returns the button that has this accessible name, or this text. */
  function button(name: string) {
    const pressable = (view: View) => view.props.accessible && view.props.focusable;
    return find(
      `button "${name}"`,
      view => pressable(view) && (isNamed(name)(view) || textOf([view]) === name),
      view => pressable(view) && textOf([view]).includes(name),
    );
  }

  const isNamed = (name: string) => (view: View) => view.props.accessibilityLabel === name;

  return {
    text,
    find,
    /** Sends a view an event of Android's, such as "topLayout". */
    emit: views.send,
    /** The commands that the app has sent to its views, oldest first. */
    commands: views.commands,
    /** The tags of all windows that React has created. Android shows each at once, also one that React throws away. */
    windows: views.windows,
    /** Lets so many milliseconds pass on the phone's clock. Like all steps, it throws what went wrong on the phone. */
    wait,
    /** Loads a file that the bundle doesn't contain, by its path from the project's root. */
    load,

    /** Sets what a method of a native module with a spec answers from now on. */
    answerNatively(module: string, method: string, answer: Answer) {
      answers[module] = {...answers[module], [method]: answer};
    },

    until,

    /** Waits until a promise of the app has settled, and returns its value. */
    async finish<Value>(promised: Value | Promise<Value>): Promise<Value> {
      let isSettled = false;
      void Promise.allSettled([promised]).then(() => (isSettled = true));
      await until(() => isSettled);
      return promised;
    },

    close,

    /** Starts a root as a host does. */
    start(root: string, launch: {screenName?: string; screenData?: string} = {}) {
      isStarted = true;
      run(root, launch);
    },

    /** Presses a button as a screen reader does. */
    press: (name: string) => send(button(name), 'topClick'),

    /** Taps a button with a finger, at this height of its window. */
    async tap(name: string, pageY: number) {
      const view = button(name);
      const touch = {identifier: 0, target: view.tag, pageX: 180, pageY, timestamp: clock.now()};
      await send(view, 'topTouchStart', {...touch, touches: [touch], changedTouches: [touch]});
      await send(view, 'topTouchEnd', {...touch, touches: [], changedTouches: [touch]});
    },

    /** Puts a text into the field of that accessible name, as one key press does. */
    type(name: string, typed: string) {
      const field = find(`field "${name}"`, view => view.name === 'AndroidTextInput' && isNamed(name)(view));
      // Android sends both events before the script's next turn.
      views.send(field, 'topChange', {text: typed, eventCount: (field.props.mostRecentEventCount ?? 0) + 1});
      return send(field, 'topSelectionChange', {selection: {start: typed.length, end: typed.length}});
    },

    /** Scrolls the list that contains a text down, by default by one screen, and lets it render its rows. */
    async scroll(holding: string, by = SCREEN.height) {
      const list = find(`list with "${holding}"`, view => scrolls(view) && textOf([view]).includes(holding));
      const y = (offsets.get(list.tag) ?? 0) + by;
      offsets.set(list.tag, y);
      const contentSize = {width: SCREEN.width, height: contentHeightOf(list)};
      await send(list, 'topScroll', {contentOffset: {x: 0, y}, contentSize, layoutMeasurement: SCREEN});
      await wait(1000);
    },

    /** Measures the script's work during a step. If that starts the first root, evaluating the bundle counts too. */
    async measure(step: () => unknown): Promise<Step> {
      const before = isStarted ? {time: 0, modules: []} : {time: loaded.time, modules: meter.evaluated()};
      const began = clock.now();
      const since = meter.start();
      await step();
      const {time, components, modules} = since();
      return {
        time: before.time + time,
        components,
        modules: [...before.modules, ...modules],
        waited: clock.now() - began,
      };
    },
  };
}

export type Phone = ReturnType<typeof turnOn>;
