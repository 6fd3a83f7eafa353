/*
 * Checks that `DocumentPage` remembers the zoom of its PDF while another file is shown, and
 * reports it again on return.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { MessageAttachment } from '@/model/timeline';
import type { PdfDocumentProps } from '@/platform/pdfPage.types';
import { DocumentPage } from './DocumentPage';

// Stands in for the PDF view: a press on its text reports a zoom. `require` is inside because Jest
// moves this call above the imports.
jest.mock('@/platform/pdfPage', () => {
  const { Text } = require('react-native');
  return {
    PdfDocument: ({ onZoomChange }: PdfDocumentProps) => <Text onPress={() => onZoomChange?.(true)}>Zoom in</Text>,
  };
});

test('a PDF that was zoomed in still is when the user comes back to it, so a drag moves it and not the file', async () => {
  const zoom = jest.fn();
  const draw = (isShown: boolean) => (
    <DocumentPage
      attachment={{ id: 'k7' } as MessageAttachment}
      isShown={isShown}
      onPress={jest.fn()}
      onZoomChange={zoom}
      onError={jest.fn()}
    />
  );
  const { rerender } = render(draw(true));
  fireEvent.click(await screen.findByText('Zoom in'));
  // Forgets the report of the zoom itself, so that the last check can pass only through a new one.
  zoom.mockClear();
  rerender(draw(false));
  expect(zoom).not.toHaveBeenCalled();
  rerender(draw(true));
  expect(zoom).toHaveBeenCalledWith(true);
});
