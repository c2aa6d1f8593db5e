/*
 * Renders one assistant message as a picture beside a column of reasoning, tool rows, media, a
 * bubble, action chips and a cost line. The message's status and its filled fields decide which
 * parts appear, so the same component serves a reply while it streams, once it is done and after
 * it has failed. It keeps no state of its own and follows the message it is given. Retry passes
 * the message's retryText to sendMessageToAssistant, and the surface id lets the screen word its
 * own action chips.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { sendMessageToAssistant } from '@/services/agent/assistantConversation';
import { getAgentSurface } from '@/services/agent/surfaces';
import type { AgentAction, AgentMessage } from '@/types/agent';
import { AssistantPicture } from './AssistantPicture';
import { spendLabel } from './spendLabel';
import { ThinkingBlock } from './ThinkingBlock';
import { ToolRow } from './ToolRow';

interface Props {
  message: AgentMessage;
  surface: string;
  /**
   * Necessary but not sufficient for the retry button, which also needs the 'error' status and a
   * non-empty retryText.
   */
  canRetry: boolean;
}

export function AgentReply({ message, surface, canRetry }: Props) {
  const { t } = useTranslation();
  // The empty-array defaults apply when a field is undefined, and let the code below call map,
  // some and length without further checks.
  const { text, reasoning, toolCalls = [], actions = [], status, error, retryText, cost } = message;
  const isLive = status === 'streaming';
  // An emotion on the message wins even after a failure; the status picks the fallback.
  const mood = message.emotion ?? (status === 'error' ? 'confusion' : 'neutral');
  // The order matters: a running tool outranks text that has already arrived. A reply with text
  // and one call in 'calling' shows 'working'; when that call ends it shows 'writing', and without
  // text 'thinking'. The word becomes part of a translation key, so a new value here needs a
  // matching agent.* entry. It is displayed only while the message streams.
  const busy = toolCalls.some(call => call.status === 'calling') ? 'working' : text ? 'writing' : 'thinking';
  // A missing cost counts as 0 here, yet the cost line is drawn only for a finished message whose
  // cost is defined. So cost 0 reads as the free label, while an undefined cost shows no line at
  // all.
  const price = (cost ?? 0) > 0 ? spendLabel(t, message.charged, cost) : t('agent.turnFree');
  return (
    <View style={styles.row}>
      <AssistantPicture emotion={mood} height={56} />
      <View style={styles.column}>
        {!!reasoning && <ThinkingBlock text={reasoning} isLive={isLive && !text} />}
        {toolCalls.map(call => (
          <ToolRow key={call.id} call={call} />
        ))}
        {actions.map(({ media }, i) => media?.url && <Picture key={i} source={media.url} style={styles.picture} />)}
        {(!!text || isLive || !!error) && (
          <View style={styles.bubble}>
            {!!text && (
              <View style={styles.text}>
                <CustomMarkdown fontSize={14} textColor={palette.white} autoWrapDialogue={isLive}>
                  {text}
                </CustomMarkdown>
              </View>
            )}
            {isLive && (
              <View role="status" style={styles.busy}>
                <Spinner size={14} color={palette.whiteAlpha[70]} />
                <StyledText size="note">{t(`agent.${busy}`)}</StyledText>
              </View>
            )}
            {!!error && (
              <Text role="alert" style={styles.error}>
                {error}
              </Text>
            )}
            {status === 'error' && !!retryText && canRetry && (
              <PillButton
                quiet
                height={44}
                icon={<Ionicons aria-hidden name="refresh" size={16} color={palette.white} />}
                label={t('common.retry')}
                onPress={() => sendMessageToAssistant(retryText)}
                style={styles.retry}
              />
            )}
          </View>
        )}
        {!toolCalls.length && !!actions.length && <Chips actions={actions} surface={surface} />}
        {status === 'done' && cost !== undefined && (
          <Text style={styles.cost}>{[message.model, price].filter(Boolean).join(' · ')}</Text>
        )}
      </View>
    </View>
  );
}

/**
 * Confirms applied actions with one chip each. The caller shows the chips only when the message
 * has no tool calls, since tool calls have rows of their own.
 */
function Chips({ actions, surface }: { actions: AgentAction[]; surface: string }) {
  const { t } = useTranslation();
  // The function is taken off the surface object and called on its own, so an implementation must
  // not rely on `this`. An unknown surface, or one without describeAction, gives undefined. The
  // chip then falls back to the action's label and after that to a generic sentence built from its
  // type; an empty string falls through in the same way.
  const describe = getAgentSurface(surface)?.describeAction;
  return (
    <View style={styles.chips}>
      {actions.map((action, i) => (
        <View key={i} style={styles.chip}>
          <Ionicons aria-hidden name="checkmark" size={14} color={palette.green[300]} />
          <Text numberOfLines={1} style={styles.done}>
            {describe?.(action) || action.label || t('agent.actionApplied', { what: action.type ?? '' })}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * In a chip, flexShrink on the label lets a long text give way to the icon and end in an ellipsis
 * on its one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  column: { flex: 1, alignItems: 'flex-start', gap: 6 },
  picture: { width: 180, aspectRatio: 3 / 4, borderRadius: 12 },
  bubble: {
    maxWidth: '100%',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 16,
    borderTopLeftRadius: 6,
    backgroundColor: palette.whiteAlpha[8],
  },
  text: { marginVertical: -8 },
  busy: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  error: { ...TEXT_SIZES[14], color: palette.red[175] },
  retry: { alignSelf: 'flex-start' },
  chips: { maxWidth: '100%', gap: 6 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[6],
  },
  done: { ...TEXT_SIZES[13], flexShrink: 1, color: palette.whiteAlpha[90] },
  cost: { ...TEXT_SIZES[11], color: palette.whiteAlpha[60] },
});
