import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Logger } from '@/core/helpers/Logger';

/** How often a video that could not be loaded is loaded again. */
const RETRIES = 5;
/** In ms, before the first retry. Each later one waits that much longer. */
const PAUSE = 1000;

function mute(player: VideoPlayer) {
  player.muted = true;
}

/** Shows the first frame of a video, and never plays it. */
export function VideoFrame({ url }: { url: string }) {
  const player = useVideoPlayer(url, mute);

  useEffect(() => {
    let failures = 0;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const listener = player.addListener('statusChange', ({ status }) => {
      if (status !== 'error' || ++failures > RETRIES) return;
      timer = setTimeout(() => {
        player.replaceAsync(url).catch((error) => Logger.warn('VideoFrame', 'The video could not be loaded', error));
      }, PAUSE * failures);
    });
    return () => {
      clearTimeout(timer);
      listener.remove();
    };
  }, [player, url]);

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="cover"
      allowsPictureInPicture={false}
      playsInline
      pointerEvents="none"
      aria-hidden
      style={$fill}
    />
  );
}

const $fill = { ...StyleSheet.absoluteFill, width: '100%', height: '100%' } as const;
