/*
 * Checks the web addresses that `getMessage` gives to buttons, for both shapes in which a campaign
 * can hold its template and suffixes.
 */
import type { ScheduledCampaign } from '@/model/campaign';
import { getDocumentFromString } from '@/model/richText';
import { getMessage } from './getMessage';

/**
 * The phone button stands between the two web addresses, so `parcel/` is the third button but
 * takes the second suffix. Counting all buttons would give it `sale` instead of `0412`.
 */
const template = {
  buttons: [
    { type: 'DYNAMIC_URL', url: 'shop/' },
    { type: 'PHONE_NUMBER', phoneNumber: '1' },
    { type: 'DYNAMIC_URL', url: 'parcel/' },
  ],
};
const templateData = { whatsAppTemplateMessageMetadataDTO: { template } };
const [sale, number] = ['sale', '0412'].map((text) => getDocumentFromString(text));

test.each([
  ['its own', { content: { template, dynamicUrlButtonSuffixes: [sale, number] } }, ['shop/sale', 'parcel/0412']],
  ['the only', { templateData, dynamicUrlButtonSuffix: sale }, ['shop/sale', 'parcel/sale']],
  ['no', { content: { template } }, ['shop/', 'parcel/']],
])('a button whose web address needs an end gets %s suffix of the campaign', (_, campaign, [first, second]) => {
  const message = getMessage(campaign as unknown as ScheduledCampaign);
  expect(message?.buttons.map(({ url }) => url)).toEqual([first, undefined, second]);
});
