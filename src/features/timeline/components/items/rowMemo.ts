import { type ComponentType, memo } from 'react';
import { isEqual } from '@/core/helpers/isEqual';
import type { RowProps } from './types';

type Row = RowProps & { attachments?: readonly unknown[] | null; headerAttachment?: unknown };

const withoutVisibility = ({ isVisible: _, ...rest }: Row) => rest;

/** `deepMemo` for rows. It ignores `isVisible` in rows without files, so that scrolling does not render all rows. */
export const rowMemo = <Props extends Row>(component: ComponentType<Props>) =>
  memo(component, (before, after) =>
    after.attachments?.length || after.headerAttachment
      ? isEqual(before, after)
      : isEqual(withoutVisibility(before), withoutVisibility(after)),
  );
