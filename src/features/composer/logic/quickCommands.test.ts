/*
 * Checks at which slashes a command begins, with the caret at the end of the text, and that the
 * menu adds a slash without doubling one.
 */
import { addQuickCommandTrigger, findQuickCommand } from './quickCommands';

test.each([
  ['/', ''],
  ['Dear /fi', 'fi'],
  ['Dear\n/jür', 'jür'],
  ['and/or', undefined],
  ['https://shop.example/a', undefined],
  ['see /docs now', undefined],
])('%j begins the command %j', (text, keyword) => {
  expect(findQuickCommand(text, text.length)?.keyword).toBe(keyword);
});

test.each([
  ['', '/'],
  ['Dear \n ', 'Dear /'],
  ['Dear / ', 'Dear /'],
])('the menu begins a command after %j', (text, result) => {
  expect(addQuickCommandTrigger(text)).toBe(result);
});
