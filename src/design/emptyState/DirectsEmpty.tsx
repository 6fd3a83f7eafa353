/*
 * Fills its parent with the general empty view and puts a text-like button below it. The texts
 * come from the current language and the button's colour from the theme key, so both are read on
 * every render, while the action is fixed.
 */
import { View, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useLocalization } from '@/i18n/useLocalization';
import { CorvalineButton } from '../buttons/CorvalineButton';
import { DirectsIllustration } from '../images/EmptyIllustration';
import { text } from '../text/text';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useTheme } from '../theme/useTheme';
import { StacksheetEmpty } from './StacksheetEmpty';

/**
 * Built once outside the component, as it depends on no props or state, so the button gets the
 * same function on every render.
 */
const writeMessage = withHaptic(() => openBottomSheet('NewMessage'));

/** The team chat without any direct chat: leads to the first one. */
export function DirectsEmpty() {
  const { t } = useLocalization();
  const color = adaptable(useTheme().key, colors.primary.blue480, colors.primary.primary560);
  const { title, description, action } = t.teamchat.directs.empty;
  return (
    <View style={$fill}>
      <StacksheetEmpty
        Icon={DirectsIllustration}
        title={title()}
        description={description()}
        style={$column}
        contentStyle={$texts}
      />
      <CorvalineButton
        label={action()}
        onPressed={writeMessage}
        customContainerStyle={$plain}
        customTextStyle={[text.teamchatCommonHeaderTitle, { color }]}
      />
    </View>
  );
}

const $fill: ViewStyle = { flex: 1 };
/**
 * This replaces the default top margin of 40. A percentage refers to the parent's width: 400
 * points wide gives 100.
 */
const $column: ViewStyle = { marginTop: '25%' };
const $texts: ViewStyle = { marginTop: 20, paddingBottom: 32 };
const $plain: ViewStyle = { backgroundColor: colors.common.transparent };
