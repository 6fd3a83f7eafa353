import { Modal } from '@/model/modal';
import { openBottomSheet } from '../navigation/navigationService';
import { isForbidden } from './errors';

/** Tells the user that they have no access to the conversation. Does nothing for any other failure. */
export function onForbidden(failure: unknown) {
  if (isForbidden(failure)) openBottomSheet('Modal', { modalType: Modal.NoAccess });
}
