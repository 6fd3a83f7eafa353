import { mergeDraft } from './mergeDraft';

test.each([
  ['changed only here', 'Dear Ada, now', 'Dear', 'Dear', 'Dear Ada, now'],
  ['changed only elsewhere', 'Dear', 'Dear', 'Hello', 'Hello'],
  ['sent or emptied here', '', 'Dear', 'Dear', ''],
  ['emptied elsewhere', 'Dear', 'Dear', '', ''],
  ['sent elsewhere, with a line added here', 'Dear Ada\nSee you', 'Dear Ada', '', 'See you'],
  ['continued elsewhere, with a line added here', 'Dear\nSee you', 'Dear', 'Dear Ada', 'Dear Ada\nSee you'],
  ['different lines changed on both sides', 'One\nTwo, here', 'One\nTwo', 'One, there\nTwo', 'One, there\nTwo, here'],
  ['merged by another tab already', 'One, here\nTwo', 'Two', 'One\nTwo', 'One, here\nTwo'],
  ['shortened here, with a line added elsewhere', 'Hi', 'Hi there', 'Hi there\nTwo', 'Hi\nTwo'],
  ['emptied here, with a line added elsewhere', '', 'One', 'One\nTwo', 'Two'],
  ['changed on both sides', 'I will call', 'Dear', 'Dear Ada', 'Dear Ada\nI will call'],
  ['the draft is an older state of the text', 'Dear Ada', '', 'Dear', 'Dear Ada'],
  ['nothing typed here', '', '', 'Dear', 'Dear'],
])('merges a loaded draft with the typed text: %s', (_, typed, base, stored, result) => {
  expect(mergeDraft(typed, base, stored)).toBe(result);
});
