import { getCampaignsTimestamp } from './getCampaignsTimestamp';
import { withDay, withTime } from './sendingTime';

test('the time of a campaign, and changes of only its day or its time of day', () => {
  const scheduledAt = '2031-02-03T10:30:05.000Z';
  const value = '2032-02-03T10:30:05.000Z';
  expect(getCampaignsTimestamp({ scheduledAt })).toBe(scheduledAt);
  expect(getCampaignsTimestamp({ scheduledAt, scheduling: { type: 'SCHEDULED', value } })).toBe(value);
  const soon = getCampaignsTimestamp({ scheduledAt, scheduling: { type: 'IMMEDIATELY', value } });
  expect(Math.abs(Date.parse(soon) - Date.now())).toBeLessThan(1000);
  const moved = withTime(withDay(scheduledAt, new Date(2033, 0, 31)), new Date(2000, 0, 1, 8, 15));
  expect(new Date(moved)).toEqual(new Date(2033, 0, 31, 8, 15, 5));
});
