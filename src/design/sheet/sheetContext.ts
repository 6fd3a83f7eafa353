import { createContext, useContext } from 'react';

export type SheetHandle = {
  /**
   * Starts the close. Answers false when the sheet is closing already: the press that asked for it came too late and
   * must have no effect either, as in `if (sheet.close()) onSelect(id)`.
   */
  close: () => boolean;
  /** From the start of the close a sheet takes no more presses. */
  isClosing: () => boolean;
};

export const SheetContext = createContext<SheetHandle>({ close: () => false, isClosing: () => false });

/** The sheet around the component. */
export const useSheet = () => useContext(SheetContext);
