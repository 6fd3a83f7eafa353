import { getCurrentRoute } from '@/core/navigation/navigationService';

/** Opening a draft replaces the screen of the drafts. Check this first: after a wait another screen may be open. */
export const areDraftsOpen = () => getCurrentRoute()?.name === 'Drafts';
