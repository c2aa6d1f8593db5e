import { Component, memo, type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { useIsAppActive } from '@/components/kit/useIsAppActive';
import { useIsVideoAutoplayDisabled } from '@/components/kit/video/useIsVideoAutoplayDisabled';
import { IS_WEB } from '@/constants/platform';
import { runWhenNetworkIsIdle } from '@/helpers/device/window/slowNetwork';
import { watchMostlyInView } from '@/helpers/look/inView';
import { useReducedMotion } from '../motion/useReducedMotion';
import { LoopingVideo } from './LoopingVideo';
import { enqueueVideoPlayerCreation } from './videoPlayerQueue';

interface Props {
  videoUrl: string;
  coverImage?: string | null;
  /** Vertical position of the important part of a tall cover, in percent from the top. */
  point?: number;
  style?: StyleProp<ViewStyle>;
  /** Visibility reported by the surrounding list; browsers also check it themselves. */
  isVisible?: boolean;
  /** Plays the video even in data-saving or reduced-motion mode, because the user has requested it. */
  ignoreLowData?: boolean;
  /** The page's main picture: it loads at once, without checking whether it is visible. */
  isFirst?: boolean;
}

export const LoopingVideoCover = memo(function LoopingVideoCover({
  videoUrl,
  coverImage,
  point = 50,
  style,
  isVisible = true,
  ignoreLowData = false,
  isFirst = false,
}: Props) {
  const place = useRef<View>(null);
  const isStill = [useIsVideoAutoplayDisabled(), useReducedMotion()].includes(true) && !ignoreLowData;
  const isInView = useMostlyInView(place);
  const isActive = useCanCreatePlayer(isVisible && isInView && !isStill);
  const isAppActive = useIsAppActive();
  // Stored by URL, because lists reuse this component for other covers.
  const [shown, setShown] = useState<string>();
  const [failed, setFailed] = useState<string>();

  const isPlayable = isActive && failed !== videoUrl;
  if (!isActive && shown !== undefined) setShown(undefined);
  return (
    <View ref={place} pointerEvents="none" style={[styles.place, style]}>
      {isPlayable && (
        <VideoErrorBoundary key={videoUrl} onError={() => setFailed(videoUrl)}>
          <LoopingVideo
            url={videoUrl}
            isPlaying={isAppActive}
            point={point}
            onFirstFrame={() => setShown(videoUrl)}
            onError={() => setFailed(videoUrl)}
          />
        </VideoErrorBoundary>
      )}
      {coverImage && !(isPlayable && shown === videoUrl) && (
        <Picture
          source={coverImage}
          contentFit="cover"
          // Phones crop videos around their centre, and the picture must match, so that it doesn't jump when the video
          // starts.
          contentPosition={{ top: `${IS_WEB ? point : 50}%` }}
          loading={isFirst ? 'eager' : 'lazy'}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
});

function useMostlyInView(place: React.RefObject<View | null>) {
  const [isInView, setIsInView] = useState(false);
  useEffect(() => watchMostlyInView(place.current, setIsInView), [place]);
  return isInView;
}

/** Covers wait until the visible pictures have loaded. */
function useCanCreatePlayer(isWanted: boolean) {
  const [isGranted, setIsGranted] = useState(false);
  useEffect(() => {
    if (!isWanted) return;
    let withdraw = () => {};
    const stopWaiting = runWhenNetworkIsIdle(() => {
      withdraw = enqueueVideoPlayerCreation(() => setIsGranted(true));
    });
    return () => {
      stopWaiting();
      withdraw();
      setIsGranted(false);
    };
  }, [isWanted]);
  return isWanted && isGranted;
}

class VideoErrorBoundary extends Component<{ onError: () => void; children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch() {
    this.props.onError();
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', overflow: 'hidden' },
});
