// The views of a simulated phone: keeps the tree that React renders, and lays it out very roughly. Time spent here
// isn't counted as the script's. But visiting many views empties the processor's cache, which makes the script slower,
// so visit as few as possible.

// biome-ignore lint/suspicious/noExplicitAny: each kind of view has its own.
type Props = Record<string, any>;

export interface View {
  tag: number;
  name: string;
  props: Props;
  children: View[];
  /** React's handle, which events are sent to. */
  instance: unknown;
}

export const SCREEN = {width: 360, height: 640};

/** On every view these props must be texts: any other value ends the app on Android. */
const TEXTS = ['accessibilityLabel', 'accessibilityHint', 'placeholder', 'nativeID', 'testID', 'title'];

/** The height of a view that has none of its own and doesn't fill the screen. */
const ROW_HEIGHT = 80;

export function withChildren(views: View[], found: View[] = []): View[] {
  for (const view of views) {
    found.push(view);
    withChildren(view.children, found);
  }
  return found;
}

export const textOf = (views: View[]): string =>
  views.map(({props, children, name}) => (name === 'RCTRawText' ? props.text : textOf(children))).join('');

export const scrolls = (view: View) => view.name === 'RCTScrollView';

function heightOf(view: View, parent?: View): number {
  const {height, flex, position} = view.props;
  if (typeof height === 'number') return height;
  if (parent && scrolls(parent)) return view.children.reduce((sum, row) => sum + heightOf(row), 0);
  return scrolls(view) || flex || position === 'absolute' ? SCREEN.height : ROW_HEIGHT;
}

export const contentHeightOf = (list: View) => heightOf(list.children[0], list);

/**
 * Views whose contents are laid out already. React never changes a rendered view or its contents: it renders a new one.
 */
const laidOut = new WeakSet<View>();

/** Returns each view that has `onLayout`, with its place. All are as wide as the screen, and each is below the last. */
function layOut(views: View[], parent?: View, placed: [View, {y: number; height: number}][] = []) {
  let below = 0;
  for (const view of views) {
    const place = {y: below, height: heightOf(view, parent)};
    if (view.props.position !== 'absolute') below += place.height;
    if (view.props.onLayout) placed.push([view, place]);
    if (laidOut.has(view)) continue;
    laidOut.add(view);
    layOut(view.children, view, placed);
  }
  return placed;
}

export function newViews(onFrame: () => void, report: (fault: Error) => void) {
  const sentPlaces = new Map<number, string>();
  const commands: {name: string; args: unknown[]}[] = [];
  const windows: number[] = [];
  let shown: View[] = [];
  let dispatch: (instance: unknown, event: string, payload: object) => void;

  function copy(view: View, props: Props, children: View[] = []): View {
    checkTexts(props);
    return {...view, props: {...view.props, ...props}, children: [...children]};
  }
  const ignore = () => undefined;

  function checkTexts(props: Props | null) {
    for (const name of TEXTS) {
      const value = props?.[name] ?? '';
      if (typeof value !== 'string') report(new Error(`${name} must be a text, not ${value}`));
    }
  }

  const send = (view: View, event: string, payload = {}) => dispatch(view.instance, event, payload);

  return {
    shown: () => shown,
    commands,
    windows,
    send,
    /** Returns a function for each view whose place has changed. It sends the view its layout event. */
    newLayouts: () =>
      layOut(shown).flatMap(([view, place]) => {
        if (sentPlaces.get(view.tag) === JSON.stringify(place)) return [];
        sentPlaces.set(view.tag, JSON.stringify(place));
        return () => send(view, 'topLayout', {layout: {x: 0, width: SCREEN.width, ...place}});
      }),
    /** What React's renderer calls. */
    manager: {
      createNode: (
        tag: number,
        name: string,
        _root: number,
        props: Props | null,
        instance: unknown,
      ): View => {
        checkTexts(props);
        if (name === 'RCTModalHostView') windows.push(tag);
        return {tag, name, props: props ?? {}, instance, children: []};
      },
      cloneNodeWithNewChildren: (view: View): View => ({...view, children: []}),
      cloneNodeWithNewProps: (view: View, props: Props) => copy(view, props, view.children),
      cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => copy(view, props),
      appendChild(view: View, child: View) {
        if (child.name === 'RCTRawText' && !view.name.includes('Text')) {
          report(new Error(`"${child.props.text}" stands outside a Text`));
        }
        view.children.push(child);
      },
      createChildSet: () => [],
      appendChildToSet: (set: View[], child: View) => set.push(child),
      completeRoot(_root: number, set: View[]) {
        shown = set;
        onFrame();
      },
      registerEventHandler(handler: typeof dispatch) {
        dispatch = handler;
      },
      unstable_DefaultEventPriority: 16,
      unstable_getCurrentEventPriority: () => 16,
      /** React Native looks here for a view that React has removed, for example to take the caret from it. */
      findShadowNodeByTag_DEPRECATED: (tag: number) => withChildren(shown).find(view => view.tag === tag),
      dispatchCommand: (_view: View, name: string, args: unknown[]) => commands.push({name, args}),
      sendAccessibilityEvent: ignore,
      setIsJSResponder: ignore,
      setNativeProps: ignore,
      configureNextLayoutAnimation: ignore,
      measure: ignore,
      measureInWindow: ignore,
      measureLayout: ignore,
    },
  };
}
