/*
 * Shows one dice event, first while the die is in the air and then with its outcome. The phase
 * picks between the two views, and the result may be null for an event without a throw, such as a
 * character joining. Colour, verdict and sum are each worked out in one helper, so the visible
 * card and the text for screen readers use the same wording. The outcome view also lists the
 * changes to the character sheet.
 */
import mystery from '@assets/mystery-character.webp';
import type { TFunction } from 'i18next';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CROP_POSITION_FOR_FACES } from '@/components/kit/look/facePosition';
import { Picture } from '@/components/kit/Picture';
import { StyledText } from '@/components/kit/StyledText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { CharacterSheetChanges } from '@/components/message/results/CharacterSheetChanges';
import { DieIcon } from '@/components/message/results/DieIcon';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { countDieSides, type OverlayEvent, type ShownDiceOverlayEvent } from '@/services/dice/dicePlayback';
import { STAT_GAIN_COLOR, STAT_LOSS_COLOR } from '@/services/message/results/statChanges';

const GOLD = '#FFD700';
const RED = '#ff4444';

/**
 * A null or empty portrait shows the mystery picture, but only when the event names a character;
 * otherwise there is no picture at all.
 */
export function DiceRollOutcomeCard({ shown, portrait }: { shown: ShownDiceOverlayEvent; portrait: string | null }) {
  const { event, phase, result, critical } = shown;
  const { character, reason, detail } = event;
  // Limits the card to 85% of the window, so 800 gives at most 680. Longer content scrolls inside.
  const { windowHeight } = useLayoutContext();
  // Null when no chat or no schema is loaded.
  const schema = useAppSelector(({ chat }) => chat.chatInfo?.storylineSnapshot?.statSchema ?? null);
  const isOver = phase === 'result';
  const colour = colourOf(shown);
  // During the throw this is the reason. Afterwards it is the detail, or the reason if there is no
  // detail. Without a character the reason already stands under the verdict, so it isn't repeated
  // here.
  const line = isOver ? detail || (character && reason) : reason;
  return (
    <View style={[styles.card, { maxHeight: windowHeight * 0.85 }, critical && { borderColor: CRITICAL[critical] }]}>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <View style={styles.row}>
          {character && (
            <Picture
              source={portrait ? { uri: portrait } : mystery}
              contentPosition={CROP_POSITION_FOR_FACES}
              style={styles.portrait}
            />
          )}
          {isOver && result !== null && !character && <DieIcon die={event.die} size={34} color={colour} />}
          <View style={styles.column}>
            {character && (
              <Text numberOfLines={2} style={styles.name}>
                {character}
              </Text>
            )}
            {isOver ? <Verdict shown={shown} /> : <Throwing event={event} />}
            {isOver && !character && reason && <StyledText>{reason}</StyledText>}
          </View>
          {!isOver && <DieIcon die={event.die} size={34} color={palette.whiteAlpha[60]} />}
          {isOver && result !== null && <Result event={event} value={result} colour={colour} />}
        </View>
        {line && <StyledText>{line}</StyledText>}
        {isOver && <CharacterSheetChanges card={{ ...event, roll: null }} schema={schema} />}
      </ScrollView>
    </View>
  );
}

/**
 * The keys are the values of critical, which also picks the colour of the card's border.
 */
const CRITICAL = { best: GOLD, worst: RED };

/**
 * A critical outcome wins over success or failure. Success may be null or undefined when the roll
 * had nothing to beat, and then the colour is neutral; the loose comparison catches both but lets
 * false through.
 */
function colourOf({ critical, event: { success } }: ShownDiceOverlayEvent) {
  if (critical) return CRITICAL[critical];
  if (success == null) return '#E5E0F0';
  return success ? STAT_GAIN_COLOR : STAT_LOSS_COLOR;
}

/**
 * The two flags are checked separately, so each one that is set adds its own label.
 */
function Throwing({ event: { advantage, disadvantage } }: { event: OverlayEvent }) {
  const { t } = useTranslation();
  return (
    <Text style={styles.rolling}>
      {t('diceRoll.rolling')}
      {advantage && <Text style={{ color: STAT_GAIN_COLOR }}>{` (${t('chatCommands.rollModal.advAdvantage')})`}</Text>}
      {disadvantage && (
        <Text style={{ color: STAT_LOSS_COLOR }}>{` (${t('chatCommands.rollModal.advDisadvantage')})`}</Text>
      )}
    </Text>
  );
}

/**
 * Returns null when there is nothing to judge: a plain roll with a result, no critical and no
 * known success.
 */
function verdictOf({ event: { joined, success, die }, result, critical }: ShownDiceOverlayEvent, t: TFunction) {
  // Must come first. Without a result there was no throw, so the text tells of someone joining or
  // of changed stats.
  if (result === null) return t(joined ? 'diceRoll.joined' : 'diceRoll.statsUpdated');
  if (critical === 'best') return t('diceRoll.natural', { value: countDieSides(die) });
  // Only the worst critical is left here, as the best returned above.
  if (critical) return t('diceRoll.criticalFail');
  return success == null ? null : t(success ? 'diceRoll.success' : 'diceRoll.failure');
}

