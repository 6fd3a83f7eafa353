import { record } from './recordedCalls';
import type { recording as onPhones } from './recording';

let isRecording = false;

export const recording: typeof onPhones = {
  start() {
    isRecording = true;
    record('recording', 'start');
  },
  isRecording: async () => isRecording,
  startNewSession() {
    isRecording = true;
    record('recording', 'startNewSession');
  },
  setUser: (id, properties) => record('recording', 'setUser', id, properties),
  stopAndUpload() {
    isRecording = false;
    record('recording', 'stopAndUpload');
  },
};
