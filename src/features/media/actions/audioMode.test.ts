/*
 * Runs the real `setRecording` and `prepareToPlay` against a mocked `setAudioMode`, and checks
 * that preparing playback sets no mode until the recording has ended.
 */
import { setAudioMode } from '@/platform/audioPlayer';
import { prepareToPlay, setRecording } from './audioMode';

// The mock has to return a promise, because the code under test chains `.catch` to it.
jest.mock('@/platform/audioPlayer', () => ({ setAudioMode: jest.fn(async () => {}) }));

test('playing a sound does not change the audio mode of a running recording, which iOS would end', () => {
  void setRecording(true);
  prepareToPlay();
  expect(setAudioMode).toHaveBeenCalledTimes(1);
  void setRecording(false);
  prepareToPlay();
  expect(jest.mocked(setAudioMode).mock.calls.map(([mode]) => mode.allowsRecording)).toEqual([true, false, false]);
});
