let waiting: (() => void)[] = [];
let rests = 0;

/** After a drawing the app rests so many times as long as it took. */
const REST = 3;

function draw() {
  const tasks = waiting;
  waiting = [];
  const start = performance.now();
  for (const task of tasks) task();
  // The screens are drawn right after the tasks.
  setTimeout(() => {
    const end = performance.now();
    rests = end + REST * (end - start);
  });
}

/**
 * What makes the screens draw anew happens once a frame, and in a flood of news less often: a list whose rows all change
 * takes longer than a frame, and the app would do nothing else.
 */
export function beforeDrawing(task: () => void) {
  waiting.push(task);
  if (waiting.length > 1) return;
  const rest = rests - performance.now();
  if (rest > 0) setTimeout(() => requestAnimationFrame(draw), rest);
  else requestAnimationFrame(draw);
}
