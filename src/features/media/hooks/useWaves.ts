import { useEffect, useRef } from 'react';
import { Logger } from '@/core/helpers/Logger';
import { store, useAppSelector } from '@/core/store/store';
import { whenIdle } from '@/platform/whenIdle';
import type { VoiceAttachment } from '../actions/voicePlayer';
import { getPeaks } from '../logic/getPeaks';
import { addWaves, getWaves } from '../state/waves';

/** Addresses whose sound can be measured. "blob:" is that of a file picked in the browser. */
const READABLE = /^(file:\/\/|http|blob:)/;
/** Shown until the sound is measured. */
const FLAT: number[] = Array(40).fill(0);

/** The bars and the duration of a voice message. They are measured when the message first becomes visible. */
export function useWaves(attachment: VoiceAttachment, { visible = false }) {
  const { id, absoluteFileUrl: address } = attachment;
  const stored = useAppSelector((state) => getWaves(state, id));
  const measurement = useRef<'running' | 'failed'>(undefined);
  const isNeeded = visible && !stored;

  useEffect(() => {
    if (!isNeeded || measurement.current) return;
    return whenIdle(async () => {
      if (measurement.current) return;
      measurement.current = 'running';
      try {
        const result = READABLE.test(address) ? await getPeaks(address) : undefined;
        if (result) store.dispatch(addWaves({ attachmentID: id, waves: result.peaks, duration: result.duration }));
        measurement.current = undefined;
      } catch (error) {
        // Do not try again in this row: it would fail at every scroll.
        measurement.current = 'failed';
        Logger.warn('useWaves', 'The sound was not measured', error);
      }
    });
  }, [isNeeded, id, address]);

  return { waves: stored?.waves ?? FLAT, duration: stored?.duration ?? '00:00' };
}
