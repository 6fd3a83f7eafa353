// Reads documents beside the page, so that a large one does not hold the app up.
import 'pdfjs-dist/build/pdf.worker.mjs';
