import { type ComponentType, lazy } from 'react';
import { Modal, type ModalType } from '@/model/modal';
import type { ModalContentProps } from './types';

type Contents = Partial<Record<ModalType, ComponentType<ModalContentProps>>>;

/** The contents of the route "Modal". `app/` adds those of features at the start: `Object.assign(modalContents, …)`. */
export const modalContents: Contents = {
  [Modal.NotificationsPermissions]: lazy(() => import('./NotificationsPermissions')),
  [Modal.NoAccess]: lazy(() => import('./NoAccess')),
};
