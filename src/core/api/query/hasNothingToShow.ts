import type { UseQueryResult } from '@tanstack/react-query';

type Query = Pick<UseQueryResult, 'data' | 'isError' | 'isPaused'>;

/**
 * Whether a query has failed and has no older result. Without a connection a query does not fail but pauses, and the
 * screen would show its loading indicator forever.
 */
export const hasNothingToShow = ({ data, isError, isPaused }: Query) => data === undefined && (isError || isPaused);
