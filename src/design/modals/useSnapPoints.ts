import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ModalType } from '@/model/modal';
import { getSnapPoints } from './getSnapPoints';

/** Follows the window: in a browser it changes its size at any time. */
export const useSnapPoints = (kind?: ModalType) => getSnapPoints(kind, useSafeAreaInsets(), useWindowDimensions());
