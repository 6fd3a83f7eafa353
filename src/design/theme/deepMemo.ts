import { type ComponentType, memo } from 'react';
import { isEqual } from '@/core/helpers/isEqual';

/** Redraws only when a property changes by content: callers hand styles and records over that are made anew each time. */
export const deepMemo = <Props extends object>(component: ComponentType<Props>) => memo(component, isEqual);
