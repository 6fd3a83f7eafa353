type Work = () => unknown;
type Task = { draw: Work; prepare?: Work };

let waiting: Task[] = [];
let isPlanned = false;
/** The end of the pause after the last rendering, as a value of `performance.now()`. */
let restsUntil = 0;

/** After rendering, the next one waits this many times as long as the last one took, up to `LONGEST_REST`. */
const REST = 3;
/** In ms. A phone can suspend the app while a rendering is measured, which then seems to have taken hours. */
const LONGEST_REST = 3000;
/** In ms. Live events that arrive within this time after the end of a pause still belong to the same rush. */
const CALM = 200;

function plan() {
  isPlanned = true;
  const rest = restsUntil - performance.now();
  if (rest > 0) setTimeout(() => requestAnimationFrame(prepare), rest);
  else requestAnimationFrame(draw);
}

function prepare() {
  for (const task of waiting) task.prepare?.();
  requestAnimationFrame(draw);
}

function draw() {
  const tasks = waiting;
  waiting = [];
  const start = performance.now();
  // React renders the screens right after the tasks, so this timer measures both. Nothing is planned before it: the
  // next rendering would follow at once, and the user would wait for two.
  setTimeout(() => {
    const end = performance.now();
    restsUntil = end + Math.min(REST * (end - start), LONGEST_REST);
    isPlanned = false;
    if (waiting.length > 0) plan();
  });
  for (const task of tasks) task.draw();
}

/**
 * Whether the screens have rendered for live events just now. Something that would take long to render should then show
 * part by part.
 */
export const isBusyDrawing = () => performance.now() < restsUntil + CALM;

/**
 * Runs work that causes a render, all together once per frame. If rendering takes long, as during hundreds of live
 * events, it happens less often, so that time remains for the user's own actions. Then `prepare`, which does what can
 * be done before, gets a frame of its own, so that neither of the two frames takes long.
 */
export function beforeDrawing(draw: Work, prepare?: Work) {
  waiting.push({ draw, prepare });
  if (!isPlanned) plan();
}
