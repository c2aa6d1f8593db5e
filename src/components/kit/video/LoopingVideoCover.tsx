import { Component, memo, type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { useAppActive } from '@/components/kit/useAppActive';
import { useSavesData } from '@/components/kit/video/useSavesData';
import { IS_WEB } from '@/constants/platform';
import { whenLineIsFree } from '@/helpers/device/window/slowNetwork';
import { watchMostlyInView } from '@/helpers/look/inView';
import { useReducedMotion } from '../motion/useReducedMotion';
import { LoopingVideo } from './LoopingVideo';
import { requestPlayer } from './playerGrants';

interface Props {
  videoUrl: string;
  /** Stands in until the video shows, and wherever it may not play. */
  coverImage?: string | null;
  /** What is to be seen of a cover that is too high, in percent from its upper edge. */
  point?: number;
  style?: StyleProp<ViewStyle>;
  /** What the list around it knows; a browser also looks by itself. */
  isVisible?: boolean;
  /** Plays even where data is saved or nothing is to move by itself: the video was asked for. */
  ignoreLowData?: boolean;
  /** What its page is opened for: the still doesn't wait for a look at what is in sight. */
  isFirst?: boolean;
}

/** A cover that moves: it fills its parent, without sound or end, and lets every touch through. */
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
  const isStill = [useSavesData(), useReducedMotion()].includes(true) && !ignoreLowData;
  const isInView = useMostlyInView(place);
  const isActive = useGrant(isVisible && isInView && !isStill);
  const isAppActive = useAppActive();
  // By address: a list hands the same cover from one item to the next, which must not inherit anything.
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
          // A phone's player keeps to the middle, and nothing may jump when it begins.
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

/** Whether this cover may have a player: its turn comes after the pictures in sight. */
function useGrant(isWanted: boolean) {
  const [isGranted, setIsGranted] = useState(false);
  useEffect(() => {
    if (!isWanted) return;
    let withdraw = () => {};
    const stopWaiting = whenLineIsFree(() => {
      withdraw = requestPlayer(() => setIsGranted(true));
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
