declare global {
  var redrawn: string[];
}

/**
 * Stores in `redrawn` what React renders again outside of the elements that match the selector. Run it in the page with
 * `addInitScript`. It is sent there as text, so it may not use anything outside of itself.
 */
export function watchRedraws(selector: string) {
  type Fiber = {
    tag: number;
    flags: number;
    child: Fiber | null;
    sibling: Fiber | null;
    alternate: Fiber | null;
    stateNode: unknown;
  };
  const HOST = 5;
  const PERFORMED_WORK = 1;
  globalThis.redrawn = [];

  const findElement = (fiber: Fiber | null): Element | undefined => {
    for (let one = fiber; one; one = one.sibling) {
      const found = one.tag === HOST ? (one.stateNode as Element) : findElement(one.child);
      if (found) return found;
    }
    return undefined;
  };
  const visit = (fiber: Fiber, before: Fiber | null) => {
    // If the children are the same objects, nothing below was rendered.
    if (before && fiber.child === before.child) return;
    for (let one = fiber.child; one; one = one.sibling) {
      const isDrawn = one.tag !== HOST && (one.flags & PERFORMED_WORK) !== 0;
      const element = isDrawn && one.alternate ? findElement(one.child) : undefined;
      if (element && !element.closest(selector))
        globalThis.redrawn.push(element.getAttribute('data-testid') ?? element.textContent?.slice(0, 40) ?? '?');
      visit(one, one.alternate);
    }
  };
  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberUnmount() {},
      onCommitFiberRoot: (_: number, root: { current: Fiber }) => visit(root.current, root.current.alternate),
    },
  });
}
