/*
 * Tests over HTTP that notification preferences belong to one member and that a batch of changes
 * is applied completely or not at all.
 */
import { signIn } from '../testing/httpClient';
import { beginWithSandbox } from '../testing/sandbox';

beginWithSandbox();

type Option = { channel: string; enabled: boolean };
type Preferences = { groups: { items: { type: string; options: Option[] }[] }[] };

test('notifications are switched for one member, and not at all if one of the changes is impossible', async () => {
  // The second member changes nothing and serves as the comparison.
  const [jana, emre] = [await signIn(), await signIn('emre.aydin@tannhof.example')];
  const isOn = async (ask: typeof jana) => {
    const { body } = await ask<Preferences>('GET', '/v1/notifications/preferences');
    const mentions = body.groups.flatMap(({ items }) => items).find(({ type }) => type === 'MENTIONED_IN_NOTE');
    return mentions?.options.find(({ channel }) => channel === 'MOBILE')?.enabled;
  };
  const off = { type: 'MENTIONED_IN_NOTE', channel: 'MOBILE', enabled: false };
  const byMail = { type: 'NEW_REVIEW', channel: 'MAIL', enabled: true };
  // The possible change comes first, so it would stick if the changes were applied before all were
  // checked. The next expectation shows that it did not.
  expect((await jana('PATCH', '/v1/notifications/preferences', [off, byMail])).status).toBe(409);
  expect(await isOn(jana)).toBe(true);
  expect((await jana('PATCH', '/v1/notifications/preferences', [off])).status).toBe(200);
  expect([await isOn(jana), await isOn(emre)]).toEqual([false, true]);
});
