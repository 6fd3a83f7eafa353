import { createRandom } from '../../sandbox/data/build/random';
import { page, sandbox } from './inbox';

type Options = { seed: number; steps: number; act: (step: number) => unknown };

/** Calls `act` for each step while live events get lost, doubled or swapped. Half-way all connections break. */
export async function playBadly({ seed, steps, act }: Options) {
  const { control } = sandbox;
  const random = createRandom(seed);
  control.disturb({ seed, doubled: 0.2, lost: 0.5, swapped: 0.3 });
  for (let step = 0; step < steps; step++) {
    if (step === Math.floor(steps / 2)) control.dropConnections();
    await act(step);
    // The pauses are random too, so that the events meet the app in different states.
    await page.waitForTimeout(random.int(0, 60));
  }
  control.disturb();
}
