import Ionicons from '@expo/vector-icons/Ionicons';
import { type ComponentProps, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/CreditCoins';
import { Press } from '@/components/kit/Press';
import { AiContentReportModal } from '@/components/message/AiContentReportModal';
import { Stepper } from '@/components/message/Stepper';
import { palette } from '@/constants/palette';
import { openModal } from '@/services/ask';
import { costOf } from '@/services/message/costs';
import { clipOf, followScene, isBeingFilmed, isPlaceholder, isRendering, sceneUsages } from '@/services/message/films';
import type { Place } from '@/services/message/regenerate';
import type { VideoScene, VideoSceneBeat } from '@/types/message';
import { BeatPlayer } from './BeatPlayer';
import { confirmRegenerate, openBeatMenu } from './beatMenu';

interface Props {
  scene: VideoScene;
  place: Place;
  /** What all scenes of the reply cost, where there are several. */
  total?: { credits: number; isGrowing: boolean };
}

const UNPLANNED: VideoSceneBeat[] = [{ beatNumber: 1, status: 'queued', aspectRatio: '9:16' }];

/** One film of a reply: its beats, what they cost, and what can be done about them. */
export function VideoSceneViewer({ scene, place, total }: Props) {
  const { t } = useTranslation();
  const [isReporting, setReporting] = useState(false);
  const isOnItsWay = isRendering(scene);
  const { chat, messageId, choiceId } = place;
  useEffect(() => {
    if (isOnItsWay) return followScene({ chat, messageId, choiceId }, scene._id);
  }, [chat, messageId, choiceId, scene._id, isOnItsWay]);

  const beats = scene.beats?.length ? scene.beats : UNPLANNED;
  const [index, setIndex] = useBeatIndex(beats);
  const beat = beats[index]!;
  const clip = clipOf(beat);
  const canAct = Boolean(scene.beats?.length) && !isPlaceholder(scene) && !isBeingFilmed(beat);
  const { credits, coins } = costOf(sceneUsages(scene));
  const { llmUsages = [], videoGenUsages = [] } = scene;
  const own = `${isOnItsWay ? '~' : ''}${credits}`;
  return (
    <View>
      {(credits > 0 || isOnItsWay || total || clip || canAct) && (
        <View style={styles.bar}>
          <CreditCoins coins={coins} size={14} />
          <Text style={[styles.cost, isOnItsWay && styles.growing]}>
            {total ? `${total.isGrowing ? '~' : ''}${total.credits} (${own})` : own}
          </Text>
          <BarButton
            icon="information-circle-outline"
            label={t('chatPopover.tooltip.info')}
            onPress={() => openModal({ name: 'usage-info', data: { llmUsages, videoGenUsages } })}
          />
          {clip && (
            <BarButton icon="flag-outline" label={t('dropdownMenu.report')} onPress={() => setReporting(true)} />
          )}
          {canAct && (
            <BarButton
              icon="ellipsis-horizontal"
              label={t('common.moreOptions')}
              onPress={() => openBeatMenu(place, scene, beat)}
            />
          )}
        </View>
      )}
      <BeatPlayer
        key={beat._id ?? `beat-${index}`}
        beat={beat}
        onTopUp={canAct ? () => topUp(chat.chatId) : undefined}
        onGenerate={canAct && beat.genInput ? () => confirmRegenerate(place, scene, beat) : undefined}
        place={beats.length > 1 ? `${t('videoGeneration.beat')} ${index + 1}/${beats.length}` : undefined}
      />
      {beats.length > 1 && (
        <Stepper
          index={index}
          count={beats.length}
          previousLabel={t('chat.previousBeat')}
          nextLabel={t('chat.nextBeat')}
          onChange={setIndex}
        >
          <Text style={styles.counter}>
            {t('videoGeneration.beat')} {index + 1}/{beats.length}
          </Text>
        </Stepper>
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

const topUp = (chatId: string) =>
  openModal({ name: 'balance-info', data: { insufficientBalance: true, balanceType: 'paid' }, _chatId: chatId });

/** Follows the clips as they come: the newest is shown, wherever one was. */
function useBeatIndex(beats: readonly VideoSceneBeat[]) {
  const hasClip = ({ mediaSnapshot }: VideoSceneBeat) => Boolean(mediaSnapshot?.url);
  const clips = beats.filter(hasClip).length;
  const [at, setAt] = useState({ index: 0, clips });
  if (clips !== at.clips) setAt({ index: clips > at.clips ? beats.findLastIndex(hasClip) : at.index, clips });
  return [Math.min(at.index, beats.length - 1), (index: number) => setAt({ index, clips })] as const;
}

interface ButtonProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  label: string;
  onPress: () => unknown;
}

const BarButton = ({ icon, label, onPress }: ButtonProps) => (
  <Press label={label} hitSlop={6} onPress={onPress} style={styles.button}>
    <Ionicons name={icon} size={18} color={palette.whiteAlpha[70]} />
  </Press>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6, minHeight: 36 },
  cost: { color: palette.whiteAlpha[80], fontSize: 13, fontVariant: ['tabular-nums'] },
  growing: { color: palette.orange[300] },
  button: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  counter: { minWidth: 72, textAlign: 'center', color: palette.whiteAlpha[80], fontSize: 14 },
});
