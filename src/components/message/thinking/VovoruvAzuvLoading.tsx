/*
 * Shows a card with one line per round of the game master's work, built from the tool calls by
 * createGameMasterTimeline. A press anywhere on the card switches between shortened and full round
 * texts. The situation, if there is one, stands below the rounds regardless of that.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { createGameMasterTimeline } from '@/services/message/telling/gameMasterProgress';
import type { ToolCall } from '@/types/message';
import { DieIcon } from '../results/DieIcon';

/** Progress of the AI game master's work on a turn, round by round. */
export function VovoruvAzuvLoading({
  toolCalls,
  isStreaming,
}: {
  toolCalls: readonly ToolCall[];
  /**
   * Selects the spinner instead of the die and, as long as there are no rounds, the idle text
   * instead of the done text.
   */
  isStreaming: boolean;
}) {
  const { t, i18n } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  // The texts are translated while the timeline is built, so a change of language has to rebuild
  // it too. New calls are noticed only if they come in a new array.
  const { rounds, situation } = useMemo(() => createGameMasterTimeline(toolCalls, t), [toolCalls, i18n.language]);
  // The chevron appears only with rounds, since without them there is nothing to expand. Until the
  // first round arrives, a streaming card has a die in its place. Round numbers serve as keys, so
  // they must be unique within the timeline.
  return (
    <PressableElement
      label={t(isOpen ? 'chat.dmProgress.collapseHint' : 'chat.dmProgress.expandHint')}
      accessibilityState={{ expanded: isOpen }}
      onPress={() => setOpen(!isOpen)}
      style={styles.card}
    >
      <View style={styles.row}>
        {isStreaming ? <Spinner color={PINK} /> : <DieIcon size={22} color={PINK} />}
        <View style={styles.lines}>
          <Text style={styles.title}>{t('chat.dmProgress.title')}</Text>
          {!rounds.length && (
            <Text numberOfLines={2} style={styles.text}>
              {t(isStreaming ? 'chat.dmProgress.idle' : 'chat.dmProgress.done')}
            </Text>
          )}
          {rounds.map(({ round, text }) => (
            <View key={round} style={styles.round}>
              <Text style={styles.label}>{t('chat.dmProgress.roundLabel', { round })}</Text>
              <Text numberOfLines={isOpen ? undefined : 1} style={[styles.text, styles.events]}>
                {text}
              </Text>
            </View>
          ))}
        </View>
        {rounds.length > 0 ? (
          <Ionicons name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} color={palette.whiteAlpha[60]} />
        ) : (
          isStreaming && <DieIcon size={18} color={palette.whiteAlpha[60]} />
        )}
      </View>
      {Boolean(situation) && <StyledText size="small">{situation}</StyledText>}
    </PressableElement>
  );
}

/**
 * Has to stay above the styles, which read it as soon as the module loads. The component reads it
 * only when it renders.
 */
const PINK = '#F6ABE7';

/**
 * The minimum width of the label lets the texts of different rounds start at the same position, as
 * long as no label is wider.
 */
const styles = StyleSheet.create({
  // Placed above the layer that handles presses while text is appearing, so that this element can be pressed.
  card: {
    zIndex: 2,
    gap: 8,
    marginVertical: 8,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: 'rgba(238,102,211,0.25)',
    backgroundColor: 'rgba(238,102,211,0.1)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { flex: 1, gap: 3 },
  title: { ...TEXT_SIZES[15], color: PINK, fontWeight: 'bold' },
  round: { flexDirection: 'row', gap: 6 },
  label: { ...TEXT_STYLES.small, minWidth: 56 },
  events: { flex: 1 },
  text: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80] },
});
