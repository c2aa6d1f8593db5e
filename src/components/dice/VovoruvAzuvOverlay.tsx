/*
 * Draws the layer over the chat in which dice roll and their outcome appears. A controller created
 * on mount supplies the playback; the overlay subscribes to its `shown` snapshot and renders
 * nothing while that is empty. The die view passes its handle and its ready, landed and failed
 * events to the same playback, as do presses and closing, so the components here keep no roll
 * state of their own. Independently of this, a dice tool call in the streaming answer starts the
 * import of the 3D bundle early.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { ChatMediaFocusScope } from '@/components/kit/modal/ChatMediaFocusScope';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { createKeyframeAnimationStyle } from '@/components/kit/motion/motion';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { Picture } from '@/components/kit/Picture';
import { LAYER_Z_INDEXES } from '@/constants/layers';
import { palette } from '@/constants/palette';
import { gradientStyle, radialGradientStyle } from '@/helpers/look/gradientStyle';
import { DICE_TOOL_NAMES } from '@/helpers/story/rolls';
import { useAppSelector } from '@/redux/store';
import { createChatDiceController } from '@/services/dice/chatDice';
import type { DicePlayback, ShownDiceOverlayEvent } from '@/services/dice/dicePlayback';
import { findCharacterPortrait } from '@/services/message/results/portraits';
import { DiceRollOutcomeCard, ScreenReaderRollOutcome } from './DiceRollOutcomeCard';
import { LazyDice3DView, LazyPresetDice3DView, loadDice } from './LazyDice';

/**
 * Shows the chat's dice rolls and their results over the story, one after another. The messages hide a result until its
 * dice have landed.
 */
export function VovoruvAzuvOverlay() {
  // The lazy initializer keeps one controller while the overlay is mounted. A new one for each
  // render would restart `follow` and lose the running playback.
  const [{ playback, follow }] = useState(createChatDiceController);
  useEffect(follow, [follow]);
  const shown = useSyncExternalStore(playback.shown.subscribe, playback.shown.get);
  usePreloadDiceOnToolCall();
  return shown && <Layer shown={shown} playback={playback} />;
}

function usePreloadDiceOnToolCall() {
  // Returns a boolean, so the frequent updates of a streaming message cause a re-render here only
  // when the answer flips.
  const isComing = useAppSelector(({ chat }) =>
    Boolean(chat.streamingChoice?.toolCalls?.some(({ name }) => DICE_TOOL_NAMES.includes(name))),
  );
  useEffect(() => {
    // A failed preload can be ignored: `loadDice` has cleared its promise by then, so the die view
    // imports again and reports its own failure.
    if (isComing) loadDice().catch(() => {});
  }, [isComing]);
}

function Layer({ shown, playback }: { shown: ShownDiceOverlayEvent; playback: DicePlayback }) {
  const { t } = useTranslation();
  const { event, phase, result, die, critical, isClosing } = shown;
  // The portrait of the event wins. Because of `||`, an empty string also falls back to the lookup
  // by character.
  const portrait = useAppSelector(
    ({ chat }) => event.portrait || findCharacterPortrait(chat.chatInfo, event.character),
  );
  useAndroidHardwareBack(!isClosing, playback.close);
  return (
    <TransitionView style={[StyleSheet.absoluteFill, styles.layer, fadeIn, isClosing && styles.closing]}>
      <ChatMediaFocusScope label={t('chat.diceTable')} style={StyleSheet.absoluteFill}>
        {phase === 'result' && result === null && portrait && (
          <Picture
            source={{ uri: portrait }}
            contentFit="cover"
            contentPosition="top"
            style={StyleSheet.absoluteFill}
          />
        )}
        {critical && <TransitionView style={[StyleSheet.absoluteFill, GLOWS[critical], pulse]} />}
        {die && <DieOnTable key={die.view} name={die.name} playback={playback} />}
        <ScreenReaderRollOutcome shown={shown} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('chat.goOnFromDice')}
          onPress={playback.press}
          style={[StyleSheet.absoluteFill, styles.area]}
        >
          <DiceRollOutcomeCard shown={shown} portrait={portrait} />
        </Pressable>
        <IconButton icon="close" label={t('common.close')} onPress={playback.close} size={26} style={styles.close} />
      </ChatMediaFocusScope>
    </TransitionView>
  );
}

/**
 * The d20 has its own view, and other names go to the preset view. `Layer` sets `die.view` as the
 * key, so a new key mounts a fresh view, which the preset view needs for a change of die.
 */
function DieOnTable({ name, playback }: { name: string; playback: DicePlayback }) {
  const calls = {
    ref: playback.attach,
    onReady: playback.ready,
    onRollComplete: playback.landed,
    onFail: playback.failed,
    style: styles.die,
  };
  return (
    <View style={styles.table} aria-hidden>
      {name === 'd20' ? <LazyDice3DView {...calls} /> : <LazyPresetDice3DView {...calls} die={name} />}
    </View>
  );
}

/**
 * Lies above the middle, as does the die, whose `table` style is shifted up by 60.
 */
const CENTRE = 'circle at 50% 42%';
/**
 * Indexed by `critical`, so each value that it can take needs an entry here.
 */
const GLOWS = {
  best: radialGradientStyle(CENTRE, 'rgba(255,215,0,0.5)', 'rgba(255,150,60,0.2) 45%', 'rgba(255,190,0,0.06)'),
  worst: radialGradientStyle(CENTRE, 'rgba(255,68,68,0.5)', 'rgba(190,30,90,0.22) 45%', 'rgba(255,68,68,0.08)'),
};
const pulse = createKeyframeAnimationStyle({
  frames: { from: { opacity: 0.4 }, to: { opacity: 1 } },
  duration: 800,
  pulses: true,
});
const fadeIn = createKeyframeAnimationStyle({ frames: { from: { opacity: 0 }, to: { opacity: 1 } }, duration: 200 });

/**
 * `table` keeps the full height while moving up, because its `top` and `bottom` cancel each other
 * out. `closing` fades through the layer's 300 ms opacity transition and lets touches through
 * meanwhile.
 */
const styles = StyleSheet.create({
  layer: {
    zIndex: LAYER_Z_INDEXES.sheet,
    overflow: 'hidden',
    ...gradientStyle('to bottom', 'rgba(9,6,18,0.85)', 'rgba(21,14,41,0.9)', 'rgba(9,6,18,0.85)'),
    transitionProperty: 'opacity',
    transitionDuration: '300ms',
  } as ViewStyle,
  closing: { opacity: 0, pointerEvents: 'none' },
  area: { justifyContent: 'flex-end', cursor: 'pointer' },
  table: { position: 'absolute', top: -60, bottom: 60, left: 0, right: 0 },
  die: { flex: 1 },
  close: { position: 'absolute', top: 50, right: 16, backgroundColor: palette.blackAlpha[40] },
});
