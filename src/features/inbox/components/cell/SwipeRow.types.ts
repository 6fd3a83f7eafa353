/*
 * The props that both versions of the row take.
 */
import type { ReactNode } from 'react';

export type SwipeRowProps = { id: string; children: ReactNode };
