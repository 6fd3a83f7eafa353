import { useEffect, useState } from 'react';
import {
  Animated,
  PanResponder,
  Platform,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { colors } from '@/design/theme/colors';
import { useLocalization } from '@/i18n/useLocalization';
import { Onboarding } from './Onboarding';

const AUTO_PLAY_DURATION = 5000;
const TURN_DURATION = 450;
const PAGES = [0, 1, 2, 3];
/** The browser has no native driver and would write a warning. */
const useNativeDriver = Platform.OS !== 'web';

/** Converts a number of turns into a page. After the last page the first one follows. */
const toPage = (turns: number) => ((turns % PAGES.length) + PAGES.length) % PAGES.length;

function useOnboarding() {
  const [screen, setScreen] = useState(0);
  return { onboarding: PAGES, screen, handleSnapToNextScreen: setScreen };
}

/** Counts turns instead of pages, so that swiping on from the last page continues in the same direction. */
function usePager(width: number, onRest: (page: number) => void) {
  const [position] = useState(() => new Animated.Value(0));
  const [turns, setTurns] = useState(0);
  const [isHeld, setIsHeld] = useState(false);

  useEffect(() => {
    if (isHeld) return;
    Animated.timing(position, { toValue: turns, duration: TURN_DURATION, useNativeDriver }).start();
    const rest = setTimeout(() => onRest(toPage(turns)), TURN_DURATION);
    const next = setTimeout(() => setTurns(turns + 1), AUTO_PLAY_DURATION);
    return () => {
      clearTimeout(rest);
      clearTimeout(next);
    };
  }, [turns, isHeld, position, onRest]);

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 6 && Math.abs(dx) > Math.abs(dy),
    onPanResponderGrant: () => setIsHeld(true),
    onPanResponderMove: (_, { dx }) => position.setValue(turns - dx / width),
    onPanResponderRelease: (_, { dx, vx }) => {
      // A swipe that is thrown back to where it began turns nothing.
      const isThrown = Math.abs(vx) > 0.3 && Math.sign(vx) === Math.sign(dx);
      const isTurned = Math.abs(dx) > width / 4 || isThrown;
      setTurns(isTurned ? turns - Math.sign(dx) : turns);
      setIsHeld(false);
    },
    onPanResponderTerminate: () => setIsHeld(false),
  });
  return { position, panHandlers };
}

/** Changes its pages automatically and when it is swiped. */
export function Carousel() {
  const { width } = useWindowDimensions();
  const { onboarding, screen, handleSnapToNextScreen } = useOnboarding();
  const { position, panHandlers } = usePager(width, handleSnapToNextScreen);
  return (
    <View style={$carousel} testID="ONBOARDING_CAROUSEL" {...panHandlers}>
      <View style={$pages}>
        {onboarding.map((page) => (
          <Page key={page} page={page} width={width} position={position} isShown={page === screen} />
        ))}
      </View>
      <View style={$dots}>
        {onboarding.map((page) => (
          <View
            key={page}
            style={[$dot, { backgroundColor: page === screen ? colors.greyscale.grey490 : colors.greyscale.grey870 }]}
          />
        ))}
      </View>
    </View>
  );
}

type PageProps = { page: number; width: number; position: Animated.Value; isShown: boolean };

function Page({ page, width, position, isShown }: PageProps) {
  const { t } = useLocalization();
  const half = PAGES.length / 2;
  // A page moves the shorter way round: less than half a round ahead it stands on the right, otherwise on the left.
  const translateX = Animated.modulo(Animated.subtract(page, position), PAGES.length).interpolate({
    inputRange: [0, half, half + 0.001, PAGES.length],
    outputRange: [0, half * width, -half * width, 0],
  });
  return (
    <Animated.View style={[$page, { width, transform: [{ translateX }] }]} aria-hidden={!isShown}>
      <Onboarding variant={page + 1} />
      <Text
        role="heading"
        align="center"
        text={t.onboarding.carousel.title(page)}
        numberOfLines={2}
        adjustsFontSizeToFit
        color={colors.lunar.dark60}
        style={$title}
      />
      <Text
        align="center"
        text={t.onboarding.carousel.description(page)}
        numberOfLines={2}
        adjustsFontSizeToFit
        color={colors.greyscale.grey490}
        style={$description}
      />
    </Animated.View>
  );
}

const $carousel: ViewStyle = { flex: 1, overflow: 'hidden' };
const $pages: ViewStyle = { flex: 1 };
const $page: ViewStyle = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: 24,
};
/** As soon as a browser begins to select a text, the swipe that began on it ends. */
const $text: TextStyle = { userSelect: 'none' };
const $title: TextStyle = { ...text.overviewTitle, ...$text, marginTop: 50 };
const $description: TextStyle = { ...text.chevronTitle, ...$text, marginTop: 16 };
const $dots: ViewStyle = {
  flexDirection: 'row',
  justifyContent: 'center',
  gap: 8,
  paddingVertical: 24,
  pointerEvents: 'none',
};
const $dot: ViewStyle = { width: 6, height: 6, borderRadius: 3 };
