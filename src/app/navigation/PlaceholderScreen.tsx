import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { goBack } from '@/core/navigation/navigationService';
import { isShare } from '@/core/session/shareMode';
import { CorvalineButton } from '@/design/buttons/CorvalineButton';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { useTheme } from '@/design/theme/useTheme';
import { shareBridge } from '@/platform/shareBridge';

/** Stands for a screen that is not built yet: it names the route and can be left again. */
export function PlaceholderScreen() {
  const { name } = useRoute();
  const { theme, key } = useTheme();
  const { colors } = theme;
  return (
    <View style={[styles.screen, { backgroundColor: adaptable(key, colors.lunar.dark60, colors.greyscale.white) }]}>
      <Text
        preset="Display xxs"
        weight="semiBold"
        text={name}
        color={adaptable(key, colors.text.primary, colors.lightmode.text.black)}
      />
      <CorvalineButton
        label="Back"
        onPressed={isShare ? shareBridge.close : goBack}
        customContainerStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  button: { width: 160 },
});
