/**
 * An error whose code, also its message, tells a cancelled picker from a missing permission.
 */
type PickerErrorCode = 'E_PICKER_CANCELLED' | 'E_NO_LIBRARY_PERMISSION' | 'E_NO_CAMERA_PERMISSION';

export class PickerError extends Error {
  constructor(readonly code: PickerErrorCode) {
    super(code);
    this.name = 'PickerError';
  }
}
