import { navigationRef } from '@/core/navigation/navigationService';

/** What opens from the drafts takes their place. Whoever has left them meanwhile would lose another screen. */
export const areDraftsOpen = () => navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'Drafts';
