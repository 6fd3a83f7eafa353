/*
 * Checks which time counts as the sending time of a campaign, and that changing the day or the
 * time of day leaves the other alone.
 */
import { getCampaignsTimestamp } from './getCampaignsTimestamp';
import { withDay, withTime } from './sendingTime';

const scheduledAt = '2031-02-03T10:30:05.000Z';

test('a campaign is sent at the time chosen last, or now', () => {
  const value = '2032-02-03T10:30:05.000Z';
  expect(getCampaignsTimestamp({ scheduledAt })).toBe(scheduledAt);
  expect(getCampaignsTimestamp({ scheduledAt, scheduling: { type: 'SCHEDULED', value } })).toBe(value);
  const soon = getCampaignsTimestamp({ scheduledAt, scheduling: { type: 'IMMEDIATELY', value } });
  expect(Math.abs(Date.parse(soon) - Date.now())).toBeLessThan(1000);
});

// The 5 seconds come from `scheduledAt`, as `withTime` sets only hours and minutes. Day 31 shows
// why `withDay` sets year, month and day together: setting the day first, in February, would spill
// over into March.
test('a new day keeps the time of day, and a new time of day keeps the day', () => {
  const moved = withTime(withDay(scheduledAt, new Date(2033, 0, 31)), new Date(2000, 0, 1, 8, 15));
  expect(new Date(moved)).toEqual(new Date(2033, 0, 31, 8, 15, 5));
});
