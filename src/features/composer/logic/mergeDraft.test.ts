/*
 * Checks two operations on typed text that work line by line. One merges it with a draft that was
 * changed elsewhere, the other removes from it what a sent message already contains. In both, a
 * line typed here must not get lost, and a line known to both sides must not appear twice.
 */
import { mergeDraft, withoutSent } from './mergeDraft';

// The columns are typed, base, stored and result. With the base "One", "Two", a change to the
// second line here and to the first one elsewhere are both kept. Where both sides add a line at
// the same place, the stored one comes first, as in "Thanks", "Bye", "Thanks".
test.each([
  ['changed only here', 'Two\nOne', 'One\nTwo', 'One\nTwo', 'Two\nOne'],
  ['changed only elsewhere', 'Dear', 'Dear', 'Hello', 'Hello'],
  ['sent or emptied here', '', 'Dear', 'Dear', ''],
  ['emptied elsewhere', 'Dear', 'Dear', '', ''],
  ['sent elsewhere, with a line added here', 'Dear Ada\nSee you', 'Dear Ada', '', 'See you'],
  ['continued elsewhere, with a line added here', 'Dear\nSee you', 'Dear', 'Dear Ada', 'Dear Ada\nSee you'],
  ['different lines changed on both sides', 'One\nTwo, here', 'One\nTwo', 'One, there\nTwo', 'One, there\nTwo, here'],
  ['merged by another tab already', 'One, here\nTwo\nThree', 'Two', 'One\nTwo\nThree', 'One, here\nTwo\nThree'],
  ['shortened here, with a line added elsewhere', 'Hi', 'Hi there', 'Hi there\nTwo', 'Hi\nTwo'],
  ['emptied here, with a line added elsewhere', '', 'One', 'One\nTwo', 'Two'],
  ['a line repeated here, with one added elsewhere', 'Thanks\nThanks', 'Thanks', 'Thanks\nBye', 'Thanks\nBye\nThanks'],
  ['a new line that begins like an earlier one', 'Hi Ada\nHi', 'Hi Ada', 'Hi Ada\nBye', 'Hi Ada\nBye\nHi'],
  ['lines added in different places', 'Hi\nHere\nBye', 'Hi\nBye', 'Hi\nBye\nThere', 'Hi\nHere\nBye\nThere'],
  ['a new line that begins like one stored elsewhere', 'Thanks Ada\nThanks', '', 'Thanks Ada', 'Thanks Ada\nThanks'],
  ['changed on both sides', 'I will call', 'Dear', 'Dear Ada', 'Dear Ada\nI will call'],
  ['the draft is an older state of the text', 'Dear Ada', '', 'Dear', 'Dear Ada'],
  ['nothing typed here', '', '', 'Dear', 'Dear'],
])('merges a loaded draft with the typed text: %s', (_, typed, base, stored, result) => {
  expect(mergeDraft(typed, base, stored)).toBe(result);
});

// Each sent line removes one equal line at most: of "Thanks" typed twice, one stays after it was
// sent once. A shared "Hi" alone does not make two texts the same message, so there the whole text
// stays.
test.each([
  ['with other last lines', 'Your order\nhas arrived\nBye', 'Your order\nhas arrived\nSee you', 'Bye'],
  ['with much more text', 'Dear Ada\nBye', 'Dear Ada\nYour order has arrived', 'Bye'],
  [
    'with the same greeting only',
    'Hi\nYour order has arrived',
    'Hi\nWe call you tomorrow',
    'Hi\nYour order has arrived',
  ],
  ['with a line that stands here twice', 'Thanks\nThanks', 'Thanks', 'Thanks'],
  ['with a longer line that begins alike', 'Thanks Ada\nThanks', 'Thanks Ada', 'Thanks'],
])('leaves of a typed text what is not in the sent message: %s', (_, typed, sent, left) => {
  expect(withoutSent(typed, sent)).toBe(left);
});
