export type RecordingStatus = {
  /** In milliseconds. */
  duration: number;
  /** How loud it is at the moment, in decibels: 0 at most. Not every phone tells. */
  level?: number;
};

export type RecordedFile = { uri: string; type: string };

/** One recording with the microphone. */
export type AudioRecording = {
  start: () => Promise<void>;
  /** Gives the microphone back. Nothing comes when nothing was recorded. */
  stop: () => Promise<RecordedFile | undefined>;
};

export type RecordingListener = {
  /** Between two reports. */
  interval: number;
  onStatus: (status: RecordingStatus) => void;
};
