import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

/** The text "Save" instead of an icon in the header. */
export function SaveText() {
  const { t } = useLocalization();
  const color = useColours().accent;
  return <Text text={t.common.save()} numberOfLines={1} style={[text.stackSheetHeaderSave, { color }]} />;
}
