import { forgetAfter } from '@/core/store/endings';

/**
 * Ids of the stored files that composers have held since the app was started. A draft that still names one brings nothing
 * new: the file is in the composer, or was sent or taken out there.
 */
export const draftFiles = new Set<string>();
forgetAfter('session', () => draftFiles.clear());
