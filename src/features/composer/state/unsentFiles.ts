/*
 * Gives access to a composer's picked files, which live in the Redux store, both inside and
 * outside React components.
 */
import { store, useAppSelector } from '@/core/store/store';
import type { LocalAttachment } from '@/model/files';
import { getFiles, write } from './composers';

/** The files picked for the next message, by place. */
export const unsentFiles = {
  // Reads once without subscribing; a component that must follow changes needs `useValue`.
  get: (id: string) => getFiles(store.getState(), id),
  set: (id: string, files: LocalAttachment[]) => void store.dispatch(write({ id, files })),
  clear: (id: string) => void store.dispatch(write({ id, files: [] })),
  useValue: (id: string) => useAppSelector((state) => getFiles(state, id)),
};
