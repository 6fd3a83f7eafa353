// Reads documents beside the page, so that a large one does not hold the app up.
import 'pdfjs-dist/build/pdf.worker.mjs';

// The reader calls it an error of its own when a document is closed before it has been opened.
self.addEventListener('unhandledrejection', (event) => {
  if (String(event.reason?.message).startsWith('Worker was terminated')) event.preventDefault();
});
