import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Logger } from '@/core/helpers/Logger';
import type { LocalAttachment } from '@/model/files';
import { createRecording, requestMicrophone } from '@/platform/audioRecorder';
import type { AudioRecording, RecordingStatus } from '@/platform/audioRecorder.types';
import { platformName } from '@/platform/deviceInfo';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { openSystemSettings } from '@/platform/links';
import { randomUUID } from '@/platform/randomUUID';
import { setRecording } from '../actions/audioMode';
import { tellPickingFailed } from '../actions/tellPickingFailed';
import { voicePlayer } from '../actions/voicePlayer';
import { tellNoMicrophone } from './tellNoMicrophone';
import { SILENCE, toNormalisedMetering } from './toNormalisedMetering';

const INTERVAL = 100;
/** In ms. A shorter recording was started by mistake and is dropped. */
const SHORTEST = 300;

/** `duration` in milliseconds, `metering` from 0 to 1. */
type RecordingMeta = { duration: number; metering: number[] };
const NOTHING: RecordingMeta = { duration: 0, metering: [] };

export type SetAttachments = (change: (attachments: LocalAttachment[]) => LocalAttachment[]) => void;

/** The running recording. All composers share it, since there is only one microphone. */
let slot: AudioRecording | undefined;

/** Opens the phone's settings, where the user can allow the microphone. A web page cannot open those of the browser. */
const refuse = () => (platformName === 'web' ? tellNoMicrophone('blocked') : void openSystemSettings());

/** Records a voice message and adds it to the files of a composer. */
export function useRecorder(setAttachments: SetAttachments) {
  const [meta, setMeta] = useState(NOTHING);
  const [isRecording, setIsRecording] = useState(false);
  const recorded = useRef(NOTHING);
  /**
   * Changes when a start that still waits for the permission must not record any more. Only `stop` may change it: if a
   * second press on the button did, the recording of the first press would run on unnoticed.
   */
  const turn = useRef(0);

  const update = (next: RecordingMeta) => {
    recorded.current = next;
    setMeta(next);
  };
  const follow = ({ duration, level = SILENCE }: RecordingStatus) => {
    // Lets the wave grow smoothly.
    if (platformName === 'ios') prepareLayoutAnimation();
    update({ duration, metering: [...recorded.current.metering, toNormalisedMetering(level)] });
  };

  async function start() {
    const own = turn.current;
    try {
      if (!(await requestMicrophone())) return refuse();
      voicePlayer.pause();
      // A phone can create a recorder only after its audio mode allows recording.
      await setRecording(true);
      if (own !== turn.current || slot) return;
      slot = createRecording({ interval: INTERVAL, onStatus: follow });
      await slot.start();
      if (own !== turn.current) return;
      prepareLayoutAnimation();
      setIsRecording(true);
    } catch (failure) {
      Logger.warn('RECORDER', 'The recording did not start', failure);
      tellNoMicrophone('missing');
      await stop(false);
    } finally {
      // If the user has left before there was a recorder, `stop` had nothing to end and did not change the mode back.
      if (!slot) void setRecording(false);
    }
  }

  async function stop(keep: boolean) {
    turn.current += 1;
    const recording = slot;
    slot = undefined;
    if (!recording) return;
    const file = await recording.stop().catch((failure) => {
      if (keep) tellPickingFailed(failure);
      else Logger.warn('RECORDER', 'The recording did not end', failure);
      return undefined;
    });
    const { current } = recorded;
    if (keep && file && current.duration > SHORTEST) {
      const id = randomUUID();
      const clip = { ...file, id, name: id, contentType: file.type, meta: current, isVoiceMessage: true };
      setAttachments((attachments) => [...attachments, clip]);
    }
    // Another composer may have begun to record meanwhile.
    if (!slot) void setRecording(false);
    update(NOTHING);
    prepareLayoutAnimation();
    setIsRecording(false);
  }

  const isFocused = useIsFocused();
  const discard = useEffectEvent(() => void stop(false));
  useEffect(() => {
    // Leaving the screen ends the recording: the microphone must not stay on unnoticed.
    if (isFocused) return () => discard();
  }, [isFocused]);

  return { start, stop, meta, isRecording };
}
