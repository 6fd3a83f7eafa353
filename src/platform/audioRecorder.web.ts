import type { AudioRecording, RecordedFile, RecordingListener } from './audioRecorder.types';

/** The first that the browser can write. Phones and customers' apps play the upper ones more often. */
const TYPES = ['audio/mp4', 'audio/ogg', 'audio/webm'];

const isRefusal = (failure: unknown) => failure instanceof DOMException && failure.name === 'NotAllowedError';
const open = () => navigator.mediaDevices.getUserMedia({ audio: true });
const close = (stream?: MediaStream) => {
  for (const track of stream?.getTracks() ?? []) track.stop();
};

/** Whether the page may listen; asks the user when that is open. */
export async function requestMicrophone(): Promise<boolean> {
  try {
    close(await open());
    return true;
  } catch (failure) {
    if (isRefusal(failure)) return false;
    throw failure;
  }
}

/** Decibels below the loudest possible sound. */
function measure(analyser: AnalyserNode, samples: Float32Array<ArrayBuffer>) {
  analyser.getFloatTimeDomainData(samples);
  const power = samples.reduce((sum, sample) => sum + sample * sample, 0) / samples.length;
  return power > 0 ? 10 * Math.log10(power) : undefined;
}

export function createRecording({ interval, onStatus }: RecordingListener): AudioRecording {
  let stream: MediaStream | undefined;
  let recorder: MediaRecorder | undefined;
  let context: AudioContext | undefined;
  let timer: ReturnType<typeof setInterval> | undefined;
  const pieces: Blob[] = [];
  let isOver = false;

  const release = () => {
    clearInterval(timer);
    close(stream);
    void context?.close();
    context = undefined;
  };
  return {
    async start() {
      stream = await open();
      // Stopped while the browser was still opening it.
      if (isOver) return close(stream);
      const type = TYPES.find((one) => MediaRecorder.isTypeSupported(one));
      recorder = new MediaRecorder(stream, { mimeType: type });
      recorder.ondataavailable = ({ data }) => pieces.push(data);
      recorder.start();

      context = new AudioContext();
      const analyser = context.createAnalyser();
      context.createMediaStreamSource(stream).connect(analyser);
      const samples = new Float32Array(analyser.fftSize);
      const startedAt = performance.now();
      timer = setInterval(
        () => onStatus({ duration: performance.now() - startedAt, level: measure(analyser, samples) }),
        interval,
      );
    },
    async stop(): Promise<RecordedFile | undefined> {
      isOver = true;
      try {
        if (!recorder || recorder.state === 'inactive') return undefined;
        const active = recorder;
        // The last piece comes before this event.
        await new Promise((resolve) => {
          active.onstop = resolve;
          active.stop();
        });
        // Uploads name the kind of file without its codecs.
        const [type = ''] = active.mimeType.split(';');
        return { uri: URL.createObjectURL(new Blob(pieces, { type })), type };
      } finally {
        release();
      }
    },
  };
}
