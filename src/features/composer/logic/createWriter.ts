import { Logger } from '@/core/helpers/Logger';

type Job = (isOutdated: () => boolean) => Promise<unknown>;

/**
 * Runs jobs that save a text while somebody types. `add(job, pause)` waits until nothing was added for this time in ms;
 * `add(job)` does not wait for a pause. Only one job runs at a time, and only the newest waiting one is run, so that an
 * old text can never be saved last. `isOutdated` tells a job whether a newer one waits.
 */
export function createWriter() {
  let waiting: Job | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** Whether the pause of the waiting job is over. */
  let isDue = false;
  let isRunning = false;

  async function run() {
    clearTimeout(timer);
    isDue = true;
    if (isRunning) return;
    isRunning = true;
    while (waiting && isDue) {
      const job = waiting;
      waiting = undefined;
      try {
        await job(() => !!waiting);
      } catch (failure) {
        // Not shown to the user: the text is still on this device, and the next change saves it.
        Logger.warn('DRAFTS', 'A draft was not saved', failure);
      }
    }
    isRunning = false;
  }

  return {
    add(job: Job, pause = 0) {
      waiting = job;
      isDue = false;
      clearTimeout(timer);
      if (pause > 0) timer = setTimeout(run, pause);
      else void run();
    },
    /** Runs the waiting job now, without a pause. */
    flush: () => void run(),
  };
}
