import { createRecording } from '@/platform/audioRecorder';
import { answers } from './phone';

test('a recording that is stopped while the phone prepares it does not begin afterwards', async () => {
  let endPreparation = () => {};
  const preparation = new Promise<void>((resolve) => {
    endPreparation = resolve;
  });
  const record = jest.fn();
  Object.assign(answers, { prepareToRecordAsync: () => preparation, record });
  const recording = createRecording({ interval: 100, onStatus() {} });
  const started = recording.start();
  const stopped = recording.stop();
  endPreparation();
  await started;
  expect(await stopped).toBeUndefined();
  expect(record).not.toHaveBeenCalled();
});
