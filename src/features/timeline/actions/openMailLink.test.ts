/*
 * Checks which links of a mail may be opened and that phone links end up as a call. The first
 * table runs `toOpenableAddress` alone, the second sends a press through `openMailLink` and reads
 * the recorded calls.
 */
import { waitFor } from '@testing-library/react';
import { clearRecordedCalls, getRecordedCalls } from '@/platform/recordedCalls';
import { openMailLink, toOpenableAddress } from './openMailLink';

test.each([
  ['https://tannhof.example/a?b=1#c', 'https://tannhof.example/a?b=1#c'],
  [' HTTP://tannhof.example ', 'http://tannhof.example/'],
  ['//tannhof.example/a', 'https://tannhof.example/a'],
  ['tel:+4958615550170', 'tel:+4958615550170'],
  ['mailto:a@tannhof.example', 'mailto:a@tannhof.example'],
  // Scripts, also with spaces and control characters that browsers ignore.
  ['javascript:alert(1)', undefined],
  ['\u0001 java\nscript:alert(1)', undefined],
  ['data:text/html,<script>alert(1)</script>', undefined],
  ['file:///etc/passwd', undefined],
  ['intent://scan/#Intent;end', undefined],
  ['com.corvaline://settings', undefined],
  // Without a host the address would open a page of the app itself.
  ['/settings', undefined],
  ['#top', undefined],
  ['', undefined],
])('a mail that links to %j opens %j', (address, opened) => {
  expect(toOpenableAddress(address)?.href).toBe(opened);
});

test.each(['tel:+4958615550170', 'tel://+4958615550170'])(
  'a mail that links to "%s" calls this number',
  async (address) => {
    // Records of the previous row would otherwise satisfy `at(-1)` at once, because both rows
    // expect the same number.
    clearRecordedCalls();
    jest.spyOn(window, 'open').mockReturnValue(null);
    openMailLink(address);
    await waitFor(() => expect(getRecordedCalls('links').at(-1)?.args).toEqual(['tel:+4958615550170']));
  },
);
