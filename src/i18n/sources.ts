import type { Person } from '@/model/people';

export type Assignment = {
  assignedToUsers: readonly Person[];
  assignedByUser: Person;
  operation: string;
};

/** What sentences about people need to know from floors above. */
export type TranslatorSources = {
  getSignedInUserIds: () => { id?: string; globalId?: string };
  /** The names for "{0}" and "{1}" of an assignment sentence. */
  getPerformerName: (assignment: Assignment) => readonly [string, string];
};

let registered: TranslatorSources | undefined;

export function registerTranslatorSources(sources: TranslatorSources): void {
  registered = sources;
}

export function translatorSources(): TranslatorSources {
  if (!registered) throw new Error('registerTranslatorSources must run before a sentence about people is built');
  return registered;
}