function Verdict({ shown }: { shown: ShownDiceOverlayEvent }) {
  const { t } = useTranslation();
  const verdict = verdictOf(shown, t);
  // Without a result, a joining character is gold and changed stats keep the white of the base
  // style. With a result, the verdict has the same colour as the number.
  const colour = shown.result === null ? shown.event.joined && GOLD : colourOf(shown);
  // A null verdict renders nothing, so a plain roll shows only its number.
  return verdict && <Text style={[styles.verdict, colour && { color: colour }]}>{verdict}</Text>;
}

/** The result for screen readers: the card is inside a button, and they read only the button's label. */
export function ScreenReaderRollOutcome({ shown }: { shown: ShownDiceOverlayEvent }) {
  const { t } = useTranslation();
  const { event, phase, result } = shown;
  const { character, reason, detail, dc } = event;
  // With a number to beat, the whole sum is read out; otherwise just the result. It is false
  // without a result and is filtered out below.
  const thrown = result !== null && (typeof dc === 'number' ? rollLine(event, result) : result);
  // The spoken parts follow the phase like the card does, but the outcome always includes the
  // reason, even when there is a detail.
  const parts =
    phase === 'result' ? [character, verdictOf(shown, t), reason, thrown, detail] : [t('diceRoll.rolling'), reason];
  // The filter drops empty parts but keeps 0, which is falsy and yet a possible result.
  return (
    <Text aria-live="polite" style={styles.spoken}>
      {parts.filter(part => part || part === 0).join(', ')}
    </Text>
  );
}

/**
 * The large number is the die itself, before any modifier; the total appears in the line below it.
 * The single throws are listed only when there are several, so rolls of 7 and 14 with advantage
 * read "ADVANTAGE [7, 14]". If both flags are set, advantage wins.
 */
function Result({ event, value, colour }: { event: OverlayEvent; value: number; colour: string }) {
  // The default die applies only when the field is undefined, not when it is null.
  const { advantage, disadvantage, rolls, dc, modifierBreakdown, die = 'd20' } = event;
  return (
    <View style={styles.result}>
      <Text style={[styles.value, { color: colour }]}>{value}</Text>
      {rolls && rolls.length > 1 && (
        <Text
          style={[
            styles.dice,
            { color: advantage ? STAT_GAIN_COLOR : disadvantage ? STAT_LOSS_COLOR : palette.whiteAlpha[80] },
          ]}
        >
          {advantage ? 'ADVANTAGE ' : disadvantage && 'DISADVANTAGE '}[{rolls.join(', ')}]
        </Text>
      )}
      {typeof dc === 'number' && <Text style={[styles.sum, { color: colour }]}>{rollLine(event, value)}</Text>}
      {modifierBreakdown?.trim() && <Text style={styles.small}>{modifierBreakdown}</Text>}
      <Text style={styles.small}>{die}</Text>
    </View>
  );
}

/** For example "14 + 3 = 17 vs DC 15". */
function rollLine({ modifier, total, dc }: OverlayEvent, value: number) {
  // A modifier of 0 or none leaves out the sum: a 17 against 15 reads "17 vs DC 15".
  if (!modifier) return `${total ?? value} vs DC ${dc}`;
  // The sign is written apart from the number, so 14 with a modifier of -2 against 10 reads "14 -
  // 2 = 12 vs DC 10". A total in the event takes precedence over the sum computed here.
  return `${value} ${modifier > 0 ? '+' : '-'} ${Math.abs(modifier)} = ${total ?? value + modifier} vs DC ${dc}`;
}

/**
 * The spoken style keeps its text rendered at one transparent pixel, since text that isn't
 * rendered would be skipped by screen readers. In scroll, flexGrow 0 lets a short card stay as
 * small as its content.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 60,
    alignSelf: 'center',
    width: '92%',
    maxWidth: 520,
    overflow: 'hidden',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: 'rgba(246,176,232,0.25)',
    backgroundColor: 'rgba(21,14,41,0.94)',
    boxShadow: '0 12px 40px rgba(0,0,0,0.45)',
  },
  scroll: { flexGrow: 0 },
  content: { gap: 8, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  portrait: { width: 36, height: 48, borderRadius: 8 },
  column: { flex: 1, gap: 2 },
  name: { ...TEXT_SIZES[16], color: palette.white, fontWeight: 'bold' },
  rolling: { ...TEXT_SIZES[15], color: palette.whiteAlpha[70] },
  verdict: { ...TEXT_SIZES[16], color: palette.white, fontWeight: 'bold' },
  result: { maxWidth: '55%', alignItems: 'flex-end', gap: 1 },
  value: { fontFamily: 'Poppins-Bold', fontSize: 46, lineHeight: 52, fontVariant: ['tabular-nums'] },
  dice: { ...TEXT_SIZES[11], fontWeight: 'bold' },
  sum: { ...TEXT_SIZES[13], fontWeight: '600', textAlign: 'right', fontVariant: ['tabular-nums'] },
  small: { ...TEXT_SIZES[11], color: palette.whiteAlpha[60], textAlign: 'right' },
  spoken: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
