/*
 * Checks the highlighting with a real command search, the caret being at the end of the text. In
 * the last row the command begins before the link inside it, so only the command is marked.
 */
import { getMarkedPieces } from './getMarkedPieces';
import { findQuickCommand } from './quickCommands';

test.each([
  ['Hi', []],
  ['See www.shop.example /na', ['www.shop.example', '/na']],
  ['See /www.shop.example', ['/www.shop.example']],
])('in %j these parts are highlighted, and none of the text is lost or doubled: %j', (text, highlighted) => {
  const pieces = getMarkedPieces(text, findQuickCommand(text, text.length));
  expect(pieces.map((piece) => piece.text).join('')).toBe(text);
  expect(pieces.filter(({ isMarked }) => isMarked).map((piece) => piece.text)).toEqual(highlighted);
});
