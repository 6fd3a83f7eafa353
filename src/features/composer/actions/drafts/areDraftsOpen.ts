import { navigationRef } from '@/core/navigation/navigationService';

/** Opening a draft replaces the screen of the drafts. Check this first: after a wait another screen may be open. */
export const areDraftsOpen = () => navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'Drafts';
