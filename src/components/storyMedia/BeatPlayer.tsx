/*
 * Shows one beat of a video scene: its video when there is one, otherwise a panel telling how far
 * its generation has come. BeatPlayer picks the case from the clip, the status and the pending
 * reason, in that order, and gives the panel its words and buttons. A button appears only if the
 * caller passed the handler for it. Clip and panel limit their height in the same way, by capping
 * the width with the window height and the aspect ratio, unless they fill their container.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { Spinner } from '@/components/kit/Spinner';
import { InlineVideo } from '@/components/kit/video/InlineVideo';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { videoPosterUrl } from '@/helpers/media/mediaUrls';
import { getAspectRatioOfPicture } from '@/services/message/media/replyMedia';
import { getVideoOfBeat } from '@/services/message/media/videoScenes';
import type { MediaRef } from '@/types/common';
import type { VideoSceneBeat } from '@/types/message';

interface Props {
  beat: VideoSceneBeat;
  /** Position of the beat (a short part of the scene), as text. */
  place?: string;
  /**
   * The panel then covers its parent absolutely, and the clip is returned without the frame that
   * measures it.
   */
  fillContainer?: boolean;
  /** Shown until the video starts, instead of its first frame. */
  still?: ReactNode;
  autoPlay?: boolean;
  onPlaybackEnded?: () => void;
  /**
   * Serves both as the retry after a failure and as the main button while the beat is pending.
   */
  onGenerate?: () => void;
  /**
   * Offered only while the beat is pending; the failure panel has just the retry.
   */
  onEditAndGenerate?: () => void;
  onTopUp?: () => void;
}

/**
 * Applied as a maximum width, because the frame takes its height from its width. With a window 800
 * high and a 9:16 beat the width stops at 800 * 0.6 * 0.5625 = 270, which makes the height 480.
 */
const MAX_WINDOW_HEIGHT_SHARE = 0.6;
const WIDE = 16 / 9;

export function BeatPlayer({ beat, place, onGenerate, onEditAndGenerate, onTopUp, ...playing }: Props) {
  const { t } = useTranslation();
  const { status, error, pendingReason, aspectRatio = '9:16' } = beat;
  const clip = getVideoOfBeat(beat);
  // A clip wins over the status, so a beat that has a video plays it even when marked failed or
  // pending. The key remounts Clip when the URL changes; otherwise its ratio state would still
  // hold the shape of the previous video.
  if (clip) return <Clip key={clip.url} clip={clip} {...playing} />;

  const panel = {
    ratio: getAspectRatioOfPicture({ _id: '', aspectRatio }),
    place,
    fillContainer: playing.fillContainer,
  };
  const edit = onEditAndGenerate && { label: t('videoGeneration.action.editAndGenerate'), onPress: onEditAndGenerate };
  // The beat's own error text replaces the general title when it has one.
  if (status === 'failed') {
    return (
      <VideoPlaceholder
        {...panel}
        icon={<Sign name="alert-circle-outline" />}
        title={error || t('videoGeneration.error.generation')}
        action={onGenerate && { label: t('common.retry'), onPress: onGenerate }}
      />
    );
  }
  // Without a clip, each status other than failed and pending counts as being generated: a spinner
  // and no buttons.
  if (status !== 'pending') {
    return <VideoPlaceholder {...panel} icon={<Spinner size="large" />} title={t('videoGeneration.info.streaming')} />;
  }
  const action = onGenerate && { label: t('videoGeneration.action.generate'), onPress: onGenerate };
  // Generating stays possible here, but the top-up button takes the emphasis when its handler is
  // given.
  if (pendingReason === 'insufficient-balance') {
    return (
      <VideoPlaceholder
        {...panel}
        icon={<Sign name="wallet-outline" />}
        title={t('videoGeneration.info.beatNeedsArcane')}
        hint={error || t('videoGeneration.info.beatNeedsArcaneHint')}
        action={action}
        edit={edit}
        first={onTopUp && { label: `💰 ${t('videoGeneration.action.topUp')}`, onPress: onTopUp }}
      />
    );
  }
  return (
    <VideoPlaceholder
      {...panel}
      icon={<Sign name="film-outline" />}
      title={t('videoGeneration.info.beatReady')}
      hint={t('videoGeneration.info.beatReadyHint')}
      action={action}
      edit={edit}
    />
  );
}

