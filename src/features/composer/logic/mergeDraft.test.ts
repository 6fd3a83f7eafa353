import { mergeDraft } from './mergeDraft';

test.each([
  ['changed only here', 'Dear Ada, now', 'Dear', 'Dear', 'Dear Ada, now'],
  ['changed only elsewhere', 'Dear', 'Dear', 'Hello', 'Hello'],
  ['sent or emptied here', '', 'Dear', 'Dear', ''],
  ['emptied elsewhere', 'Dear', 'Dear', '', ''],
  ['changed on both sides', 'I will call', 'Dear', 'Dear Ada', 'Dear Ada\nI will call'],
  ['the draft is an older state of the text', 'Dear Ada', '', 'Dear', 'Dear Ada'],
  ['nothing typed here', '', '', 'Dear', 'Dear'],
])('merges a loaded draft with the typed text: %s', (_, typed, base, stored, result) => {
  expect(mergeDraft(typed, base, stored)).toBe(result);
});
