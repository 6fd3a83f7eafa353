/*
 * Keeps the views that React draws as plain objects in memory. The renderer creates and clones
 * nodes, collects the top ones in a set and hands it to `completeRoot`. That walks the tree,
 * schedules a layout event for new views that ask for one, and passes the views to `onDrawn`. The
 * events go back through the handler that the renderer registered.
 */
import { standIn } from './natives';

type View = { name: string; props: Record<string, unknown>; owner: object; children: View[] };
type Dispatch = (owner: object, event: string, value: object) => void;

const PLACE = { x: 0, y: 0, width: 390, height: 844 };

/**
 * Replaces the native renderer. It shows nothing but reports a layout for each
 * view, because many components wait for theirs.
 */
export function createScreen(onDrawn: (views: View[]) => void) {
  let dispatch: Dispatch = () => {};
  const placed = new WeakSet<object>();

  function place({ props, owner, children }: View) {
    // Each change brings new view objects, but clones keep their `owner`. Remembering owners
    // instead of views reports a layout only once.
    if (!placed.has(owner)) {
      placed.add(owner);
      // The delay lets the current commit finish before the app reacts to the layout.
      if (props.onLayout) setTimeout(() => dispatch(owner, 'topLayout', { layout: PLACE }));
    }
    children.forEach(place);
  }

  // The children get an array of their own. Otherwise `appendChild` on the clone would also change
  // the tree drawn before.
  const copy = (view: View, children = view.children, props = {}): View => ({
    ...view,
    props: { ...view.props, ...props },
    children: [...children],
  });

  return standIn('screen', {
    createNode: (_tag: number, name: string, _root: number, props: View['props'] | null, owner: object): View => ({
      name,
      props: props ?? {},
      owner,
      children: [],
    }),
    cloneNode: (view: View) => copy(view),
    cloneNodeWithNewChildren: (view: View) => copy(view, []),
    cloneNodeWithNewProps: (view: View, props: object) => copy(view, view.children, props),
    cloneNodeWithNewChildrenAndProps: (view: View, props: object) => copy(view, [], props),
    createChildSet: () => [],
    appendChild: (parent: View, child: View) => parent.children.push(child),
    appendChildToSet: (views: View[], child: View) => views.push(child),
    completeRoot(_root: number, views: View[]) {
      views.forEach(place);
      onDrawn(views);
    },
    registerEventHandler: (handler: Dispatch) => {
      dispatch = handler;
    },
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 2 ** 28,
    unstable_getCurrentEventPriority: () => 32,
    suspendOnActiveViewTransition: undefined,
  });
}

/** Whether one of the views or their children has this role or test id. */
export const shows = (views: View[], mark: string): boolean =>
  views.some(({ props, children }) => props.role === mark || props.testID === mark || shows(children, mark));
