/*
 * Builds worlds for fixed moments and checks what other code may rely on: speed, size,
 * repeatability, unique phone numbers, and conversations that agree with their timelines. Each
 * test creates its own worlds and reads their maps directly. Since times in the data depend on
 * `now`, the later tests run once for every moment in `starts`.
 */
import { toConversation } from './conversations';
import { getActivityMoment } from './lastActivity';
import { getEntries, isMessage } from './messages';
import { createWorld, type WorkspaceData, type World } from './world';

const now = Date.parse('2026-03-18T10:30:00Z');
const getWorkspaces = (world: World) => [...world.workspaces.values()];
const toText = (workspace: WorkspaceData) =>
  JSON.stringify(workspace, (_, value) => {
    // JSON would write a Map or Set as {}, and differences in its content would go unnoticed. The
    // array also keeps the order of insertion, so that the comparison covers it.
    if (value instanceof Map || value instanceof Set) return [...value];
    // Leave files out, because reading their size would generate their content.
    return value?.fileUrl && value.bytes ? value.id : value;
  });

test('the demo data is created in less than two seconds, is the same at every start, and keeps its size', () => {
  // One-time costs, such as compiling the functions, fall into this call and not into the measured
  // one.
  createWorld({ now });
  // Measures the process's CPU time, because other tests run at the same time.
  const start = process.cpuUsage();
  const world = createWorld({ now });
  const { user, system } = process.cpuUsage(start);
  // `cpuUsage` counts in microseconds, so the limit of 2,000,000 is two seconds.
  expect(user + system).toBeLessThan(2_000_000);
  expect(getWorkspaces(createWorld({ now })).map(toText)).toEqual(getWorkspaces(world).map(toText));

  const count = (table: 'conversations' | 'contacts') =>
    getWorkspaces(world).reduce((sum, one) => sum + one[table].size, 0);
  const counts = { accounts: world.accounts.size, contacts: count('contacts'), conversations: count('conversations') };
  expect(counts).toEqual({ accounts: 40, contacts: 600, conversations: 400 });
  const lengths = getWorkspaces(world).flatMap((workspace) =>
    [...workspace.timelines.values()].map((one) => one.length),
  );
  expect({ shortest: Math.min(...lengths), longest: Math.max(...lengths) }).toEqual({ shortest: 3, longest: 2000 });
});

test('no two contacts share a phone number, in the large demo data too', () => {
  const contacts = getWorkspaces(createWorld({ now, size: 'large' })).flatMap((one) => [...one.contacts.values()]);
  // Handles without a phone yield an empty array, which `flatMap` drops. Otherwise several mail
  // handles would look like a repeated undefined.
  const phones = contacts.flatMap(({ handles }) => handles.flatMap(({ phone }) => phone ?? []));
  expect(new Set(phones).size).toBe(phones.length);
});

test('no contact has the same workflow running twice', () => {
  const runs = getWorkspaces(createWorld({ now })).flatMap((one) => [...one.workflowRuns.values()]);
  const running = runs.flatMap(({ status, ...run }) => (status === 'PENDING' ? run.contactId + run.workflowId : []));
  // Without this check the test would also pass if no workflow were running at all.
  expect(running.length).toBeGreaterThan(0);
  expect(new Set(running).size).toBe(running.length);
});

const starts: [string, number][] = [
  ['by day', now],
  ['at night', Date.parse('2026-12-31T03:10:00Z')],
  ['on a Sunday', Date.parse('2026-08-02T09:00:00Z')],
  ['late on a Friday', Date.parse('2026-05-08T21:40:00Z')],
];

test.each(starts)('%s the demo data has the same people and conversations', (_, at) => {
  // Picks only fields that contain no times, because those differ from start to start.
  const toFacts = (world: World) =>
    getWorkspaces(world).map((workspace) =>
      [...workspace.conversations.values()].map((one) => {
        const { firstName, lastName } = workspace.contacts.get(one.contactId) ?? {};
        const { id, type, status, unreadCount, assignedUserIds, labelIds, highlighted } = one;
        return { id, firstName, lastName, type, status, unreadCount, assignedUserIds, labelIds, highlighted };
      }),
    );
  expect(toFacts(createWorld({ now: at }))).toEqual(toFacts(createWorld({ now })));
});

test.each(starts)('%s conversations agree with their timelines', (_, at) => {
  for (const workspace of getWorkspaces(createWorld({ now: at })))
    for (const record of workspace.conversations.values()) {
      const timeline = getEntries(workspace, record.id);
      const times = timeline.map((entry) => entry.timestamp);
      // ISO times of the same format have the same order as text and as moments, so sorting the
      // strings is enough.
      expect(times).toEqual(times.toSorted());
      // The newest entry may be as late as the start but not later. An empty timeline fails here
      // too, because undefined is not a number.
      expect(times.at(-1)?.localeCompare(new Date(at).toISOString())).toBeLessThanOrEqual(0);
      const unread = timeline.filter((entry) => isMessage(entry) && entry.readStatus === 'UNREAD');
      expect(unread).toHaveLength(record.unreadCount);
      const { lastActivity, contact, inbox } = toConversation(workspace, record);
      expect(times).toContain(lastActivity.sentAt ?? lastActivity.createdAt ?? lastActivity.snoozeExpiredAt);
      expect(contact.displayName).toBeTruthy();
      expect(inbox.name).toBeTruthy();
    }
});

test.each(starts)('%s neighbouring rows of the inbox have different texts', (_, at) => {
  for (const workspace of getWorkspaces(createWorld({ now: at }))) {
    const rows = [...workspace.conversations.values()]
      .map((record) => record.lastActivity)
      .sort((a, b) => getActivityMoment(b).localeCompare(getActivityMoment(a)))
      .map((lastActivity) => lastActivity.payload);
    // Compares each row with the next four: for index 0, the slice holds rows 1 to 4. Rows without
    // a payload are not compared.
    const repeated = rows.filter((payload, index) => payload && rows.slice(index + 1, index + 5).includes(payload));
    expect(repeated).toEqual([]);
  }
});
