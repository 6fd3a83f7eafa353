import type { ComponentType } from 'react';
import type { ModalType } from '@/model/modal';
import type { ModalContentProps } from './types';

/** The contents of the route "Modal". `app/` adds them at the start, because `design/` may not import the features. */
export const modalContents: Partial<Record<ModalType, ComponentType<ModalContentProps>>> = {};
