/*
 * Renders the browser's PDF view with a mocked reader that reports far more pages than the limit
 * of 5000, and waits for the error callback.
 */
import { render, waitFor } from '@testing-library/react';

const mockGetPage = jest.fn(async () => ({}));
jest.mock('./pdfReader.web', () => ({
  openPdf: () => ({ promise: Promise.resolve({ numPages: 1_000_000, getPage: mockGetPage }), destroy: async () => {} }),
}));
// `test/setup.ts` replaces this file in all other tests.
const { PdfDocument } = jest.requireActual<typeof import('./pdfPage.web')>('./pdfPage.web');

test('a document that claims to have a million pages counts as damaged', async () => {
  const onError = jest.fn();
  render(<PdfDocument url="https://files.example/a.pdf" cacheName="a" onError={onError} />);
  await waitFor(() => expect(onError).toHaveBeenCalled());
  // The error alone would not be enough: the count has to be checked before the first page is
  // requested.
  expect(mockGetPage).not.toHaveBeenCalled();
});
