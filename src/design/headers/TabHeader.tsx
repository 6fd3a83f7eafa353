import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Divider } from '../stackSheet/Divider';
import { text } from '../text/text';
import { deepMemo } from '../theme/deepMemo';
import { FiltersButton } from './FiltersButton';
import { InboxSettingsButton } from './InboxSettingsButton';
import { type TabHeaderVariant, TabHeaderVariants } from './TabHeaderVariants';
import { Title } from './Title';

export type TabHeaderProps = {
  title?: string;
  withArrow?: boolean;
  withSettings?: boolean;
  withFilters?: boolean;
  withDivider?: boolean;
  /** If there are filters too, the title is only as wide as its text. */
  withBurger?: boolean;
  onTitlePress?: () => void;
  style?: StyleProp<ViewStyle>;
  variant?: TabHeaderVariant;
};

export const TabHeader = deepMemo(function TabHeader({
  title = '',
  withArrow = false,
  withSettings = false,
  withFilters = false,
  withDivider = false,
  withBurger = false,
  onTitlePress,
  style,
  variant = TabHeaderVariants.DEFAULT,
}: TabHeaderProps) {
  const { width } = useWindowDimensions();
  const isScreen = variant === TabHeaderVariants.SCREEN;
  return (
    <>
      <View style={[$row, style]}>
        <Title
          title={title}
          withArrow={withArrow}
          onPress={onTitlePress}
          style={[!(withBurger && withFilters) && $free, isScreen && $start]}
          textStyle={isScreen && text.overviewTitle}
        />
        {withSettings && <InboxSettingsButton style={$settings} />}
        {withFilters && <FiltersButton />}
      </View>
      {withDivider && <Divider style={{ width, height: 1 }} />}
    </>
  );
});

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center' };
const $free: ViewStyle = { flex: 1 };
const $start: ViewStyle = { justifyContent: 'flex-start' };
const $settings: ViewStyle = { marginRight: 16 };
