/** The content type of each file extension. If several extensions have the same type, the first is the usual one. */
const contentTypes: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  gif: 'image/gif',
  webp: 'image/webp',
  heic: 'image/heic',
  heif: 'image/heif',
  bmp: 'image/bmp',
  svg: 'image/svg+xml',
  tiff: 'image/tiff',
  tif: 'image/tiff',
  mp4: 'video/mp4',
  m4v: 'video/x-m4v',
  mov: 'video/quicktime',
  avi: 'video/x-msvideo',
  mpg: 'video/mpeg',
  mpeg: 'video/mpeg',
  webm: 'video/webm',
  '3gp': 'video/3gpp',
  mp3: 'audio/mpeg',
  m4a: 'audio/mp4',
  aac: 'audio/aac',
  wav: 'audio/wav',
  ogg: 'audio/ogg',
  opus: 'audio/opus',
  amr: 'audio/amr',
  pdf: 'application/pdf',
  txt: 'text/plain',
  csv: 'text/csv',
  html: 'text/html',
  htm: 'text/html',
  vcf: 'text/vcard',
  ics: 'text/calendar',
  json: 'application/json',
  xml: 'application/xml',
  zip: 'application/zip',
  rtf: 'application/rtf',
  doc: 'application/msword',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  xls: 'application/vnd.ms-excel',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  ppt: 'application/vnd.ms-powerpoint',
  pptx: 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  odt: 'application/vnd.oasis.opendocument.text',
  ods: 'application/vnd.oasis.opendocument.spreadsheet',
};

type Text = string | null | undefined;

/**
 * The usual extension of the content type, or undefined if it is unknown.
 * Without a content type, the extension of the file name.
 */
export function getExtension(fileName?: Text, contentType?: Text): string | undefined {
  if (!contentType) return fileName?.split('.').at(-1) ?? '';
  const [type = ''] = contentType.toLowerCase().split(';');
  return Object.keys(contentTypes).find((extension) => contentTypes[extension] === type.trim());
}

/** The content type that belongs to the file name's extension. */
export function getContentType(fileName: string): string | undefined {
  const extension = getExtension(fileName)?.toLowerCase() ?? '';
  return Object.hasOwn(contentTypes, extension) ? contentTypes[extension] : undefined;
}

/**
 * If there is a content type, even an empty one, the file name is ignored. Without one, only the given extensions count.
 * They are fewer than in the table above: a picture that ends with ".jpeg" or ".webp" gets no preview then.
 */
const isOfKind = (type: string, extensions: string[]) => (fileName?: Text, contentType?: Text) =>
  contentType === undefined || contentType === null
    ? extensions.includes(getExtension(fileName)?.toLowerCase() ?? '')
    : contentType.includes(type);

const isPicture = isOfKind('image/', ['jpg', 'heic', 'gif', 'bmp', 'png']);
/**
 * SVG files do not count, so that they get no preview: a few lines of SVG can draw billions of shapes, which would freeze
 * the app for everybody who opens the conversation.
 */
export const isImage = (fileName?: Text, contentType?: Text) =>
  !contentType?.toLowerCase().includes('image/svg') && isPicture(fileName, contentType);
export const isVideo = isOfKind('video/', ['m4v', 'avi', 'mpg', 'mp4']);
export const isPDF = isOfKind('application/pdf', ['pdf']);
export const isAudio = (contentType?: Text) => contentType?.includes('audio/') ?? false;

function decode(address: string) {
  try {
    return decodeURIComponent(address);
  } catch {
    // The address contains a "%" that is not an encoding, so it is used as it is.
    return address;
  }
}

export function extractFileNameFromUrl(address: string): string {
  // Decode only after this: the name itself may contain an encoded "#", and signed addresses contain "/" after the "?".
  const [path = ''] = address.split(/[?#]/);
  return decode(path).split('/').at(-1) ?? '';
}
