import { Logger } from '@/core/helpers/Logger';

type Job = (isOutdated: () => boolean) => Promise<unknown>;

/**
 * For what is saved again and again while somebody types: `add(job)` waits until they pause, `add(job, false)` does not.
 * One job runs at a time, and of those that wait only the newest, so that nothing old can arrive last.
 */
export function createWriter(pause: number) {
  let waiting: Job | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isRunning = false;

  async function run() {
    clearTimeout(timer);
    if (isRunning) return;
    isRunning = true;
    while (waiting) {
      const job = waiting;
      waiting = undefined;
      // The text is still on this device. The next change tries again.
      await job(() => !!waiting).catch((failure) => Logger.warn('DRAFTS', 'A draft was not saved', failure));
    }
    isRunning = false;
  }

  return {
    add(job: Job, isDebounced = true) {
      waiting = job;
      clearTimeout(timer);
      if (isDebounced) timer = setTimeout(run, pause);
      else void run();
    },
  };
}
