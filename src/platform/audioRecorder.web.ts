import type { AudioRecording, RecordedFile, RecordingListener } from './audioRecorder.types';

/**
 * The recorder uses the first of these types that the browser supports. They are
 * ordered by how many phones and apps can play them.
 */
const TYPES = ['audio/mp4', 'audio/ogg', 'audio/webm'];

const isRefusal = (failure: unknown) => failure instanceof DOMException && failure.name === 'NotAllowedError';
const open = () => navigator.mediaDevices.getUserMedia({ audio: true });
const close = (stream?: MediaStream) => {
  for (const track of stream?.getTracks() ?? []) track.stop();
};

/** Whether the page may use the microphone. Asks the user if they have not decided yet. */
export async function requestMicrophone(): Promise<boolean> {
  try {
    close(await open());
    return true;
  } catch (failure) {
    if (isRefusal(failure)) return false;
    throw failure;
  }
}

/** The current volume in decibels, where 0 is the loudest possible sound. */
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
      // `stop` was called while the browser was still opening the microphone.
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
        () =>
          recorder?.state === 'recording' &&
          onStatus({ duration: performance.now() - startedAt, level: measure(analyser, samples) }),
        interval,
      );
    },
    async stop(): Promise<RecordedFile | undefined> {
      isOver = true;
      try {
        if (!recorder) return undefined;
        const ended = recorder;
        // The browser ends a recording itself when the microphone is unplugged.
        if (ended.state !== 'inactive')
          // The recorder delivers the last data before its "stop" event.
          await new Promise((resolve) => {
            ended.onstop = resolve;
            ended.stop();
          });
        // Uploads need the MIME type without its codecs.
        const [type = ''] = ended.mimeType.split(';');
        return { uri: URL.createObjectURL(new Blob(pieces, { type })), type };
      } finally {
        release();
      }
    },
  };
}
