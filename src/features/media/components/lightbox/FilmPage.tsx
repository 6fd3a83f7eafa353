import { useVideoPlayer, type VideoPlayer, type VideoPlayerStatus, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppState } from '@/core/helpers/useAppState';
import { Blurred } from './Blurred';
import type { PageProps } from './types';
import { Zoomable, type ZoomableProps } from './Zoomable';

type Props = PageProps &
  ZoomableProps & {
    /** Only the visible page plays. */
    isPlaying: boolean;
    /** Passes the player to the player bar. Set only for the visible page. */
    onPlayer?: (player?: VideoPlayer) => void;
    onError: () => void;
  };

function prepare(player: VideoPlayer) {
  player.loop = true;
  player.audioMixingMode = 'mixWithOthers';
  player.staysActiveInBackground = false;
  player.timeUpdateEventInterval = 0.1;
  player.seekTolerance = { toleranceBefore: 0.02, toleranceAfter: 0.02 };
}

export function FilmPage(props: Props) {
  const { attachment, onPress, onZoomChange, isPlaying, onPlayer, onError, ...frame } = props;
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
  useAppState({ onApplicationWillEnterForeground: () => isPlaying && player.play() });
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
