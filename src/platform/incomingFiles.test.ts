/*
 * Sends made-up drag events to the document and checks what the listener reports and cancels. Each
 * test adds its own listener and removes it, because the module keeps a shared list of areas.
 */
import { addFileListener } from './incomingFiles.web';

const onFiles = jest.fn();
const onDrag = jest.fn();
let stop: () => void;
beforeEach(() => {
  jest.clearAllMocks();
  const area = Object.assign(document.createElement('div'), { checkVisibility: () => true });
  stop = addFileListener(area, { onFiles, onDrag });
});
afterEach(() => stop());

/** Moves or drops a folder over the page. */
function drag(type: 'dragover' | 'drop') {
  const folder = { kind: 'file', webkitGetAsEntry: () => ({ isDirectory: true }) };
  const dataTransfer = { types: ['Files'], items: [folder] };
  // Without `cancelable`, `preventDefault` would have no effect and `defaultPrevented` would stay
  // false.
  const event = Object.assign(new Event(type, { cancelable: true }), { dataTransfer });
  document.dispatchEvent(event);
  return event;
}

test('a dropped folder is no file, and the browser does not open it in place of the app', () => {
  expect(drag('drop').defaultPrevented).toBe(true);
  expect(onFiles).not.toHaveBeenCalled();
});

test('files count as over the page until they are dropped or have left it', () => {
  jest.useFakeTimers();
  drag('dragover');
  // The longest time that browsers leave between two of these events.
  jest.advanceTimersByTime(550);
  expect(onDrag.mock.calls).toEqual([[true]]);
  drag('drop');
  expect(onDrag).toHaveBeenLastCalledWith(false);
  drag('dragover');
  // The drop cleared the first timer; this drag set a new one, which fires after 600 ms.
  jest.advanceTimersByTime(1000);
  expect(onDrag).toHaveBeenLastCalledWith(false);
});
