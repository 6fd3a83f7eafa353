/*
 * Loads a bundle into a separate `vm` context whose globals come from Node, from `createNatives`
 * and from `createScreen`. Each module factory is wrapped so that it reports its size when it
 * runs. The bundle's start comes first, then the wrapper, then the modules, and at last the
 * application is started. The first drawn tree that contains the mark settles the result.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';
import { createScreen, shows } from './createScreen';
import { createNatives, type Phone } from './natives';

/** `code` and `bundle` are sizes in kB. */
type Start = { modules: number; code: number; bundle: number };
type Callable = {
  emit: (event: string, values: unknown[]) => void;
  runApplication: (root: string, how: object) => void;
};

/** How long to wait for the first screen, in ms. */
const PATIENCE = 20_000;

/** Globals that work on phones as they do in Node. */
const standard = { AbortController, AbortSignal, TextEncoder, TextDecoder, atob, btoa, performance, structuredClone };
const timers = { setTimeout, clearTimeout, setInterval, clearInterval, queueMicrotask };

function readBundle(folder: string) {
  const scripts = join(folder, '_expo/static/js/android');
  // Without a script the name stays empty, and reading the folder as a file throws.
  const [name = ''] = readdirSync(scripts).filter((file) => file.endsWith('.js'));
  return readFileSync(join(scripts, name), 'utf8');
}

/**
 * Runs a release bundle as an Android phone does. Returns how much of it was evaluated when the first view with the
 * given role or test id was drawn. The app continues to run, so end the process afterwards.
 */
export async function openBundle(folder: string, mark: string, phone: Omit<Phone, 'emit'>): Promise<Start> {
  const code = readBundle(folder);
  const start: Start = { modules: 0, code: 0, bundle: code.length / 1000 };
  const complaints: string[] = [];
  const callable: Record<string, () => Callable> = {};
  // Events sent before the app has registered its emitter are dropped.
  const emit = (event: string, values: unknown[]) => callable.RCTDeviceEventEmitter?.().emit(event, values);

  const drawn = Promise.withResolvers<Start>();
  const quiet = () => {};
  const world: Record<string, unknown> = {
    ...standard,
    ...timers,
    requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    console: {
      log: quiet,
      info: quiet,
      debug: quiet,
      warn: quiet,
      error: (...all: unknown[]) => complaints.push(all.join(' ')),
    },
    process: { env: {} },
    nativePerformanceNow: () => performance.now(),
    ...createNatives({ ...phone, emit }),
    nativeFabricUIManager: createScreen((views) => {
      // The copy keeps the counts of this moment, because modules evaluated later still increase
      // `start`. Later drawings cannot change a settled promise.
      if (shows(views, mark)) drawn.resolve({ ...start });
    }),
    __nativeComponentRegistry__hasComponent: () => true,
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    RN$registerCallableModule: (name: string, get: () => Callable) => {
      callable[name] = get;
    },
    HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker: quiet, getRuntimeProperties: () => ({}) },
    countModule: (length: number) => {
      start.modules += 1;
      start.code += length / 1000;
    },
  };
  // Code that reads or sets globals through any of these names must reach the same object.
  for (const name of ['global', 'globalThis', 'window', 'self']) world[name] = world;

  vm.createContext(world);
  // The text before the first module defines `__d`, which the wrapper below calls, so it has to
  // run first.
  const begin = code.search(/^__d\(/m);
  vm.runInContext(code.slice(0, begin), world);
  // Counting happens inside the new factory, not at its definition. A module of 1500 characters
  // that is never required adds to `bundle`, but nothing to `code` or `modules`.
  vm.runInContext(
    `globalThis.defineCounted = (factory, id, needs) => {
      const { length } = factory.toString();
      __d(function () { countModule(length); return factory.apply(this, arguments); }, id, needs);
    };`,
    world,
  );
  // Only calls at the start of a line are replaced, so the same text further inside a line stays
  // as it is.
  vm.runInContext(code.slice(begin).replace(/^__d\(/gm, 'defineCounted('), world);
  callable.AppRegistry?.().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });

  // If nothing suitable was drawn, the errors that the app logged explain why. After a success the
  // rejection has no effect, and the timer alone does not keep the process running.
  setTimeout(
    () => drawn.reject(new Error(`The first screen did not come. ${complaints.join('\n')}`)),
    PATIENCE,
  ).unref();
  return drawn.promise;
}
