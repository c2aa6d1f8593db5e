/*
 * Recognises user messages that are actions in the story and draws each kind in its own way.
 * isPlayerActionMessage is the gate to pass first; PlayerActionMessage then wraps two kinds in
 * Markdown for ReplyText and sends the others to a roll card or a command card. Both cards put
 * their words in PressableMessageText, so a press can open the message's menu there.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { table } from '@/constants/table';
import { TEXT_SIZES } from '@/constants/textSizes';
import { playerRollToToolCalls } from '@/helpers/story/rolls';
import { addLineBreakPoints } from '@/helpers/text/lineBreaks';
import { useAppSelector } from '@/redux/store';
import type { Message, MessageChoice, MessageType } from '@/types/message';
import { PressableMessageText } from './PressableMessageText';
import { ReplyText, type ReplyTextProps, StoryText } from './ReplyText';
import { VovoruvAzuvResults } from './results/VovoruvAzuvResults';

type Icon = ComponentProps<typeof MaterialCommunityIcons>['name'];

/**
 * The keys do three jobs: they admit a type in isPlayerActionMessage, pick the icon and complete
 * the chatCommands.badge label key. A new entry therefore needs a translation as well.
 */
const STORY_COMMAND_ICONS = table({
  steer: 'bullhorn-outline',
  skip: 'clock-fast',
  cut: 'movie-open-outline',
  end: 'flag-checkered',
} as const satisfies Partial<Record<MessageType, Icon>>);

/**
 * A missing type counts as normal and gives false.
 */
export const isPlayerActionMessage = ({ role, type = 'normal' }: Message) =>
  role === 'user' && (type === 'ooc' || type === 'improvise' || type === 'roll' || type in STORY_COMMAND_ICONS);

export function PlayerActionMessage({ choice, ...text }: ReplyTextProps & { choice: MessageChoice }) {
  const { message } = text;
  const content = choice.content || '...';
  if (message.type === 'ooc') return <ReplyText {...text} text={`\`\`\`\n(OOC: ${content})\n\`\`\``} />;
  if (message.type === 'improvise') return <ReplyText {...text} text={`> 🪄 ${content}`} />;
  return message.type === 'roll' ? <RollCard {...text} choice={choice} /> : <CommandCard {...text} choice={choice} />;
}

/**
 * The results sit outside the pressable part, so a press on them doesn't reach its handler.
 */
function RollCard({ choice, ...text }: ReplyTextProps & { choice: MessageChoice }) {
  const { t } = useTranslation();
  const hideSpoilers = useAppSelector(({ chat }) => !chat.dmComplete && chat.pendingRollChoiceId === choice._id);
  // Without calls the card falls back to the trimmed content, or to '...' if that is empty.
  const calls = playerRollToToolCalls(choice.playerRoll);
  return (
    <View style={[styles.card, styles.roll]}>
      <PressableMessageText message={text.message} onPress={text.onPress}>
        <Head icon="dice-d20-outline" colour="#F6ABE7" label={t('chatCommands.badge.roll')} />
        {!calls.length && <StoryText {...text} text={choice.content?.trim() || '...'} />}
      </PressableMessageText>
      <VovoruvAzuvResults toolCalls={calls} hideSpoilers={hideSpoilers} style={styles.results} />
    </View>
  );
}

function CommandCard({ choice, ...text }: ReplyTextProps & { choice: MessageChoice }) {
  const { t } = useTranslation();
  // The text is one size below the chat setting: 16 gives a fontSize of 15 and a lineHeight of
  // 22.5.
  const fontSize = useAppSelector(({ setting }) => setting.chat.fontSize);
  // The cast relies on the steps before: isPlayerActionMessage has ruled out other types, and
  // PlayerActionMessage has already taken ooc, improvise and roll.
  const type = text.message.type as keyof typeof STORY_COMMAND_ICONS;
  const content = addLineBreakPoints(choice.content?.trim() ?? '');
  return (
    <PressableMessageText message={text.message} onPress={text.onPress} style={[styles.card, styles.command]}>
      <Head icon={STORY_COMMAND_ICONS[type]} colour="#fbbf24" label={t(`chatCommands.badge.${type}`)} />
      {content !== '' && (
        <Text style={[styles.content, { fontSize: fontSize - 1, lineHeight: 1.5 * (fontSize - 1) }]}>{content}</Text>
      )}
    </PressableMessageText>
  );
}

const Head = ({ icon, colour, label }: { icon: Icon; colour: string; label: string }) => (
  <View style={styles.head}>
    <MaterialCommunityIcons name={icon} size={20} color={colour} />
    <Text style={[styles.label, { color: colour }]}>{label}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 8, padding: 12, borderRadius: 12, borderWidth: 1 },
  roll: { borderColor: 'rgba(238,102,211,0.25)', backgroundColor: 'rgba(238,102,211,0.08)' },
  results: { marginVertical: 0 },
  command: { borderColor: 'rgba(251, 191, 36, 0.25)', backgroundColor: 'rgba(251, 191, 36, 0.08)' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { ...TEXT_SIZES[14], fontWeight: 'bold' },
  content: { color: 'rgba(255,255,255,0.9)' },
});
