/*
 * Lists the app's icons in a sheet, marks the one in use and changes it after a press. The table
 * of pictures drives the screen: its keys give the type of an icon and the rows with their order.
 * The present icon is read once on opening. A choice does not update that state, since it closes
 * the screen.
 */
import { useEffect, useState } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Logger } from '@/core/helpers/Logger';
import { Images } from '@/design/images/Images';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { showFailure } from '@/design/toasts/showFailure';
import { useLocalization } from '@/i18n/useLocalization';
import { changeIcon, getIcon } from '@/platform/appIcon';
import { ChoiceRow } from '../components/ChoiceRow';

/**
 * Each key is also the name passed to changeIcon, the key of the title in `t.appIcon` and the
 * value compared with the present icon. A new icon needs the same name in all these places.
 */
const pictures = { black: Images.appIconBlack, blue: Images.appIconBlue, white: Images.appIconWhite };
type AppIcon = keyof typeof pictures;
const appIcons = Object.keys(pictures) as AppIcon[];

/** Chooses the icon of the app on the phone's home screen. */
export default function AppIconScreen() {
  const { t } = useLocalization();
  const { bottom } = useSafeAreaInsets();
  const close = useCloseOnce();
  // A plain string, since the phone can also answer 'default', which is no key of the pictures.
  const [current, setCurrent] = useState<string>();
  // The default icon is the blue one.
  const marked = current === 'default' ? 'blue' : current;

  useEffect(() => {
    // Not shown to the user: no icon is marked then, but each can still be chosen.
    getIcon().then(setCurrent, (error) => Logger.warn('Settings', 'The present app icon could not be read', error));
  }, []);

  // The change is handed to `close` instead of being started here. Its failure is caught inside
  // and shown as a message.
  const choose = (icon: AppIcon) =>
    close(() => changeIcon(icon).catch((failure) => showFailure(t.profile.icon(), failure)));
  return (
    <StackSheet.Container>
      <StackSheet.Header title={t.profile.icon()} BackIcon={StackSheet.Exit} onBackPress={() => close()} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[$list, { paddingBottom: bottom }]}>
        {appIcons.map((icon) => (
          <ChoiceRow
            key={icon}
            title={t.appIcon[icon]()}
            picture={pictures[icon]}
            isChosen={icon === marked}
            onPress={() => choose(icon)}
            style={{ height: 60 }}
          />
        ))}
      </ScrollView>
    </StackSheet.Container>
  );
}

const $list: ViewStyle = { paddingTop: 8, paddingHorizontal: 16 };
