/*
 * Renders texts of 60,000 repeated parts within a time limit, to catch text scanning whose cost
 * grows much faster than the length.
 */
import { render } from '@testing-library/react';
import { MessageContent } from './MessageContent';

test.each([
  ['skin tones', '\u{1F3FB}'],
  ['links', 'tannhof.app '],
])('a message of thousands of %s does not freeze the app', (_, part) => {
  const start = performance.now();
  const { container } = render(<MessageContent title={`${part.repeat(60_000)}end`} />);
  expect(container.textContent).toMatch(/end$/);
  expect(performance.now() - start).toBeLessThan(2000);
});
