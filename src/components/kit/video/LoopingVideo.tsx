import { useFocusEffect } from 'expo-router';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { applyVideoBufferCaps } from '@/components/kit/video/bufferCaps';

export interface LoopingVideoProps {
  url: string;
  isPlaying: boolean;
  /** Vertical position of the important part, in percent from the top. Only browsers crop around it. */
  point?: number;
  onFirstFrame: () => void;
  onError: () => void;
}

export function LoopingVideo({ url, isPlaying, onFirstFrame, onError }: LoopingVideoProps) {
  const player = useVideoPlayer(url, created => {
    applyVideoBufferCaps(created);
    created.loop = true;
    created.muted = true;
    created.audioMixingMode = 'mixWithOthers';
    created.play();
  });

  const follow = useCallback(() => {
    try {
      if (isPlaying) player.play();
      else player.pause();
    } catch {
      // An error here means that the player has already been released.
    }
  }, [player, isPlaying]);
  useEffect(follow, [follow]);
  useFocusEffect(follow);

  const failed = useEffectEvent(onError);
  useEffect(() => {
    const watch = player.addListener('statusChange', ({ status }) => {
      if (status === 'error') failed();
    });
    return () => watch.remove();
  }, [player]);

  return (
    <VideoView
      player={player}
      style={StyleSheet.absoluteFill}
      contentFit="cover"
      nativeControls={false}
      fullscreenOptions={{ enable: false }}
      allowsPictureInPicture={false}
      // Android's default surface for videos can't be cropped to rounded corners.
      surfaceType="textureView"
      onFirstFrameRender={onFirstFrame}
    />
  );
}
