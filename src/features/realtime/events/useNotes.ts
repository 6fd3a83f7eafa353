import { useEvent } from '../connection/useEvent';
import { applyLive } from '../liveQueue';
import { applyNote, applyNoteDeletion } from './applyNotes';
import { logEvent } from './logEvent';
import type { ListenerProps, NoteDeletedEvent, NoteEvent } from './types';

const notesEventTypes = {
  addNote: 'v1:notes.new',
  updateNote: 'v1:notes.update',
  deleteNote: 'v1:notes.delete',
} as const;

/** Listens to new, changed and deleted notes. */
export function useNotes({ channel, enableLog = true }: ListenerProps) {
  const { addNote, updateNote, deleteNote } = notesEventTypes;

  useEvent<NoteEvent>(channel, addNote, (event) => {
    logEvent(enableLog, addNote, event);
    applyLive(applyNote(event, true));
  });
  useEvent<NoteEvent>(channel, updateNote, (event) => {
    logEvent(enableLog, updateNote, event);
    applyLive(applyNote(event));
  });
  useEvent<NoteDeletedEvent>(channel, deleteNote, (event) => {
    logEvent(enableLog, deleteNote, event);
    applyLive(applyNoteDeletion(event));
  });
}
