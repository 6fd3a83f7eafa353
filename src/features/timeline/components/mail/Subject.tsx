/*
 * Renders the localised word for the subject, a colon and the title as one selectable text. The
 * divider stands outside the padded view, so that view's padding does not inset it.
 */
import { View, type ViewStyle } from 'react-native';
import { Divider } from '@/design/stackSheet/Divider';
import { Text } from '@/design/text/Text';
import { spacing } from '@/design/theme/spacing';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

/**
 * A limit in `numberOfLines` counts the leading word too: with 1, the title gets less than a full
 * line.
 */
type Props = { title: string; numberOfLines?: number };

/** The subject of a mail, with a line below it. */
export function Subject({ title, numberOfLines }: Props) {
  const { ink } = useColours();
  const { t } = useLocalization();
  return (
    <>
      <View style={$row}>
        <Text
          text={`${t.conversation.subject()}: ${title}`}
          preset="Text sm"
          color={ink}
          selectable
          numberOfLines={numberOfLines}
        />
      </View>
      <Divider />
    </>
  );
}

const $row: ViewStyle = { paddingHorizontal: spacing.md, paddingVertical: spacing.sm };
