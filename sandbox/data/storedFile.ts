import type { StoredFile } from '../../src/model/files';
import type { SandboxFile } from './world';

/** The record that clients read; the bytes stand behind its address. */
export const toStoredFile = ({ bytes, blurhash, ...file }: SandboxFile): StoredFile => file;
