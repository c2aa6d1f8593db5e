/*
 * Draws the button that opens the assistant, either as a wide card or as a small round face. Its
 * look follows the stored session of one surface: getAssistantButtonState reduces the Redux state
 * to one of three names, and STATES maps that name to an emotion, translation keys and an icon.
 * Texts and emotion given by the screen apply while the button is idle; during work and after a
 * new reply, the look from STATES takes over.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { type RootState, useAppSelector } from '@/redux/store';
import { AssistantPicture } from './AssistantPicture';

interface Props {
  onPress: () => void;
  /** Id that the screen has passed to `useAgentSurface`. The button shows the assistant's progress on this screen. */
  surface: string;
  /**
   * Replaces the default title in all states. In compact form it is not drawn but serves as the
   * button's label.
   */
  title?: string;
  /**
   * Shown in the card while idle; the compact form has no room for it.
   */
  description?: string;
  emotion?: string;
  style?: StyleProp<ViewStyle>;
  compact?: boolean;
}

/**
 * The keys are the possible states, and their type is the return type of getAssistantButtonState.
 * A null icon makes the card draw a spinner instead. `as const` keeps the literal names, so
 * TypeScript can check the icons against the Ionicons set.
 */
const STATES = {
  working: { emotion: 'determined', description: 'agent.cardWorking', action: 'agent.cardOpen', icon: null },
  replied: { emotion: 'joy', description: 'agent.cardReplied', action: 'agent.cardSee', icon: 'sparkles' },
  idle: { emotion: 'curiosity', description: 'agent.askDesc', action: 'agent.askCta', icon: 'chatbubble-ellipses' },
} as const;

/**
 * Works on the plain state without hooks. It returns a string, so the selector that calls it
 * causes a new render only when the name changes, not with each piece of streamed text. A surface
 * without a session, or with no messages, is 'idle'.
 */
export function getAssistantButtonState({ agent }: RootState, surface: string): keyof typeof STATES {
  const session = agent.sessions[surface];
  if (session?.streaming) return 'working';
  const last = session?.messages.at(-1);
  // Only a finished reply counts as new, so a failed one leaves the button idle. The panel moves
  // lastSeenId on through markAgentSeen once it has shown the message.
  const isNew = last?.role === 'renvi' && last.status === 'done' && last.id !== session?.lastSeenId;
  // Without a message from the user, the last assistant message is no answer to anything, so an
  // unread greeting does not light the button.
  const isAnswer = session?.messages.some(({ role }) => role === 'user');
  // While the panel is open on this same surface the reply is already in view. A panel open on
  // another surface does not suppress 'replied'.
  return isNew && isAnswer && !(agent.open && agent.surface === surface) ? 'replied' : 'idle';
}

export function AskRenviButton({ onPress, surface, title, description, emotion, style, compact = false }: Props) {
  const { t } = useTranslation();
  const state = useAppSelector(root => getAssistantButtonState(root, surface));
  const isIdle = state === 'idle';
  const look = STATES[state];
  const name = title ?? t('agent.askTitle');
  // With `||`, an empty description falls back to the translated one, whereas the `??` above keeps
  // an empty title.
  const words = (isIdle && description) || t(look.description);
  const mood = (isIdle && emotion) || look.emotion;

  // The badge is a sibling of the face because the face clips its content: the 52-high picture is
  // cut to the 44-high circle, while the badge must stick out by 3 at the corner.
  if (compact) {
    return (
      <PressableElement label={name} onPress={onPress} style={[styles.round, !isIdle && styles.lit, style]}>
        <View aria-hidden style={styles.face}>
          <AssistantPicture emotion={mood} height={52} />
        </View>
        {!isIdle && (
          <View style={styles.badge}>{state === 'working' ? <Spinner size={12} /> : <View style={styles.dot} />}</View>
        )}
      </PressableElement>
    );
  }
  return (
    <PressableElement onPress={onPress} style={[styles.card, !isIdle && styles.lit, style]}>
      <AssistantPicture emotion={mood} height={84} />
      <View style={styles.content}>
        <View style={styles.words}>
          <Text style={styles.title}>{name}</Text>
          <StyledText numberOfLines={3} size="note">
            {words}
          </StyledText>
        </View>
        <View style={styles.pill}>
          {look.icon ? <Ionicons name={look.icon} size={14} color={palette.white} /> : <Spinner size={14} />}
          <Text style={styles.action}>{t(look.action)}</Text>
        </View>
      </View>
    </PressableElement>
  );
}

/**
 * `lit` follows `round` or `card` in the style arrays so that its border and background colours
 * win; the caller's style comes last and can override both.
 */
const styles = StyleSheet.create({
  round: {
    width: 44,
    height: 44,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.whiteAlpha[8],
  },
  face: { flex: 1, alignItems: 'center', overflow: 'hidden', borderRadius: 99 },
  badge: {
    position: 'absolute',
    right: -3,
    bottom: -3,
    width: 18,
    height: 18,
    borderRadius: 99,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.navy[700],
  },
  dot: { width: 10, height: 10, borderRadius: 99, backgroundColor: palette.pink[375] },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[5],
  },
  lit: { borderColor: palette.pink[375], backgroundColor: palette.brandBlueAlpha[20] },
  // In a narrow card, the button wraps below the text, which would otherwise be cut off.
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 200, gap: 4 },
  title: { ...TEXT_SIZES[16], color: palette.white, fontWeight: 'bold' },
  pill: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 99,
    backgroundColor: palette.brandBlueAlpha[50],
  },
  action: { ...TEXT_SIZES[13], color: palette.white, fontWeight: 'bold' },
});
