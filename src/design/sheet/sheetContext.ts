import { createContext, useContext } from 'react';

export type SheetHandle = {
  /**
   * Closes the sheet. Returns false if it is already closing. The press that called this then came too late and must
   * have no effect, as in `if (sheet.close()) onSelect(id)`.
   */
  close: () => boolean;
  /**
   * Closes the sheet and resolves when it has disappeared, however it was closed. Open other screens only after that,
   * or they would appear below the sheet and lose the focus to it.
   */
  dismiss: () => Promise<void>;
  /** True as soon as the sheet begins to close. Its content then ignores presses. */
  isClosing: () => boolean;
};

export const SheetContext = createContext<SheetHandle>({
  close: () => false,
  dismiss: () => Promise.resolve(),
  isClosing: () => false,
});

/** The sheet that contains the component. */
export const useSheet = () => useContext(SheetContext);
