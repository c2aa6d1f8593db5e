/*
 * Shows one video scene as a sequence of beats, with a player for the current beat, a bar for
 * costs and actions, and buttons to step between beats. The position in that sequence is the
 * central state: new clips, the end of playback and the buttons move it, and the current beat, its
 * clip and the permitted actions are derived from it at each render. While the scene renders, an
 * effect polls it. The menu and the player open a prompt sheet, whose submitted request goes to
 * the edit or the regenerate service.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { PressableElement } from '@/components/kit/PressableElement';
import { AiContentReportModal } from '@/components/message/AiContentReportModal';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { openModal } from '@/services/dialogs';
import {
  createInitialBeatPosition,
  moveToBeat,
  moveToNewestClip,
  moveToNextBeat,
} from '@/services/message/media/beatSequence';
import { listReferencesForRegeneration, listReferencesForVideoEdit } from '@/services/message/media/mediaReferences';
import type { ReplyLocation } from '@/services/message/media/replyPictureActions';
import {
  type BeatVideoRequest,
  editBeat,
  getVideoOfBeat,
  isVideoPlaceholder,
  isVideoSceneRendering,
  listVideoSceneUsageRecords,
  pollVideoScene,
  regenerateBeat,
} from '@/services/message/media/videoScenes';
import { sumUsageCosts } from '@/services/message/messageCosts';
import type { VideoScene, VideoSceneBeat } from '@/types/message';
import { BeatPlayer } from './BeatPlayer';
import { BeatPromptSheet } from './BeatPromptSheet';
import { confirmRegenerate, openBeatMenu } from './beatMenu';
import { PreviousNextMediaButtons } from './PreviousNextMediaButtons';

interface Props {
  /**
   * Rendered beat by beat; a scene without beats is still shown, through a placeholder beat.
   */
  scene: VideoScene;
  /** All videos of the reply; their scenes and characters can be used as references. */
  siblings: readonly VideoScene[];
  /**
   * Chat, message and choice that hold the scene; passed on to polling, the menu and the
   * generation calls.
   */
  place: ReplyLocation;
  /**
   * Cost of the reply's scenes together. When it is given, the bar shows it first and this scene's
   * own cost in brackets.
   */
  total?: { credits: number; isGrowing: boolean };
  /**
   * Fills the parent and floats the bar and the beat buttons over the video, instead of placing
   * the bar above it.
   */
  fillContainer?: boolean;
  /** Shown until the video starts. */
  still?: ReactNode;
}

/**
 * Coin kind for the cost display when the usage records yield no coins, so that the icon is still
 * drawn.
 */
const FREE = ['free'] as const;
/**
 * Used when a scene has no beats or an empty list, so that there is at least one beat to index. It
 * has no genInput and the menu is withheld for it, so it can't be sent for generation.
 */
const UNPLANNED: VideoSceneBeat[] = [{ beatNumber: 1, status: 'queued', aspectRatio: '9:16' }];

export function VideoSceneViewer({ scene, siblings, place, total, fillContainer = false, still }: Props) {
  const { t } = useTranslation();
  const [isReporting, setReporting] = useState(false);
  // Keeps the beat for which the sheet was opened. If the position moves on while the sheet is
  // open, the request still goes to that beat.
  const [sheet, setSheet] = useState<{ mode: 'edit-regen' | 'edit'; beat: VideoSceneBeat } | null>(null);
  const isOnItsWay = isVideoSceneRendering(scene);
  const { chat, messageId, choiceId } = place;
  // The value returned by pollVideoScene becomes the effect's cleanup, which React runs on
  // unmount, when rendering ends or when an id changes. The location is rebuilt from its fields
  // because the pager creates a new place object at each render; as a dependency, that object
  // would restart polling every time.
  useEffect(() => {
    if (isOnItsWay) return pollVideoScene({ chat, messageId, choiceId }, scene._id);
  }, [chat, messageId, choiceId, scene._id, isOnItsWay]);

  const beats = scene.beats?.length ? scene.beats : UNPLANNED;
  const [held, setHeld] = useState(() => createInitialBeatPosition(beats));
  // The position is adjusted during render, so the new clip's beat is used at once without first
  // painting the old one. This needs moveToNewestClip to return the held object itself when
  // nothing changes; a fresh object each time would set state at every render and never settle.
  const at = moveToNewestClip(held, beats);
  if (at !== held) setHeld(at);
  const beat = beats[at.index]!;
  const clip = getVideoOfBeat(beat);
  // Requires real beats, which keeps the placeholder beat away from the menu and the top-up
  // action.
  const canAct = Boolean(scene.beats?.length) && !isVideoPlaceholder(scene);
  // Generation additionally needs the beat's stored input.
  const canMake = canAct && Boolean(beat.genInput);
  // The menu carries out regeneration and version changes itself and then returns null; only the
  // two editing modes come back here and open the sheet.
  const openMenu = async () => {
    const mode = await openBeatMenu(place, scene, beat);
    if (mode) setSheet({ mode, beat });
  };
  // The index counts from 0, so index 1 of 3 beats is shown as 2/3.
  const counted = `${t('videoGeneration.beat')} ${at.index + 1}/${beats.length}`;
  return (
    <View style={fillContainer && StyleSheet.absoluteFill}>
      {!fillContainer && (
        <VideoBar
          scene={scene}
          total={total}
          clip={clip}
          onReport={() => setReporting(true)}
          onMore={canAct ? openMenu : undefined}
        />
      )}
      <BeatPlayer
        key={beat._id ?? `beat-${at.index}`}
        beat={beat}
        fillContainer={fillContainer}
        still={at.index === 0 ? still : undefined}
        autoPlay={at.autoPlay}
        onPlaybackEnded={() => setHeld(now => moveToNextBeat(now, beats))}
        onTopUp={canAct ? () => topUp(chat.chatId) : undefined}
        onGenerate={canMake ? () => confirmRegenerate(place, scene, beat) : undefined}
        onEditAndGenerate={canMake ? () => setSheet({ mode: 'edit-regen', beat }) : undefined}
        place={beats.length > 1 ? counted : undefined}
      />
      {fillContainer && (
        <View style={styles.chip}>
          <VideoBar
            scene={scene}
            total={total}
            clip={clip}
            onReport={() => setReporting(true)}
            onMore={canAct ? openMenu : undefined}
          />
        </View>
      )}
      {beats.length > 1 && (
        <PreviousNextMediaButtons
          index={at.index}
          count={beats.length}
          previousLabel={t('chat.previousBeat')}
          nextLabel={t('chat.nextBeat')}
          onChange={to => setHeld(now => moveToBeat(now, to))}
          isFloating={fillContainer}
          style={styles.beats}
          text={counted}
        />
      )}
      {sheet && (
        <BeatPromptSheet
          mode={sheet.mode}
          place={`${scene._id}_${sheet.beat.beatNumber}`}
          beatNumber={sheet.beat.beatNumber}
          prompt={sheet.mode === 'edit' ? '' : (sheet.beat.genInput?.prompt ?? sheet.beat.prompt)}
          references={
            sheet.mode === 'edit'
              ? listReferencesForVideoEdit(siblings, sheet.beat)
              : listReferencesForRegeneration(scene, siblings, sheet.beat)
          }
          isPending={sheet.beat.status === 'pending'}
          onClose={() => setSheet(null)}
          onSubmit={(request: BeatVideoRequest) => {
            // Closes the sheet without waiting for the request. The next line can still read the
            // sheet, because this closure keeps the value of its own render.
            setSheet(null);
            // Both functions take the same arguments, so the mode only has to choose between them.
            void (sheet.mode === 'edit' ? editBeat : regenerateBeat)(place, scene, sheet.beat, request);
          }}
        />
      )}
      <AiContentReportModal
        visible={isReporting}
        mediaId={beat._mediaId ?? beat.mediaSnapshot?._id}
        chatId={chat.chatId}
        choiceId={choiceId}
        onClose={() => setReporting(false)}
      />
    </View>
  );
}

