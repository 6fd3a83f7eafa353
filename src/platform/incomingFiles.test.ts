import { addFileListener } from './incomingFiles.web';

test('a dropped folder is no file, and the browser does not open it in place of the app', () => {
  const onFiles = jest.fn();
  const area = Object.assign(document.createElement('div'), { checkVisibility: () => true });
  const stop = addFileListener(area, { onFiles, onDrag: () => {} });
  const folder = { kind: 'file', webkitGetAsEntry: () => ({ isDirectory: true }) };
  const drop = Object.assign(new Event('drop', { cancelable: true }), {
    dataTransfer: { types: ['Files'], items: [folder] },
  });
  document.dispatchEvent(drop);
  expect(drop.defaultPrevented).toBe(true);
  expect(onFiles).not.toHaveBeenCalled();
  stop();
});