interface ClipProps extends Pick<Props, 'fillContainer' | 'still' | 'autoPlay' | 'onPlaybackEnded'> {
  clip: MediaRef;
}

function Clip({ clip, fillContainer, still, autoPlay, onPlaybackEnded }: ClipProps) {
  const { windowHeight } = useLayoutContext();
  const { url = '', width, height } = clip;
  // Aspect ratio of the video. If the server doesn't know it, it is measured after the video has loaded.
  const [ratio, setRatio] = useState(width && height ? width / height : WIDE);
  // The frame sets no height, so its layout has the proportions of the video inside it. A new
  // ratio changes the maximum width, which causes another layout and another call; the 2%
  // tolerance ends that loop. Starting from 1.78, a portrait video measured at 0.5625 is taken
  // over, and the next layout gives nearly the same number and changes nothing.
  const follow = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const measured = layout.width / layout.height;
    if (Math.abs(measured / ratio - 1) > 0.02) setRatio(measured);
  };
  const video = (
    <InlineVideo
      src={url}
      poster={videoPosterUrl(clip) ?? undefined}
      width={width}
      height={height}
      autoPlay={autoPlay}
      onEnded={onPlaybackEnded}
      fillContainer={fillContainer}
      still={still}
      isAside={fillContainer}
      style={!fillContainer && styles.clip}
    />
  );
  // The parent decides the size here, so nothing is measured and the ratio goes unused.
  if (fillContainer) return video;
  return (
    <View onLayout={follow} style={[styles.frame, { maxWidth: windowHeight * MAX_WINDOW_HEIGHT_SHARE * ratio }]}>
      {video}
    </View>
  );
}

const Sign = ({ name }: { name: 'alert-circle-outline' | 'wallet-outline' | 'film-outline' }) => (
  <Ionicons name={name} size={32} color={palette.whiteAlpha[80]} />
);

interface PanelProps {
  /**
   * Width divided by height; ignored when the panel fills its container.
   */
  ratio: number;
  fillContainer?: boolean;
  icon: ReactNode;
  title: string;
  hint?: string;
  place?: string;
  action?: Action;
  edit?: Action;
  /** Action that must be done before the main one, such as buying credits. */
  first?: Action;
}

/**
 * Spread straight into PillButton, so the field names must match its props.
 */
interface Action {
  label: string;
  onPress: () => void;
}

/**
 * Buttons stand in the order in which they are to be used: first, action, edit. The main action
 * turns quiet as soon as there is a first one, so that only one button stands out.
 */
function VideoPlaceholder({ ratio, fillContainer, icon, title, hint, place, action, edit, first }: PanelProps) {
  const { windowHeight } = useLayoutContext();
  return (
    <LinearGradient
      colors={[palette.navy[650], '#07040D']}
      style={[
        styles.panel,
        fillContainer
          ? StyleSheet.absoluteFill
          : [styles.frame, { aspectRatio: ratio, maxWidth: windowHeight * MAX_WINDOW_HEIGHT_SHARE * ratio }],
      ]}
    >
      {icon}
      <Text accessibilityLiveRegion="polite" style={styles.title}>
        {title}
      </Text>
      {Boolean(hint) && <Text style={styles.hint}>{hint}</Text>}
      {Boolean(place) && <Text style={styles.hint}>{place}</Text>}
      {(action || edit || first) && (
        <View style={styles.actions}>
          {first && <PillButton {...first} height={40} />}
          {action && <PillButton {...action} quiet={Boolean(first)} height={40} />}
          {edit && <PillButton {...edit} quiet height={40} />}
        </View>
      )}
    </LinearGradient>
  );
}

/**
 * The clip's vertical margin is zero because a margin inside the frame would add to the measured
 * height and distort the ratio.
 */
const styles = StyleSheet.create({
  frame: { width: '100%', alignSelf: 'center', overflow: 'hidden', borderRadius: 16 },
  clip: { marginVertical: 0 },
  panel: { alignItems: 'center', justifyContent: 'center', gap: 10, padding: 16 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  title: { ...TEXT_SIZES[15], color: palette.white, fontWeight: '600', textAlign: 'center' },
  hint: { ...TEXT_STYLES.note, textAlign: 'center' },
});
