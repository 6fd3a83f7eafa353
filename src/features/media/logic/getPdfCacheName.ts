/** Previews, the lightbox and sharing keep a document in one place: it is fetched once for all three. */
export const BASE_PDF_CACHE_PATH = 'corvaline/pdf/';

export const getPdfCacheName = (id: string) => `${BASE_PDF_CACHE_PATH}${id}.pdf`;
