import { Text } from '@/design/text/Text';
import { text } from '@/design/text/text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

/** Stands where other headers have an icon. */
export function SaveText() {
  const { t } = useLocalization();
  const color = adaptable(useTheme().key, colors.primary.blue480, colors.primary.primary560);
  return <Text text={t.common.save()} numberOfLines={1} style={[text.stackSheetHeaderSave, { color }]} />;
}
