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
/** What the app has written as errors since the last look; screens that break are among them. */
export const takeComplaints = () => complaints.splice(0);

/** Everything that a test may come to. Translated for the first time, it takes minutes, which are no test's own. */
beforeAll(async () => {
  require('@/platform/settings').changeSettings({ CORVALINE_PLATFORM_ORIGIN: sandbox.origin });
  require('@/app/App');
  await require('@/app/navigation/lazyScreen').preloadScreens();
}, 600_000);

/** Runs the program as a phone does, and draws the named root. */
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
    // What broke says more than the screen that is left.
    throw complaints.length ? new Error(complaints.join('\n')) : error;
  });
  await act(async () => fireEvent.press(found as never));
}

export async function signIn(workspace = 'Tannhof Möbel') {
  await press('Log in');
  await press(workspace);
  await screen.findByTestId('INBOX_TAB', undefined, PATIENCE);
}

const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 10)));

/** Until nothing is under way to or from the platform, and what has come is drawn. */
export async function settle() {
  for (let quiet = 0, tries = 0; quiet < 3 && tries < 300; tries += 1) {
    await pause();
    quiet = running.size ? 0 : quiet + 1;
  }
}

/** All texts that are drawn, on screens further down too. Fields count with what they ask for. */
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
