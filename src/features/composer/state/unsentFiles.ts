import { createKeyedStore } from '@/core/helpers/createKeyedStore';
import type { LocalAttachment } from '@/model/files';

const NONE: LocalAttachment[] = [];

/** The files picked for the next message, by conversation. They wait here while their composer is closed. */
export const unsentFiles = createKeyedStore(NONE, 'session');
