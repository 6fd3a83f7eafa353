/*
 * Builds a notice from the parts of Dialog, with a lock in a disc above two centred texts and one
 * button. The button does nothing but call `dismiss`, so this content neither navigates nor
 * changes data.
 */
import { View, type ViewStyle } from 'react-native';
import { useLocalization } from '@/i18n/useLocalization';
import { icons } from '../icons/icons';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';
import { Dialog } from './Dialog';
import type { ModalContentProps } from './types';

/** Shown when the user opens a conversation without having access to it, or loses the access to the open one. */
export default function NoAccess({ dismiss }: ModalContentProps) {
  const { t } = useLocalization();
  const { key } = useTheme();
  const { ink } = useColours();
  const disc = adaptable(key, colors.lunar.dark230, colors.greyscale.grey950);
  return (
    <Dialog.Container>
      <View style={$picture}>
        <View style={[$disc, { backgroundColor: disc }]}>
          <icons.lock size={36} strokeWidth={1.5} color={ink} />
        </View>
      </View>
      <Dialog.Title title={t.noAccess.title()} align="center" />
      <Dialog.Description title={t.noAccess.description()} align="center" />
      <Dialog.Action title={t.noAccess.understand()} onPress={dismiss} />
    </Dialog.Container>
  );
}

/**
 * Dialog.Description has a `flexGrow` of 1 too, so both get an equal part of the free height.
 */
const $picture: ViewStyle = { flexGrow: 1, alignItems: 'center', justifyContent: 'center' };
/**
 * The radius is half of 88, which makes the square a circle. Change the three numbers together.
 */
const $disc: ViewStyle = { width: 88, height: 88, borderRadius: 44, alignItems: 'center', justifyContent: 'center' };
