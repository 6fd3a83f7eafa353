/**
 * The folder of downloaded PDFs. Previews, the lightbox and sharing all use it, so that a PDF is downloaded only once.
 */
const BASE_PDF_CACHE_PATH = 'corvaline/pdf/';

export const getPdfCacheName = (id: string) => `${BASE_PDF_CACHE_PATH}${id}.pdf`;
