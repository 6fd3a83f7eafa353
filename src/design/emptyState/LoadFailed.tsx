import { View, type ViewStyle } from 'react-native';
import { useLocalization } from '@/i18n/useLocalization';
import { Press } from '../buttons/Press';
import { Icon } from '../icons/Icon';
import { Text } from '../text/Text';
import { adaptable } from '../theme/adaptable';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { MEDIUM_HIT_SLOP } from '../theme/constants';
import { useTheme } from '../theme/useTheme';

type Props = { onRetry: () => void; style?: ViewStyle };

/** In place of a list that could not be loaded: a failure must not look like an empty list. */
export function LoadFailed({ onRetry, style }: Props) {
  const { key } = useTheme();
  const { t } = useLocalization();
  const title = adaptable(key, colors.text.primary, colors.lightmode.text.black);
  const description = adaptable(key, colors.lunar.dark740, colors.lightmode.text.grey);
  const backgroundColor = adaptable(key, colors.primary.blue480, colors.primary.primary560);
  return (
    <View role="alert" style={[$column, style]}>
      <Icon name="cloudOff" size={40} color={description} />
      <Text preset="Body" weight="semiBold" align="center" text={t.errors.generic()} color={title} />
      <Text preset="Text sm" weight="regular" align="center" text={t.errors.genericMessage()} color={description} />
      <Press feedback="shrink" onPress={onRetry} hitSlop={MEDIUM_HIT_SLOP} style={[$button, { backgroundColor }]}>
        <Text preset="Text sm" weight="semiBold" text={t.common.retry()} color={colors.text.primary} />
      </Press>
    </View>
  );
}

const $column: ViewStyle = { alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 };
const $button: ViewStyle = { marginTop: 12, paddingVertical: 10, paddingHorizontal: 20, borderRadius: borders.massive };
