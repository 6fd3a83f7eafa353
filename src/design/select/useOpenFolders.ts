/*
 * Keeps open folders as keys of a map; a missing id means closed.
 */
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { useMap } from '../shared/useMap';
import { FOLDER_TOGGLE_LAYOUT_ANIMATION } from '../theme/layoutAnimations';

/** Which folders of a picker are open, by id. */
export function useOpenFolders() {
  const [openFolders, { set, remove }] = useMap<string, true>();
  const toggleFolder = (id: string) => {
    // Comes before the change to the map, so that the rows this change shows or hides are
    // animated.
    prepareLayoutAnimation(FOLDER_TOGGLE_LAYOUT_ANIMATION);
    if (openFolders.has(id)) remove(id);
    else set(id, true);
  };
  return { openFolders, toggleFolder };
}