/**
 * Opens the balance dialog in its insufficient-balance form, for paid credits and this chat.
 */
const topUp = (chatId: string) =>
  openModal({ name: 'balance-info', data: { insufficientBalance: true, balanceType: 'paid' }, _chatId: chatId });

interface BarProps extends Pick<Props, 'scene' | 'total'> {
  /**
   * Only tested for being present; a clip makes the report button appear.
   */
  clip: unknown;
  onReport: () => void;
  /**
   * Left undefined when the scene allows no actions, which removes the menu button.
   */
  onMore?: () => void;
}

function VideoBar({ scene, total, clip, onReport, onMore }: BarProps) {
  const { t } = useTranslation();
  // Counts this scene's records only; the sum over several scenes arrives separately as the total.
  const { credits, coins } = sumUsageCosts(listVideoSceneUsageRecords(scene));
  const { llmUsages = [], videoGenUsages = [] } = scene;
  const isOnItsWay = isVideoSceneRendering(scene);
  // The tilde marks an amount that may still grow. With 12 own credits during rendering and a
  // growing total of 30, the bar reads ~30 (~12).
  const own = `${isOnItsWay ? '~' : ''}${credits}`;
  // Avoids an empty bar. A total is enough to keep it even at 0 credits; the cost is then left out
  // unless the scene is rendering, while the info button stays.
  if (!(credits > 0 || isOnItsWay || total || clip || onMore)) return null;
  return (
    <View style={styles.bar}>
      {(credits > 0 || isOnItsWay || Boolean(total?.credits)) && (
        <>
          <CreditCoins coins={coins.length ? coins : FREE} size={14} />
          <Text style={[styles.cost, isOnItsWay && styles.growing]}>
            {total ? `${total.isGrowing ? '~' : ''}${total.credits} (${own})` : own}
          </Text>
        </>
      )}
      <BarButton
        icon="information-circle-outline"
        label={t('chatPopover.tooltip.info')}
        onPress={() => openModal({ name: 'usage-info', data: { llmUsages, videoGenUsages } })}
      />
      {Boolean(clip) && <BarButton icon="flag-outline" label={t('dropdownMenu.report')} onPress={onReport} />}
      {onMore && <BarButton icon="ellipsis-horizontal" label={t('common.moreOptions')} onPress={onMore} />}
    </View>
  );
}

interface ButtonProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  label: string;
  onPress: () => unknown;
}

/**
 * The button measures 32 by 32, and hitSlop adds 6 on each side, which gives a touch area of 44 by
 * 44.
 */
const BarButton = ({ icon, label, onPress }: ButtonProps) => (
  <PressableElement label={label} hitSlop={6} onPress={onPress} style={styles.button}>
    <Ionicons name={icon} size={18} color={palette.whiteAlpha[80]} />
  </PressableElement>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6, minHeight: 36 },
  chip: {
    position: 'absolute',
    top: 12,
    right: 12,
    paddingLeft: 12,
    paddingRight: 6,
    borderRadius: 16,
    backgroundColor: palette.blackAlpha[55],
  },
  cost: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80], fontVariant: ['tabular-nums'] },
  growing: { color: palette.orange[300] },
  button: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  beats: { right: 12, bottom: 80 },
});
