import { useVideoPlayer, type VideoPlayer, type VideoPlayerStatus, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppStateTypes, useAppState } from '@/core/helpers/useAppState';
import { Blurred } from './Blurred';
import type { PageProps } from './types';
import { Zoomable, type ZoomableProps } from './Zoomable';

type Props = PageProps &
  ZoomableProps & {
    /** Only the visible page plays. */
    isPlaying: boolean;
    /** Passes the player to the player bar. Set only for the visible page. */
    onPlayer?: (player?: VideoPlayer) => void;
    /** Called when something other than the player bar pauses the video: the keyboard, a headset or the system. */
    onPause: () => void;
    onError: () => void;
  };

/** In ms. Phones also report a stop when the video starts over at its end, and when they pause it in the background. */
const LONGEST_STOP = 300;

function prepare(player: VideoPlayer) {
  player.loop = true;
  player.audioMixingMode = 'mixWithOthers';
  player.staysActiveInBackground = false;
  player.timeUpdateEventInterval = 0.1;
  player.seekTolerance = { toleranceBefore: 0.02, toleranceAfter: 0.02 };
}

export function FilmPage(props: Props) {
  const { attachment, onPress, onZoomChange, isPlaying, onPlayer, onPause, onError, ...frame } = props;
  const [isWaiting, setIsWaiting] = useState(true);
  const player = useVideoPlayer(attachment.absoluteFileUrl, prepare);

  useEffect(() => {
    onPlayer?.(player);
    // The player ends with this page, and must not be used after that.
    return () => onPlayer?.(undefined);
  }, [onPlayer, player]);
  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [isPlaying, player]);
  // Phones pause the video while the app is in the background, and do not continue it by themselves.
  const appState = useAppState({ onApplicationWillEnterForeground: () => isPlaying && player.play() });
  const isFollowed = isPlaying && appState === AppStateTypes.ACTIVE;
  const tellPause = useEffectEvent(onPause);
  useEffect(() => {
    if (!isFollowed) return;
    let timer: ReturnType<typeof setTimeout>;
    const listener = player.addListener('playingChange', (now) => {
      clearTimeout(timer);
      // With any other status it waits for data, and goes on by itself.
      if (!now.isPlaying) timer = setTimeout(() => player.status === 'readyToPlay' && tellPause(), LONGEST_STOP);
    });
    return () => {
      clearTimeout(timer);
      listener.remove();
    };
  }, [isFollowed, player]);
  const follow = useEffectEvent((status: VideoPlayerStatus) => {
    if (status === 'error') onError();
    // In the browser `onFirstFrameRender` can fail to come.
    if (status === 'readyToPlay') setIsWaiting(false);
  });
  useEffect(() => {
    const listener = player.addListener('statusChange', ({ status }) => follow(status));
    return () => listener.remove();
  }, [player]);

  return (
    <Zoomable {...frame} onPress={onPress} onZoomChange={onZoomChange}>
      <VideoView
        player={player}
        nativeControls={false}
        contentFit="contain"
        allowsPictureInPicture={false}
        playsInline
        onFirstFrameRender={() => setIsWaiting(false)}
        style={$film}
      />
      {isWaiting && (
        <View style={$waiting}>
          <Blurred blurhash={attachment.blurhash} />
          <ActivityIndicator size="small" />
        </View>
      )}
    </Zoomable>
  );
}

const $film = { ...StyleSheet.absoluteFill, width: '100%', height: '100%' } as const;
const $waiting: ViewStyle = { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' };
