/*
 * Tests the change of language against the real text tables, and a failed load against a mocked
 * one. The tests share one `i18n` object, so its locale and loaded tables carry over from one test
 * to the next.
 */
import { getTranslator } from './getTranslator';
import { i18n } from './i18n';

const trash = () => getTranslator().inbox.drawer.trash();

// Brings the shared object back to German, and makes sure the German table is loaded before a test
// reads from it.
beforeEach(() => i18n.changeLocale('de'));

test('listeners are called once, after the texts of the new language have loaded', async () => {
  const translator = getTranslator();
  const heard: string[] = [];
  const stop = i18n.onChange(() => heard.push(`${i18n.locale}: ${trash()}`));

  const change = i18n.changeLocale('en');
  // `changeLocale` awaits the table before it sets the locale, so right after the call the old one
  // still holds.
  expect(i18n.locale).toBe('de');
  await change;
  // A repeated call for the current locale returns before `notify`, so `heard` keeps a single
  // entry.
  await i18n.changeLocale('en');
  expect(heard).toEqual(['en: Trash']);
  // This translator was made while German was current; it follows because the lookup reads the
  // current language at each call.
  expect(translator.inbox.drawer.trash()).toBe('Trash');

  stop();
  await i18n.changeLocale('de');
  expect(heard).toHaveLength(1);
});

test('of several changes at the same time the last one counts', async () => {
  // No other test loads the French texts, so they arrive after the second call has ended.
  await Promise.all([i18n.changeLocale('fr'), i18n.changeLocale('de')]);
  // When the French texts arrive, `wanted` is already "de", so that call ends without setting its
  // locale.
  expect(i18n.locale).toBe('de');
});

test.each([
  ['en-US', 'Trash', 'en-US'],
  ['nl', 'Papierkorb', 'de'],
])('the locale %s uses the text "%s", and screen readers hear of the language %s', async (locale, text, spoken) => {
  await i18n.changeLocale(locale);
  expect(i18n.locale).toBe(locale);
  expect(trash()).toBe(text);
  expect(document.documentElement.lang).toBe(spoken);
});

test('an empty text stays empty, and a missing one is replaced by the words of its key', () => {
  const t = getTranslator();
  expect(t.teamchat.information.actions.name.placeholder()).toBe('');
  expect(t.teamChat.shareMessageModal.initialTitle()).toBe('initial title');
  expect(t.lightbox.actions.download()).toBe('download');
});

test('texts that could not be loaded can be loaded later, and listeners are called then', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error('Offline')).mockResolvedValue({});
  // The registry is cleared and the mock set before the import, so that `fresh` starts without
  // tables and uses the mocked loader.
  jest.resetModules();
  jest.doMock('./tables/tableLoaders', () => ({ tableLoaders: { de: load } }));
  const { i18n: fresh } = await import('./i18n');
  const hear = jest.fn();
  fresh.onChange(hear);
  await expect(fresh.changeLocale('de')).rejects.toThrow('Offline');
  expect(hear).not.toHaveBeenCalled();
  // The failed load stored no table, so the loader runs again. The locale is still unset inside,
  // so even the default language counts as a change.
  await fresh.changeLocale('de');
  expect(hear).toHaveBeenCalledTimes(1);
});
