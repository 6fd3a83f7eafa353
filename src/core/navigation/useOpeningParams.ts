import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { RouteParams } from './types';

/**
 * The parameters with which a picker was opened. Later ones are ignored: the user has changed the choice in the meantime.
 */
export function useOpeningParams<Name extends keyof RouteParams>() {
  const { params } = useRoute<RouteProp<RouteParams, Name>>();
  const [first] = useState<Partial<NonNullable<RouteParams[Name]>>>(() => params ?? {});
  return first;
}
