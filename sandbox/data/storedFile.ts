import type { StoredFile } from '../../src/model/files';
import type { SandboxFile } from './world';

/** The file in the form that clients receive. They load its content from its address. */
export const toStoredFile = ({ bytes, blurhash, ...file }: SandboxFile): StoredFile => file;
