let waiting: (() => void)[] = [];
let rests = 0;

/** After rendering, the next one waits at least this many times as long as the last one took. */
const REST = 3;

function draw() {
  const tasks = waiting;
  waiting = [];
  const start = performance.now();
  for (const task of tasks) task();
  // React renders the screens right after the tasks, so this timer measures both.
  setTimeout(() => {
    const end = performance.now();
    rests = end + REST * (end - start);
  });
}

/**
 * Runs tasks that cause a render, all together once per frame. If rendering takes long, as during hundreds of live
 * events, it happens less often, so that time remains for the user's own actions.
 */
export function beforeDrawing(task: () => void) {
  waiting.push(task);
  if (waiting.length > 1) return;
  const rest = rests - performance.now();
  if (rest > 0) setTimeout(() => requestAnimationFrame(draw), rest);
  else requestAnimationFrame(draw);
}
