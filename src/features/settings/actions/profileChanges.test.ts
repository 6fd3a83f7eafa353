/*
 * Checks that changes of name and language which overlap, fail or are answered late still end in
 * the right state. The tests make `PUT /v4/users/me` slow or failing on the test platform, then
 * start changes through `saveProfile` and `chooseLanguage`, often before the previous one is
 * answered. Afterwards they compare the user in the store with the locale of `i18n`, since a
 * language change has to keep both in step. Store, locale and toast are shared by the tests, so
 * they are set back before each one.
 */
import { waitFor } from '@testing-library/react';
import { createApiClient } from '@/core/api/query/ApiClient';
import { forgetAnswers } from '@/core/api/responseCache';
import { beginAnew, platform } from '@/core/api/testing/platform';
import '@/core/store/account/account';
import { sleep } from '@/core/helpers/sleep';
import { getUserProfile } from '@/core/store/account/actions';
import { getSignedInUser } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { Toast } from '@/design/toasts/Toast';
import { i18n } from '@/i18n/i18n';
import { tableLoaders } from '@/i18n/tables/tableLoaders';
import type { TranslationTable } from '@/i18n/types';
import { chooseLanguage } from './chooseLanguage';
import { saveProfile } from './saveProfile';

beginAnew();
// The user is loaded last, and `unwrap` turns a failed load into an error here, rather than into a
// confusing mismatch later in the test.
beforeEach(async () => {
  Toast.hide();
  await i18n.changeLocale('en');
  await store.dispatch(getUserProfile()).unwrap();
});

const getUser = () => getSignedInUser(store.getState());
/**
 * `saveProfile` catches a refusal itself, so awaiting this does not throw when the change is
 * refused.
 */
const rename = (firstName: string) => store.dispatch(saveProfile({ firstName, lastName: 'Petersen', phone: '' }));
const choose = (locale: string) => chooseLanguage(createApiClient(platform.origin), locale);
const refuse = (times: number) => platform.control.fault({ request: 'PUT /v4/users/me', status: 409, times });

// The first refusal must not bring back the old name while the second change is still under way.
// Only when that is refused too does the saved user return.
test('returns to the saved name and language if several changes in a row are refused', async () => {
  const before = getUser();
  refuse(2);
  const renaming = [rename('Anna'), rename('Berta')];
  await renaming[0];
  expect(getUser()?.firstName).toBe('Berta');
  await renaming[1];
  expect(getUser()).toEqual(before);

  // The delay keeps the first change unanswered after the locale has turned to "de", so that "pt"
  // is chosen in between. With both refused, the locale has to go back to "en", not to "de".
  platform.control.fault({ request: 'PUT /v4/users/me', status: 409, times: 2, delay: 100 });
  const choosing = choose('de');
  await waitFor(() => expect(i18n.locale).toBe('de'));
  await Promise.all([choosing, choose('pt')]);
  expect(i18n.locale).toBe('en');
});

test('saves the language that was chosen last, though the texts of an earlier one load later', async () => {
  // Only the first call is replaced, and it just waits 100 ms. The second one runs the real method
  // and so overtakes it.
  jest.spyOn(i18n, 'changeLocale').mockImplementationOnce(() => sleep(100));
  await Promise.all([choose('fr'), choose('de')]);
  expect(getUser()?.language).toBe('DE');
});

test('keeps the language that was chosen last, though an earlier one is refused while its texts load', async () => {
  // The Spanish texts are loaded in advance, because the loader is replaced below by one that
  // gives them out only once the refused change is over. That puts the refusal reliably in the
  // middle of the loading.
  const texts = (await tableLoaders.es?.()) as TranslationTable;
  platform.control.fault({ request: 'PUT /v4/users/me', status: 409, delay: 100 });
  const refused = choose('de');
  await waitFor(() => expect(i18n.locale).toBe('de'));
  jest.spyOn(tableLoaders, 'es').mockReturnValue(refused.then(() => texts));
  await choose('es');
  expect([i18n.locale, getUser()?.language]).toEqual(['es', 'ES']);
});

test('does not save a refused name or language with the next change', async () => {
  platform.control.fault({ request: 'PUT /v4/users/me', status: 409, delay: 100 });
  const choosing = choose('fr');
  await waitFor(() => expect(i18n.locale).toBe('fr'));
  await Promise.all([choosing, rename('Dora')]);
  expect(getUser()).toMatchObject({ firstName: 'Dora', language: 'EN' });

  // The single refusal hits the name, which is sent first, so the language still gets through.
  // "Dora" stays because the first half of the test saved it.
  refuse(1);
  await Promise.all([rename('Carla'), choose('de')]);
  expect(getUser()).toMatchObject({ firstName: 'Dora', language: 'DE' });
});

test('saves a name and a language that were changed one right after the other', async () => {
  await Promise.all([rename('Anna'), choose('de')]);
  expect(getUser()).toMatchObject({ firstName: 'Anna', language: 'DE' });

  // Without a `status` the request is merely slow and still succeeds.
  platform.control.fault({ request: 'PUT /v4/users/me', delay: 100 });
  const choosing = choose('it');
  await waitFor(() => expect(i18n.locale).toBe('it'));
  await Promise.all([choosing, rename('Berta')]);
  expect(getUser()).toMatchObject({ firstName: 'Berta', language: 'IT' });
});

test('shows the latest name while an earlier change is answered, and after a late answer to a load', async () => {
  // Collects the first name after each change of the store, so that a brief return of an older
  // name is noticed as well as a wrong final one.
  const names: (string | undefined)[] = [];
  const stop = store.subscribe(() => names.push(getUser()?.firstName));
  // Otherwise this load would get the kept answer of the one before, at once.
  forgetAnswers();
  // The load is carried out before the delay, so its answer holds the name from before the two
  // changes and arrives after them.
  platform.control.fault({ request: 'GET /v1/users/me', after: true, delay: 300 });
  const loading = store.dispatch(getUserProfile());
  await Promise.all([rename('Anna'), rename('Berta')]);
  await loading;
  stop();
  // From the first "Berta" on, no other name may follow: "Anna", "Berta", "Anna" would leave
  // ["Anna"] and fail. If "Berta" never appeared, `indexOf` would give -1 and the slice would keep
  // the last name, which fails too.
  expect(names.slice(names.indexOf('Berta')).filter((name) => name !== 'Berta')).toEqual([]);
});

test('knows what is saved although the answer to a change was lost', async () => {
  // With `after`, the change is saved first and then answered with 500, so the client sees a
  // failure although the name is stored.
  platform.control.fault({ request: 'PUT /v4/users/me', after: true, status: 500 });
  await Promise.all([rename('Anna'), choose('de')]);
  expect(getUser()).toMatchObject({ firstName: 'Anna', language: 'DE' });
});

test('reports a failure only if the chosen language was not saved', async () => {
  const hasToast = () => Toast.getCurrent()?.isVisible ?? false;
  platform.control.fault({ request: 'PUT /v4/users/me', after: true, status: 500 });
  await choose('fr');
  expect([i18n.locale, hasToast()]).toEqual(['fr', false]);
  // This time nothing is saved, so the locale returns to "fr", the last saved language, and not to
  // the "en" of the start.
  refuse(1);
  await choose('de');
  expect([i18n.locale, hasToast()]).toEqual(['fr', true]);
});
