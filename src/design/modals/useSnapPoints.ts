import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getSnapPoints } from './getSnapPoints';
import type { ModalType } from './types';

/** Follows the window: in a browser it changes its size at any time. */
export const useSnapPoints = (kind?: ModalType) => getSnapPoints(kind, useSafeAreaInsets(), useWindowDimensions());
