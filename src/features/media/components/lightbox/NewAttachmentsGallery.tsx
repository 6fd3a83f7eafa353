import { useNavigation } from '@react-navigation/native';
import type { VideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions, View, type ViewStyle } from 'react-native';
import { LightboxHeader } from '@/design/headers/LightboxHeader';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { Loading } from '@/design/sheet/Loading';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { clamp } from '@/model/clamp';
import type { MessageAttachment } from '@/model/timeline';
import { addArrowKeyListener } from '@/platform/arrowKeys';
import { platformName } from '@/platform/deviceInfo';
import type { LightboxVariant } from '../../actions/getVerticalQuickActionsForLightbox';
import { getPageKind } from '../../logic/getPageKind';
import { ArrowButton } from './ArrowButton';
import { BottomBlock } from './BottomBlock';
import { LightboxPages } from './LightboxPages';
import { Page } from './Page';
import { useControls } from './useControls';
import { useIsArrived } from './useIsArrived';
import { useViewedFiles } from './useViewedFiles';

type Props = {
  attachments?: MessageAttachment[];
  attachmentIndex: number;
  /** See `useViewedFiles`. */
  listed: MessageAttachment[];
  conversationId?: string;
  variant?: LightboxVariant;
};

const NONE: MessageAttachment[] = [];

/** The part of the window's height that a file can fill. The header and the footer need the rest. */
const FILE_HEIGHT = 0.76;

/** Shows files in full screen, with a swipe or the arrows to go to the next one. */
export const NewAttachmentsGallery = deepMemo(function NewAttachmentsGallery({
  attachments = NONE,
  attachmentIndex,
  listed,
  conversationId,
  variant,
}: Props) {
  const { ground: backgroundColor } = useColours();
  const window = useWindowDimensions();
  const { place, first, last, getFile, setPlace } = useViewedFiles(attachments, attachmentIndex, listed);
  const [isZoomed, setIsZoomed] = useState(false);
  const [player, setPlayer] = useState<VideoPlayer>();
  const [paused, setPaused] = useState(true);
  const { isVisibleFooter, arm, disarm, show: showControls, toggle } = useControls();
  const current = getFile(place);
  const kind = getPageKind(current?.contentType);
  const isFilm = kind === 'video';
  // A picture is usually in memory already, so show it during the opening animation. Other files wait for its end.
  const [isEarly] = useState(kind === 'image');
  const leave = useLeaveRoute();

  // iOS closes the screen by a pull down. Off while zoomed in, where that gesture moves the picture.
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ gestureEnabled: !isZoomed }), [navigation, isZoomed]);
  const isArrived = useIsArrived(() => {
    // Place 0 has the file that was opened. The user may have gone to another one since, which must not start by itself.
    if (isFilm && place === 0) setPaused(false);
  });

  const moveTo = (next: number) => {
    const target = clamp(next, first, last);
    if (target !== place) setIsZoomed(false);
    setPlace(target);
    setPaused(true);
    arm();
  };
  const startMove = () => {
    setPaused(true);
    disarm();
  };
  const changePaused = (next: boolean) => {
    setPaused(next);
    arm();
  };
  const onArrowKey = useEffectEvent((direction: 'left' | 'right') => {
    // Another screen covers this one, for example the menu.
    if (!navigation.isFocused()) return;
    const next = direction === 'left' ? place + 1 : place - 1;
    // Do nothing at either end: `moveTo` would stay at the file, but pause its video.
    if (getFile(next)) moveTo(next);
  });
  useEffect(() => addArrowKeyListener((direction) => onArrowKey(direction)), []);

  const width = window.width;
  const height = window.height * FILE_HEIGHT;
  return (
    <View {...clipsChildren} style={[$screen, { backgroundColor }]}>
      <LightboxHeader filename={current?.fileName} timestamp={current?.createdAt} />
      <View style={$rest}>
        {isArrived || isEarly ? (
          <LightboxPages
            place={place}
            first={first}
            last={last}
            width={width}
            height={height}
            // On Android, hidden controls also lock the page: a tap shows them before a swipe can leave the file.
            canSwipe={!isZoomed && (platformName !== 'android' || isVisibleFooter)}
            // A PDF scrolls with this gesture, and iOS itself closes the screen by it.
            canPull={!isZoomed && kind !== 'pdf' && platformName !== 'ios'}
            onMoveStart={startMove}
            onMoveEnd={moveTo}
            onClose={leave}
            renderPage={(page) => (
              <Page
                key={getFile(page)?.id}
                attachment={getFile(page)}
                width={width}
                height={height}
                isShown={page === place}
                isZoomed={isZoomed && page === place}
                isPlaying={!paused && page === place}
                onPlayer={page === place ? setPlayer : undefined}
                onPause={() => setPaused(true)}
                onPress={toggle}
                onZoomChange={setIsZoomed}
              />
            )}
          />
        ) : (
          <Loading color={backgroundColor} />
        )}
        <ArrowButton type="PREVIOUS" isShown={isVisibleFooter && place < last} onPress={() => moveTo(place + 1)} />
        <ArrowButton type="NEXT" isShown={isVisibleFooter && place > first} onPress={() => moveTo(place - 1)} />
        <BottomBlock
          isShown={isVisibleFooter}
          onFocus={showControls}
          isFilm={isFilm}
          player={isFilm ? player : undefined}
          paused={paused}
          onPausedChange={changePaused}
          onScrubStart={disarm}
          onScrubEnd={arm}
          attachment={current}
          conversationId={conversationId}
          variant={variant}
        />
      </View>
    </View>
  );
});

/** Otherwise the browser would scroll the file away when the keyboard reaches hidden controls. See `browserStyles.web.ts`. */
const clipsChildren = { dataSet: { clip: 'child' } };

const $screen: ViewStyle = { flex: 1 };
const $rest: ViewStyle = { flex: 1, overflow: 'hidden' };
