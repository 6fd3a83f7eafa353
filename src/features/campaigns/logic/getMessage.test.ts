import type { ScheduledCampaign } from '@/model/campaign';
import { getDocumentFromString } from '@/model/richText';
import { getMessage } from './getMessage';

test('each button that needs an end for its web address gets its own', () => {
  const template = {
    buttons: [
      { type: 'DYNAMIC_URL', url: 'https://shop.example/' },
      { type: 'PHONE_NUMBER', phoneNumber: '1' },
      { type: 'DYNAMIC_URL', url: 'https://track.example/' },
    ],
  };
  const content = { template, dynamicUrlButtonSuffixes: ['sale', '0412'].map((text) => getDocumentFromString(text)) };
  const message = getMessage({ content } as ScheduledCampaign);
  expect(message?.buttons.map(({ url }) => url)).toEqual([
    'https://shop.example/sale',
    undefined,
    'https://track.example/0412',
  ]);
});
