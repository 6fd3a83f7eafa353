/*
 * Checks the two fallbacks of PdfPreview in order: another try at the thumbnail, then the drawn
 * page.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { PdfPreview } from './PdfPreview';

// The stub is plain text, so the test can find the drawn page without rendering a PDF.
jest.mock('@/platform/pdfPage', () => ({ PdfFirstPage: () => 'The first page' }));

test('a thumbnail that does not load is asked for again. If it never does, the page is drawn here', async () => {
  jest.useFakeTimers();
  const address = 'https://example.com/';
  const { container } = render(<PdfPreview id="a" type="headless" url={address} thumbnailUrl={address} />);
  const fail = async () => {
    fireEvent.error(container.querySelector('img') as Element);
    // Five minutes of fake time let the wait before the next try run out.
    await act(() => jest.advanceTimersByTimeAsync(300_000));
  };
  await fail();
  expect(screen.queryByText('The first page')).toBeNull();
  // The loop assumes no number of tries and ends once the image is gone.
  while (container.querySelector('img')) await fail();
  await screen.findByText('The first page');
  jest.useRealTimers();
});
