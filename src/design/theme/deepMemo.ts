import { type ComponentType, memo } from 'react';
import { isEqual } from '@/core/helpers/isEqual';

/** Like `memo`, but compares props by content, because callers often create new styles and objects with each render. */
export const deepMemo = <Props extends object>(component: ComponentType<Props>) => memo(component, isEqual);
