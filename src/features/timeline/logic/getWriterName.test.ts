/*
 * Checks whose name a quote shows, and that it shows none when the writer is not certain.
 */
import { getTranslator } from '@/i18n/getTranslator';
import { getWriterName } from './getWriterName';

const eve = { id: 'eve', displayName: 'Eve Adams' };
const ada = { id: 'ada', firstName: 'Ada', lastName: 'Lind', messageSource: 'USER' };

// The unknown writer has no `sentBySource` and so looks inbound. Without 'INBOUND' as its source
// it must not be taken for Eve.
test.each([
  ['the customer', { messageSource: 'INBOUND' }, eve, 'Eve Adams'],
  ['a colleague', { messageSource: 'USER', sentBySource: ada }, eve, 'Ada Lind'],
  ['a campaign', { sentBySource: { messageSource: 'CAMPAIGN', campaignName: 'Summer sale' } }, eve, 'Summer sale'],
  ['an unknown writer', {}, eve, ''],
  ['a customer who is not loaded', { messageSource: 'INBOUND' }, undefined, ''],
])('a quote of %s shows the right name or none', (_, message, contact, name) => {
  expect(getWriterName(message, getTranslator(), contact)).toBe(name);
});
