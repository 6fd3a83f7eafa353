import { createListeners } from '@/platform/createListeners';
import { announceLanguage } from '@/platform/deviceLocales';
import { tableLoaders } from './tables/tableLoaders';
import type { Lookup, TranslationTable } from './types';

const fallbackLanguage = 'de';

const tables = new Map<string, TranslationTable>();
const { subscribe, notify } = createListeners();
/** Empty until the first texts have loaded, so that listeners are notified of them like of any change. */
let current = '';
let wanted = current;

/** "en-US" uses the texts of "en". */
export const languageOf = (locale: string) => locale.split('-')[0] ?? locale;

async function loadTable(language: string): Promise<void> {
  const load = tableLoaders[language];
  if (!load) return loadTable(fallbackLanguage);
  if (!tables.has(language)) tables.set(language, await load());
}

function find(table: TranslationTable | undefined, key: string): string | undefined {
  let node: unknown = table;
  for (const name of key.split('.')) {
    if (typeof node !== 'object' || node === null || !Object.hasOwn(node, name)) return undefined;
    node = (node as Record<string, unknown>)[name];
  }
  return typeof node === 'string' ? node : undefined;
}

/** Makes words from the last part of a key: "teamChat.shareMessageModal.initialTitle" becomes "initial title". */
const guess = (key: string) =>
  key
    .slice(key.lastIndexOf('.') + 1)
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replaceAll('_', ' ')
    .trim()
    .toLowerCase();

const lookUp: Lookup = (key) =>
  find(tables.get(languageOf(current)) ?? tables.get(fallbackLanguage), key) ?? guess(key);

/** Holds the current language. Components read texts through `useLocalization`. */
export const i18n = {
  /** A language tag such as "en". It may name a language without texts; the texts are then German. */
  get locale(): string {
    return current || fallbackLanguage;
  },

  t: lookUp,

  /**
   * Changes the language once its texts have loaded. If they cannot be loaded, it rejects and keeps the current
   * language. If several calls run at the same time, the last one counts.
   */
  async changeLocale(locale: string): Promise<void> {
    wanted = locale;
    await loadTable(languageOf(locale));
    if (wanted !== locale || current === locale) return;
    current = locale;
    announceLanguage(tables.has(languageOf(locale)) ? locale : fallbackLanguage);
    notify();
  },

  /** Calls the listener after every change of the language. Returns a function that removes it. */
  onChange: subscribe,
};
