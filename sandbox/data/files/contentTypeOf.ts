import { getContentType } from '../../../src/model/fileKinds';

/** The `Content-Type` header of a file's answer. */
export function contentTypeOf(name: string) {
  const type = getContentType(name) ?? 'application/octet-stream';
  return type.startsWith('text/') ? `${type}; charset=utf-8` : type;
}
