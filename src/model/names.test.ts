/*
 * Checks how names are put together, shortened to initials and split, above all with missing,
 * blank or padded parts.
 */
import { getFirstAndLastNameFromDisplayName, getInitials, getInitialsOfName, getNameString } from './names';

const t = { common: { unknownName: () => 'Unknown', systemMessage: () => 'Automatic message' } };

// "System" is compared before trimming, so " System" counts as an ordinary first name.
test.each([
  [[' Ada ', 'Lovelace '], 'Ada Lovelace'],
  [[undefined, 'Lovelace'], 'Lovelace'],
  [[' ', null, '+49 30 1'], '+49 30 1'],
  [['', ' '], 'Unknown'],
  [['System', 'Lovelace'], 'Automatic message'],
  [[' System', 'Lovelace'], 'System Lovelace'],
] as const)('the name of %j is "%s"', ([first, last, fallback], name) => {
  expect(getNameString(t, first, last, fallback)).toBe(name);
});

// `charAt(0)` of the emoji gives half a surrogate pair, which must not remain.
test('initials are capital letters, without spaces and emoji', () => {
  expect([getInitials(' ada', 'Lovelace'), getInitials(undefined, 'ö'), getInitials('🙂', 'Li')]).toEqual([
    'AL',
    'Ö',
    'L',
  ]);
  expect([' Ada  Lovelace', 'Ada'].map(getInitialsOfName)).toEqual(['AL', 'A']);
});

// The double space yields an empty second word, which becomes the last name, and "Lovelace" is
// dropped.
test('a display name is split at every single space', () => {
  expect(getFirstAndLastNameFromDisplayName('Ada  Lovelace')).toEqual({ firstName: 'Ada', lastName: '' });
  expect(getFirstAndLastNameFromDisplayName(null)).toEqual({ firstName: '', lastName: '' });
});
