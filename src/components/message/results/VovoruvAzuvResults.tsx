/*
 * Turns the tool calls of a reply into result cards and draws each with the component for its
 * kind. `parseDmResults` splits the calls into cards, supporting rolls, a message and a summary,
 * which appear in that order. What has to stay secret until the dice have settled is covered, left
 * out or blurred, depending on the part. Cards with a portrait report a press through `onView`,
 * and `Results` keeps the chosen one to show a single `PortraitViewer` for them all.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ReactNode, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { needsIllustrationPriceConsent } from '@/redux/settingSlice';
import { useAppSelector } from '@/redux/store';
import { findCharacterPortrait } from '@/services/message/results/portraits';
import {
  hasDiceRoll,
  isResultCardHidden,
  parseDmResults,
  type ResultCard,
} from '@/services/message/results/resultCards';
import type { ToolCall } from '@/types/message';
import { useCurrentChatInfo } from '../useCurrentChatInfo';
import { CharacterActionResult } from './CharacterActionResult';
import { CharacterResult } from './CharacterResult';
import { CodexResult } from './CodexResult';
import { EndingResult } from './EndingResult';
import { IllustrationResult } from './IllustrationResult';
import { type NamedPortrait, PortraitViewer } from './PortraitViewer';
import { SupportingDiceRolls } from './SupportingDiceRolls';

interface Props {
  toolCalls: readonly ToolCall[];
  /** All tool calls of the reply, if `toolCalls` contains only those of one round. */
  allToolCalls?: readonly ToolCall[];
  /** The dice animation hasn't ended yet, so the results are hidden. */
  hideSpoilers?: boolean;
  /** The reply already has an illustration. */
  isDrawn?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Results of the AI game master's tool calls, such as dice rolls and character sheets. */
export function VovoruvAzuvResults(props: Props) {
  // The check stands outside `Results`, so a reply without tool calls runs none of its hooks and
  // doesn't subscribe to the store.
  return props.toolCalls.length > 0 && <Results {...props} />;
}

/**
 * Without `allToolCalls`, the calls to be drawn count as the whole reply.
 */
function Results({ toolCalls, allToolCalls = toolCalls, hideSpoilers = false, isDrawn = false, style }: Props) {
  const story = useCurrentChatInfo();
  const isRefused = useAppSelector(needsIllustrationPriceConsent);
  const [portrait, setPortrait] = useState<NamedPortrait | null>(null);
  // Memoized, because the component renders for each new word of a streaming reply.
  const { cards, supportingRolls, message, summary } = useMemo(
    () => parseDmResults(toolCalls, name => findCharacterPortrait(story, name)),
    [toolCalls, story],
  );
  // Looks at the whole reply, since the dice may have been thrown in another round than the one
  // drawn here.
  const hasDice = useMemo(() => hasDiceRoll(allToolCalls), [allToolCalls]);
  // Has to come after the hooks, which must run in the same order on each render. A summary alone
  // isn't enough to draw the block.
  if (!cards.length && !supportingRolls.length && !message) return null;

  // The defaults only replace undefined. `codex` may be null either way, hence the optional call
  // of `find` below.
  const { codex = null, statSchema = null } = story?.storylineSnapshot ?? {};
  const draw = (card: ResultCard): ReactNode => {
    // Worked out for each card, but only the `codex` and `deed` components receive it; the other
    // kinds are drawn the same with or without it.
    const masked = isResultCardHidden(card, hideSpoilers, hasDice);
    switch (card.kind) {
      case 'ending':
        return <EndingResult card={card} />;
      case 'illustration':
        // The note about a missing image is dropped once the reply has an illustration, even if
        // consent to the price is still needed.
        return <IllustrationResult card={card} isRefused={isRefused && !isDrawn} />;
      case 'character':
        return <CharacterResult card={card} onView={setPortrait} />;
      case 'codex':
        return (
          <CodexResult card={card} category={codex?.find(({ slug }) => slug === card.slug)?.category} masked={masked} />
        );
      case 'deed':
        return <CharacterActionResult card={card} schema={statSchema} masked={masked} onView={setPortrait} />;
    }
  };
  // The supporting rolls are held back only if spoilers are hidden and the reply has dice, while
  // the summary is blurred by `hideSpoilers` alone. The message from the game master is shown in
  // both cases.
  return (
    <View style={[styles.block, style]}>
      {cards.map(card => (
        <View key={card.id}>{draw(card)}</View>
      ))}
      {supportingRolls.length > 0 && !(hideSpoilers && hasDice) && <SupportingDiceRolls rolls={supportingRolls} />}
      {message && <GameMasterMessage {...message} />}
      {Boolean(summary) && <Text style={[styles.summary, hideSpoilers && styles.blurred]}>{summary}</Text>}
      {portrait && <PortraitViewer portrait={portrait} onClose={() => setPortrait(null)} />}
    </View>
  );
}

/**
 * The keys are the message types, and `as const` keeps the icon names and translation keys as
 * literal types. A further type of message needs an entry here, as `GameMasterMessage` looks up
 * its colour, icon and heading by it.
 */
const VOICES = {
  question: { colour: '#fbbf24', icon: 'help-circle-outline', heading: 'chat.dm.asks' },
  rejected: { colour: '#f87171', icon: 'shield-alert-outline', heading: 'chat.dm.rejected' },
} as const;

function GameMasterMessage({ type, text }: { type: keyof typeof VOICES; text: string }) {
  const { t } = useTranslation();
  const { colour, icon, heading } = VOICES[type];
  return (
    <View style={[styles.message, { borderColor: colour }]}>
      <View style={styles.head}>
        <MaterialCommunityIcons name={icon} size={18} color={colour} />
        <Text style={[styles.heading, { color: colour }]}>{t(heading)}</Text>
      </View>
      <Text style={styles.words}>{text}</Text>
    </View>
  );
}

/**
 * `blurred` makes the letters themselves transparent and leaves only their shadow, with no offset
 * and a radius of 9. The summary thus takes up its final space before it can be read.
 */
const styles = StyleSheet.create({
  // Placed above the layer that handles presses while text is appearing, so that this element can be pressed.
  block: { zIndex: 2, gap: 6, marginVertical: 8 },
  summary: { ...TEXT_STYLES.small, fontStyle: 'italic' },
  blurred: {
    color: palette.transparent,
    textShadowColor: palette.whiteAlpha[50],
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 9,
  },
  message: {
    gap: 6,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    backgroundColor: palette.blackAlpha[40],
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { ...TEXT_SIZES[13], fontWeight: 'bold' },
  words: { ...TEXT_SIZES[15], color: palette.whiteAlpha[90] },
});
