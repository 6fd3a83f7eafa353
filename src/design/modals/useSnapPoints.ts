import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ModalType } from '@/model/modal';
import { getSnapPoints } from './getSnapPoints';

/** Updates with the window's size, which can change at any time in a browser. */
export const useSnapPoints = (kind?: ModalType) => getSnapPoints(kind, useSafeAreaInsets(), useWindowDimensions());
