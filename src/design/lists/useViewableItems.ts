import { useEffect, useState } from 'react';
import { isSameList } from '@/core/helpers/isSameList';

type ViewableItems = { viewableItems: readonly { key: string }[] };

/** In ms. Without news for so long, the list has stopped scrolling. */
const REST = 250;

/** Reports the visible rows when the list has stopped scrolling. */
function createWatch(show: (change: (shown: readonly string[]) => readonly string[]) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return {
    end: () => clearTimeout(timer),
    onViewableItemsChanged({ viewableItems }: ViewableItems) {
      clearTimeout(timer);
      timer = setTimeout(() => {
        const keys = viewableItems.map(({ key }) => key);
        // Keep the previous list if it is equal, to avoid a render.
        show((shown) => (isSameList(shown, keys) ? shown : keys));
      }, REST);
    },
  };
}

/**
 * Returns the keys of the visible rows. Not their indexes: these change when older rows are loaded above, and the list
 * does not report that, since the same rows are still visible.
 */
export function useViewableItems() {
  const [visible, setVisible] = useState<readonly string[]>([]);
  const [watch] = useState(() => createWatch(setVisible));
  useEffect(() => watch.end, [watch]);
  return { visible, onViewableItemsChanged: watch.onViewableItemsChanged };
}
