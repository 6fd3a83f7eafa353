import { createContext, useContext } from 'react';

export type SheetHandle = {
  /**
   * Starts the close. Answers false when the sheet is closing already: the press that asked for it came too late and
   * must have no effect either, as in `if (sheet.close()) onSelect(id)`.
   */
  close: () => boolean;
  /**
   * Closes the sheet, unless it is closing already, and settles once it is gone, whatever took it away: what opens
   * earlier comes up under it, and loses the focus to it.
   */
  dismiss: () => Promise<void>;
  /** From the start of the close a sheet takes no more presses. */
  isClosing: () => boolean;
};

export const SheetContext = createContext<SheetHandle>({
  close: () => false,
  dismiss: () => Promise.resolve(),
  isClosing: () => false,
});

/** The sheet around the component. */
export const useSheet = () => useContext(SheetContext);
