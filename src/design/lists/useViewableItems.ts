import { useEffect, useState } from 'react';

type ViewableItems = { viewableItems: readonly { key: string }[] };

const REST = 250;

/** Watches which rows are in view, and speaks when the list has come to rest. */
function createWatch(show: (change: (shown: readonly string[]) => readonly string[]) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return {
    end: () => clearTimeout(timer),
    onViewableItemsChanged({ viewableItems }: ViewableItems) {
      clearTimeout(timer);
      timer = setTimeout(() => {
        const keys = viewableItems.map(({ key }) => key);
        const isSame = (shown: readonly string[]) =>
          shown.length === keys.length && shown.every((key, place) => key === keys[place]);
        // Each change draws rows: an equal list must stay the same one.
        show((shown) => (isSame(shown) ? shown : keys));
      }, REST);
    },
  };
}

/**
 * The keys of the rows in view. Not their places: those change whenever a page comes in above, and the list, in which
 * the same rows still are in view, would not tell.
 */
export function useViewableItems() {
  const [visible, setVisible] = useState<readonly string[]>([]);
  const [watch] = useState(() => createWatch(setVisible));
  useEffect(() => watch.end, [watch]);
  return { visible, onViewableItemsChanged: watch.onViewableItemsChanged };
}
