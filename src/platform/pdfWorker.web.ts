// Reads documents in a worker, so that a large one does not block the app.
import 'pdfjs-dist/build/pdf.worker.mjs';

// When a document is closed while it is still opening, the library rejects a promise that nobody handles.
self.addEventListener('unhandledrejection', (event) => {
  if (String(event.reason?.message).startsWith('Worker was terminated')) event.preventDefault();
});
