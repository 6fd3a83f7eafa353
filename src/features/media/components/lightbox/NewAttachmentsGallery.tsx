import { useNavigation } from '@react-navigation/native';
import type { VideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions, View, type ViewStyle } from 'react-native';
import { goBack } from '@/core/navigation/navigationService';
import { LightboxHeader } from '@/design/headers/LightboxHeader';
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

type Props = {
  attachments?: MessageAttachment[];
  attachmentIndex?: number;
  conversationId?: string;
  variant?: LightboxVariant;
};

const NONE: MessageAttachment[] = [];

/** Shows files in full screen, with a swipe or the arrows to go to the next one. */
export const NewAttachmentsGallery = deepMemo(function NewAttachmentsGallery({
  attachments = NONE,
  attachmentIndex = 0,
  conversationId,
  variant,
}: Props) {
  const { ground: backgroundColor } = useColours();
  const window = useWindowDimensions();
  const [index, setIndex] = useState(attachmentIndex);
  const [isZoomed, setIsZoomed] = useState(false);
  const [player, setPlayer] = useState<VideoPlayer>();
  const [paused, setPaused] = useState(true);
  const { isVisibleFooter, arm, disarm, toggle } = useControls();
  const current = attachments[index];
  const kind = getPageKind(current?.contentType);
  const isFilm = kind === 'video';

  // iOS closes the screen by a pull down. Off while zoomed in, where that gesture moves the picture.
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ gestureEnabled: !isZoomed }), [navigation, isZoomed]);
  const isArrived = useIsArrived(() => setPaused(!isFilm));

  const moveTo = (next: number) => {
    const target = clamp(next, 0, attachments.length - 1);
    if (target !== index) setIsZoomed(false);
    setIndex(target);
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
    const next = direction === 'left' ? index + 1 : index - 1;
    // Do nothing at the last file: `moveTo` would pause its video.
    if (attachments[next]) moveTo(next);
  });
  useEffect(() => addArrowKeyListener((direction) => onArrowKey(direction)), []);

  const width = window.width;
  const height = window.height * 0.76;
  return (
    <View style={[$screen, { backgroundColor }]}>
      <LightboxHeader filename={current?.fileName} timestamp={current?.createdAt} />
      <View style={$rest}>
        {/* Other files wait for the end of the opening animation. A picture is usually in memory already. */}
        {isArrived || kind === 'image' ? (
          <LightboxPages
            count={attachments.length}
            index={index}
            width={width}
            height={height}
            canSwipe={!isZoomed && (platformName !== 'android' || isVisibleFooter)}
            canPull={!isZoomed && kind !== 'pdf' && platformName !== 'ios'}
            onMoveStart={startMove}
            onMoveEnd={moveTo}
            onClose={goBack}
            renderPage={(page) => (
              <Page
                attachment={attachments[page]}
                width={width}
                height={height}
                isZoomed={isZoomed && page === index}
                isPlaying={!paused && page === index}
                onPlayer={page === index ? setPlayer : undefined}
                onPress={toggle}
                onZoomChange={setIsZoomed}
              />
            )}
          />
        ) : (
          <Loading color={backgroundColor} />
        )}
        <ArrowButton
          type="PREVIOUS"
          isShown={isVisibleFooter && index < attachments.length - 1}
          onPress={() => moveTo(index + 1)}
        />
        <ArrowButton type="NEXT" isShown={isVisibleFooter && index > 0} onPress={() => moveTo(index - 1)} />
        <BottomBlock
          isShown={isVisibleFooter}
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

const $screen: ViewStyle = { flex: 1 };
const $rest: ViewStyle = { flex: 1, overflow: 'hidden' };
