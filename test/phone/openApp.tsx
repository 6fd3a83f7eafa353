import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { running } from './network';
import { sandbox } from './outside';

const PATIENCE = { timeout: 20_000 };

const complaints: string[] = [];
for (const level of ['error', 'warn', 'log', 'info'] as const)
  jest.spyOn(console, level).mockImplementation((...values: unknown[]) => {
    if (level === 'error') complaints.push(values.map((value) => (value as Error)?.stack ?? value).join(' '));
  });
/** Returns the errors that the app has logged since the last call, including screens that failed to render. */
export const takeComplaints = () => complaints.splice(0);

/**
 * Loads all code before the tests. If it is not in Jest's cache, that takes
 * minutes, which must not count as the time of a test.
 */
beforeAll(async () => {
  require('@/platform/settings').changeSettings({ CORVALINE_PLATFORM_ORIGIN: sandbox.origin });
  require('@/app/App');
  await require('@/app/navigation/lazyScreen').preloadScreens();
}, 600_000);

/**
 * Starts the app as a phone does and renders the root component with this name. Only once in each test file, because
 * `index.ts` registers the app when it is first loaded.
 */
export function openApp(root: 'Corvaline' | 'CorvalineShare' = 'Corvaline', launch: object = {}) {
  const roots: Record<string, () => ComponentType> = {};
  jest.spyOn(AppRegistry, 'registerComponent').mockImplementation((name, getRoot) => {
    roots[name] = getRoot;
    return name;
  });
  require('../../index');
  const App = roots[root]?.() as ComponentType;
  render(<App {...launch} />);
}

export async function press(name: string) {
  const [found] = await screen.findAllByText(name, undefined, PATIENCE).catch((error) => {
    // The app's own errors explain more than a missing text.
    throw complaints.length ? new Error(complaints.join('\n')) : error;
  });
  await act(async () => fireEvent.press(found as never));
}

export async function signIn() {
  await press('Log in');
  await press('Tannhof Möbel');
  await screen.findByTestId('INBOX_TAB', undefined, PATIENCE);
}

const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 10)));

/** Waits until there are no running requests and the screen has been updated, but for no more than a few seconds. */
export async function settle() {
  for (let quiet = 0, tries = 0; quiet < 3 && tries < 300; tries += 1) {
    await pause();
    quiet = running.size ? 0 : quiet + 1;
  }
}

/** The number of rendered texts, including those on covered screens. A text field counts if it has a placeholder. */
export function countTexts(): number {
  let count = 0;
  const visit = (node: unknown) => {
    if (typeof node === 'string') count += 1;
    else if (Array.isArray(node)) node.forEach(visit);
    else if (node) {
      const { props, children } = node as { props: { placeholder?: unknown }; children: unknown };
      if (props.placeholder) count += 1;
      visit(children);
    }
  };
  visit(screen.toJSON());
  return count;
}
