import type { Channel } from 'pusher-js';
import { sleep } from '@/core/helpers/sleep';
import { type AppDispatch, useAppDispatch } from '@/core/store/store';
import { eraser, FETCH_CONVERSATIONS_NAME } from '@/features/inbox/state/eraser';
import { useEvent } from '../connection/useEvent';
import { applyNote, applyNoteDeletion } from './applyNotes';
import { logEvent } from './logEvent';
import type { NoteDeletedEvent, NoteEvent } from './types';

export const notesEventTypes = {
  addNote: 'v1:notes.new',
  updateNote: 'v1:notes.update',
  deleteNote: 'v1:notes.delete',
} as const;

const WAIT = 100;

/** What colleagues note down for each other. */
export function useNotes({ channel, enableLog = true }: { channel?: Channel; enableLog?: boolean }) {
  const dispatch = useAppDispatch();
  const apply = <Event>(eventName: string, event: Event, work: (event: Event) => Parameters<AppDispatch>[0]) =>
    dispatch(async (send) => {
      await sleep(WAIT);
      logEvent(enableLog, eventName, event);
      await send(work(event));
    });

  useEvent<NoteEvent>(channel, notesEventTypes.addNote, (event) => {
    eraser[FETCH_CONVERSATIONS_NAME].erase(true);
    return apply(notesEventTypes.addNote, event, applyNote);
  });
  useEvent<NoteEvent>(channel, notesEventTypes.updateNote, (event) =>
    apply(notesEventTypes.updateNote, event, applyNote),
  );
  useEvent<NoteDeletedEvent>(channel, notesEventTypes.deleteNote, (event) =>
    apply(notesEventTypes.deleteNote, event, applyNoteDeletion),
  );
}
