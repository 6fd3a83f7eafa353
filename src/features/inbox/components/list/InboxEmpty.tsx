/*
 * Fills the place of an empty list with a picture, a title and a description, and makes the whole
 * area a button that loads again. The variant picks the default texts and picture; each can be
 * replaced on its own by a prop.
 */
import type { ComponentType } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import type { ConversationStatusValue } from '@/model/conversation';
import { dismissKeyboard } from '@/platform/keyboard';
import { getEmptyScreenDescription } from './getEmptyScreenDescription';
import { getIcon } from './illustrations';

export type InboxEmptyProps = {
  /** Loads the list again; called when the view is pressed. */
  refresh: () => unknown;
  /**
   * Only a missing title or description falls back to the text for the variant; an empty string is
   * kept and shows as blank.
   */
  title?: string;
  description?: string;
  Icon?: ComponentType;
  variant?: ConversationStatusValue;
  style?: StyleProp<ViewStyle>;
};

/** Shown instead of a list without conversations. */
export function InboxEmpty({ refresh, title, description, Icon, variant, style }: InboxEmptyProps) {
  const { t } = useLocalization();
  const { faint, ink } = useColours();
  const texts = getEmptyScreenDescription(t, variant);
  // Capitalised because JSX treats a lower-case name as a built-in element.
  const Picture = Icon ?? getIcon(variant);
  const press = () => {
    dismissKeyboard();
    refresh();
  };
  // The caller's style comes after `$fill` and can override it, such as the space at the top. A
  // long description shrinks to fit its two lines.
  return (
    <Press onPress={press} style={[$fill, style]}>
      <Picture />
      <View style={$texts}>
        <Text preset="Body mb" weight="medium" align="center" text={title ?? texts.title} color={ink} />
        <Text
          preset="Text sm"
          weight="regular"
          align="center"
          numberOfLines={2}
          adjustsFontSizeToFit
          text={description ?? texts.description}
          color={faint}
          style={$description}
        />
      </View>
    </Press>
  );
}

const $fill: ViewStyle = { flex: 1, alignItems: 'center', paddingTop: 80, paddingHorizontal: 24 };
const $texts: ViewStyle = { marginTop: 12 };
const $description: TextStyle = { marginTop: 6 };
