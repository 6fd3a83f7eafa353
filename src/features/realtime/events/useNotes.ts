/*
 * Brings new, changed and deleted notes from the channel into the store. Each handler logs the
 * event and gives `applyLive` a change that `applyNotes` has built.
 */
import { Logger } from '@/core/helpers/Logger';
import { useEvent } from '../connection/useEvent';
import { applyLive } from '../liveQueue';
import { applyNote, applyNoteDeletion } from './applyNotes';
import type { ListenerProps, NoteDeletedEvent, NoteEvent } from './types';

const notesEventTypes = {
  addNote: 'v1:notes.new',
  updateNote: 'v1:notes.update',
  deleteNote: 'v1:notes.delete',
} as const;

/** Listens to new, changed and deleted notes. */
export function useNotes({ channel }: ListenerProps) {
  const { addNote, updateNote, deleteNote } = notesEventTypes;

  useEvent<NoteEvent>(channel, addNote, (event) => {
    Logger.info('PUSHER', addNote, event);
    // Both note events go through `applyNote`. The second argument is what tells a new note from a
    // changed one.
    applyLive(applyNote(event, true));
  });
  useEvent<NoteEvent>(channel, updateNote, (event) => {
    Logger.info('PUSHER', updateNote, event);
    applyLive(applyNote(event));
  });
  useEvent<NoteDeletedEvent>(channel, deleteNote, (event) => {
    Logger.info('PUSHER', deleteNote, event);
    applyLive(applyNoteDeletion(event));
  });
}
