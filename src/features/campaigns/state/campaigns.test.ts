/*
 * Runs the campaign actions against the test platform and checks the list that the selectors
 * return from the store. The first two tests run for each version of campaigns and set faults
 * before the requests that should meet them. Their steps build on each other, since each sending
 * or deletion changes what the platform holds. The last test needs no requests: it dispatches
 * finished loads by hand to check how pages are merged.
 */
import { waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import '@/core/store/account/account';
import { store } from '@/core/store/store';
import type { ScheduledCampaign } from '@/model/campaign';
import type { Page } from '@/model/page';
import { getCampaignsTimestamp } from '../logic/getCampaignsTimestamp';
import { getMessage } from '../logic/getMessage';
import { populatedWithCampaignVariableValues } from '../logic/populatedWithCampaignVariableValues';
import { withDay } from '../logic/sendingTime';
import { deleteCampaign, getCampaigns as loadCampaigns, updateCampaign } from './actions';
import { getCampaigns, getCampaignsPage } from './campaigns';

beginAnew();

const getAll = () => getCampaigns(store.getState());
/**
 * Joins the texts of all paragraphs without a separator. A campaign without a message gives
 * undefined.
 */
const toText = (message: ReturnType<typeof getMessage>) =>
  message &&
  populatedWithCampaignVariableValues(message.template, message.values)
    ?.flatMap(({ content }) => content?.map(({ text }) => text))
    .join('');
const getIds = () => getAll().map(({ id }) => id);

describe.each([false, true])('with the new version of campaigns: %s', (isCampaignsV3) => {
  // `unwrap` makes a failed load throw, so that a test does not go on with an old list.
  const load = () =>
    store.dispatch(loadCampaigns({ page: 0, size: 20, cache: { override: true }, isCampaignsV3 })).unwrap();

  test('fills in the message, shows changes at once, and undoes refused ones', async () => {
    await load();
    const ids = getIds();
    const messages = getAll().map((campaign) => getMessage(campaign));
    expect(messages.map(toText)[1]).toBe('Hallo <Vorname>, wir liefern am Donnerstag zwischen 8 und 12 Uhr.');
    expect(messages[0]?.fileUrl).toMatch(/^http.*kollektion/);
    expect(messages[2]?.buttons.map(({ url }) => url)).toContainEqual(expect.stringMatching(/^http.*FJORD-0412$/));

    const [first, second] = getAll() as [ScheduledCampaign, ScheduledCampaign];
    const change = { id: first.id, isCampaignsV3 };
    const send = { ...change, isSentNow: true, returnToDraft: false, scheduledAt: new Date().toISOString() };

    // Two faults, one for the deletion and one for the sending.
    platform.control.fault({ request: '* /v*/campaigns/*', status: 409, times: 2 });
    const refused = [store.dispatch(deleteCampaign(change)), store.dispatch(updateCampaign(send))];
    // Checked before the answers are awaited, so the campaign has left the list on the strength of
    // the changes alone. Once both are refused, it must be back in first place, unchanged.
    expect(getIds()).toEqual(ids.slice(1));
    await Promise.all(refused);
    expect(getAll()[0]).toEqual(first);

    // A list requested before the campaign was sent still has it. It must not show again, or it could be sent twice.
    platform.control.fault({ request: 'GET /v*/campaigns', delay: 100, after: true });
    // Not awaited yet: its answer is held back for 100 ms, while the sending below goes through.
    const early = load();
    await store.dispatch(updateCampaign(send)).unwrap();
    await early;
    expect(getIds()).toEqual(ids.slice(1));
    // A date and time without a zone is read as local time, which suits the local fields that
    // `withDay` copies. With a `Z`, it would be 5 May in zones west of UTC.
    const scheduledAt = withDay(second.scheduledAt, new Date('2040-05-06T00:00:00'));
    const later = { id: second.id, returnToDraft: false, scheduledAt, isCampaignsV3 };
    await store.dispatch(updateCampaign(later)).unwrap();
    expect(getIds()).toEqual(ids.slice(1));
    expect(getCampaignsTimestamp(getAll()[0])).toBe(scheduledAt);
    await store.dispatch(deleteCampaign(later)).unwrap();
    // Loads again, so that the check covers the platform's list and not just the change in the
    // store.
    await load();
    expect(getIds()).toEqual(ids.slice(2));

    // A colleague has deleted the next one, so it leaves the list when its change is refused.
    const id = `${ids[2]}`;
    platform.workspace.campaigns.delete(id);
    // Not unwrapped, because a refusal is expected: the dispatch then resolves with a rejected
    // action instead of throwing.
    await store.dispatch(updateCampaign({ ...send, id }));
    expect(getIds()).toEqual(ids.slice(3));
  });

  test('after a sending without an answer, only the platform knows whether the campaign was sent', async () => {
    await load();
    const [id = ''] = getIds();
    const send = () =>
      store.dispatch(
        updateCampaign({
          id,
          isCampaignsV3,
          isSentNow: true,
          returnToDraft: false,
          scheduledAt: new Date().toISOString(),
        }),
      );
    // The versions use different requests for a change, and the fault must match the one in use.
    const request = isCampaignsV3 ? 'POST /v5/campaigns/*' : 'PATCH /v1/campaigns/*';
    // Without `after` the sending is not carried out. The campaign is still planned when `isSent`
    // asks for it, so the action is rejected.
    platform.control.fault({ request, status: 504 });
    expect(updateCampaign.rejected.match(await send())).toBe(true);

    // The user opens another workspace, which does not have the campaign. That must not count as sent.
    platform.control.fault({ request, status: 504, delay: 100 });
    const count = platform.startCounting();
    const sending = send();
    // The workspace may change only once the request has arrived, and the delay leaves time for
    // that before the answer. `updateCampaign` took its actor at the start, so `isSent` still asks
    // the first workspace.
    await waitFor(() => expect(count(request)).toBe(1));
    platform.enter(platform.workspaceIds[1]);
    const outcome = await sending;
    platform.enter(platform.workspaceIds[0]);
    expect(updateCampaign.rejected.match(outcome)).toBe(true);

    // With `after` the platform carries out the sending and then fails to answer. `isSent` finds
    // that out, so the action is fulfilled, though without data.
    platform.control.fault({ request, status: 504, after: true });
    expect(updateCampaign.fulfilled.match(await send())).toBe(true);
    expect(getIds()).not.toContain(id);
  });
});

test('a page is added to the list, and a load of the whole list replaces it', () => {
  const load = (ids: string[], page: Page, keepPage = false) => {
    // A higher id is older: 1 gives 9 January and 4 gives 6 January. The expected lists therefore
    // run from newest to oldest, whatever the order of arrival. Ids must be from 1 to 9 to make a
    // valid date.
    const items = ids.map((id) => ({ id, createdAt: `2031-01-0${10 - Number(id)}T00:00:00Z` }));
    const data = { items: items as ScheduledCampaign[], page };
    store.dispatch(loadCampaigns.fulfilled(data, '1', { page: page.current, size: 2, keepPage }));
    return getIds();
  };
  const first = { current: 0, next: 1, previous: null };
  expect(load(['2', '1'], first)).toEqual(['1', '2']);
  // Campaign 2 arrives a second time and is listed once. Because of `keepPage`, the stored page
  // must remain the very object from the first load.
  expect(load(['2', '3', '4'], { current: 1, next: null, previous: 0 }, true)).toEqual(['1', '2', '3', '4']);
  expect(getCampaignsPage(store.getState())).toBe(first);
  // This page has a next one, so it says nothing about campaigns 3 and 4, and they stay. The load
  // after it has no next page and is thus the whole list, so the absent campaign 2 is removed.
  expect(load(['1', '2'], first)).toEqual(['1', '2', '3', '4']);
  expect(load(['1', '3', '4'], { current: 0, next: null, previous: null })).toEqual(['1', '3', '4']);
});
