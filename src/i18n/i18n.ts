import { createListeners } from '@/platform/createListeners';
import { announceLanguage } from '@/platform/deviceLocales';
import { tableLoaders } from './tables/tableLoaders';
import type { Lookup, TranslationTable } from './types';

const fallbackLanguage = 'de';

const tables = new Map<string, TranslationTable>();
const { subscribe, notify } = createListeners();
/** Empty until there are texts, so that the first ones to arrive are told like every change. */
let current = '';
let wanted = current;

/** "en-US" reads the table of "en". */
const languageOf = (locale: string) => locale.split('-')[0] ?? locale;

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

/** "teamChat.shareMessageModal.initialTitle" reads "initial title". */
const guess = (key: string) =>
  key
    .slice(key.lastIndexOf('.') + 1)
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replaceAll('_', ' ')
    .trim()
    .toLowerCase();

const lookUp: Lookup = (key) =>
  find(tables.get(languageOf(current)) ?? tables.get(fallbackLanguage), key) ?? guess(key);

/** The one place that knows the current language. Screens read texts through `useLocalization`. */
export const i18n = {
  /** A language tag as "en", also of a language without texts of its own: those are German then. */
  get locale(): string {
    return current || fallbackLanguage;
  },

  t: lookUp,

  /**
   * Loads the texts first, so that nothing on screen changes to the fallback in between. Rejects, and stays with the
   * present language, when they cannot be loaded. Of several changes under way the last one counts.
   */
  async changeLocale(locale: string): Promise<void> {
    wanted = locale;
    await loadTable(languageOf(locale));
    if (wanted !== locale || current === locale) return;
    current = locale;
    announceLanguage(locale);
    notify();
  },

  /** Calls back after every change of the locale; the answer ends that. */
  onChange: subscribe,
};
