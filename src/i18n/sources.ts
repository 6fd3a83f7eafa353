import type { Person } from '@/model/people';

export type Assignment = {
  assignedToUsers: readonly Person[];
  assignedByUser: Person;
  operation: string;
};

/** What texts about people need from `core/` and the features, which `i18n/` may not import. */
type TranslatorSources = {
  getSignedInUserIds: () => { id?: string; globalId?: string };
  /** The assigned members, not who assigned them: what replaces "{0}" and "{1}" in a text about an assignment. */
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
