/*
 * Draws one card for a dice roll or a sheet update: a face or die on the left, the headline and
 * sheet changes in the middle, the rolled value on the right. A `roll` of null means there is no
 * throw to show, so the value is left out and the headline says that stats were updated. The
 * colours and the sign beside the number come from `tintsOf` and `markOf`, which share the tests
 * `isBest` and `isWorst`. While `masked` is true, presses are off and an opaque placeholder lies
 * over the card.
 */
import mystery from '@assets/mystery-character-square.webp';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CharFaceAvatar } from '@/components/chat/CharFaceAvatar';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { setDmReplay } from '@/redux/chatSlice';
import { useAppDispatch } from '@/redux/store';
import type { RollOrSheetCard } from '@/services/message/results/resultCards';
import type { StatSchema } from '@/types/functions';
import { CharacterSheetChanges } from './CharacterSheetChanges';
import { DieIcon } from './DieIcon';
import type { NamedPortrait } from './PortraitViewer';
import { RollingDicePlaceholder } from './RollingDicePlaceholder';

interface Props {
  card: RollOrSheetCard;
  schema: StatSchema | null;
  masked: boolean;
  onView: (portrait: NamedPortrait) => void;
}

export function CharacterActionResult({ card, schema, masked, onView }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { character, reason, detail, roll, modifierBreakdown } = card;
  // The border lies outside the placeholder, so a coloured one would give away the outcome. A
  // masked card therefore uses `NEUTRAL`.
  const [accent, backgroundColor, borderColor] = masked ? NEUTRAL : tintsOf(card);
  // Without a character the headline already shows `reason`, so it is repeated here only beside a
  // character. With character "Mira", reason "Stealth" and no detail, the headline is "Mira" and
  // this line "Stealth".
  const second = detail || (character && reason);
  const replay = () => {
    // Takes off the fields that the replay isn't given; the rest of the card goes along as
    // `thrown`. `roll` is set again afterwards, because the card may hold null, which is passed on
    // as undefined.
    const { kind, id, portrait, minor, nat20, nat1, ...thrown } = card;
    dispatch(setDmReplay({ rolls: [{ ...thrown, roll: roll ?? undefined }] }));
  };
  // The portrait's button is a sibling after the row, not a child, and lies over the face: it
  // starts at the row's padding of 12 and is 32 wide. A press there opens the portrait, a press
  // elsewhere on the row starts the replay. The placeholder comes last, because later siblings are
  // drawn on top.
  return (
    <View style={[styles.card, { backgroundColor, borderColor }]}>
      <PressableElement
        disabled={masked}
        aria-hidden={masked}
        onPress={replay}
        style={[styles.row, roll === null && styles.long]}
      >
        <Face card={card} ring={roll === null ? 'rgba(246,176,232,0.3)' : accent} />
        <View style={styles.body}>
          <Text numberOfLines={character ? 1 : 2} style={styles.headline}>
            {character || reason || t('chat.diceRoll')}
            {roll === null && <Text style={styles.quiet}> {t('chat.statsUpdated')}</Text>}
          </Text>
          {Boolean(second) && <Text style={styles.detail}>{second}</Text>}
          {Boolean(modifierBreakdown) && !masked && <Text style={styles.breakdown}>{modifierBreakdown}</Text>}
          <CharacterSheetChanges card={card} schema={schema} />
        </View>
        {roll !== null && <Value card={card} accent={accent} masked={masked} />}
      </PressableElement>
      {card.portrait && !masked && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={character}
          hitSlop={6}
          onPress={() => onView({ uri: card.portrait!, name: character ?? '' })}
          style={styles.faceButton}
        />
      )}
      {masked && <RollingDicePlaceholder />}
    </View>
  );
}

/**
 * A card without a character shows its die, and a character without a portrait gets the mystery
 * picture. `ring` colours the icon in the first case and the border in the others.
 */
function Face({ card: { character, portrait, die }, ring }: { card: RollOrSheetCard; ring: string }) {
  if (!character) return <DieIcon die={die} size={32} color={ring} />;
  if (portrait) return <CharFaceAvatar uri={portrait} borderColor={ring} />;
  return <Picture source={mystery} style={[styles.stranger, { borderColor: ring }]} />;
}

function Value({ card, accent, masked }: { card: RollOrSheetCard; accent: string; masked: boolean }) {
  const { roll, rolls, die, dc, advantage, disadvantage } = card;
  const mark = markOf(card);
  return (
    <View style={styles.value}>
      <Text style={[styles.roll, { color: accent }]}>
        {roll}
        {mark && <Text style={[styles.mark, { color: mark.colour }]}> {mark.sign}</Text>}
      </Text>
      {rolls && <Text style={styles.small}>[{rolls.join(',')}]</Text>}
      {dc !== undefined && !masked && <Text style={[styles.small, { color: accent }]}>{difficultyOf(card)}</Text>}
      <Text style={styles.small}>
        {advantage ? <Text style={styles.lucky}>ADV </Text> : disadvantage && <Text style={styles.unlucky}>DIS </Text>}
        {die ?? 'd20'}
      </Text>
    </View>
  );
}

const isBest = ({ nat20, roll }: RollOrSheetCard) => nat20 || roll === 20;
const isWorst = ({ nat1, roll }: RollOrSheetCard) => nat1 || roll === 1;

/**
 * The order matters: a best or worst roll wins over `success`, so a 20 with `success` false still
 * gets the star. Null means that no sign is drawn, as for an ordinary roll without a known
 * outcome.
 */
function markOf(card: RollOrSheetCard) {
  const { success } = card;
  if (isBest(card)) return { sign: '★', colour: '#FFD700' };
  if (isWorst(card)) return { sign: '✗', colour: '#ff6b6b' };
  if (success === undefined || success === null) return null;
  return success ? { sign: '✓', colour: '#4ade80' } : { sign: '✗', colour: '#f87171' };
}

/** For example "14 + 3 = 17 vs DC 15". */
function difficultyOf({ roll, modifier, total, dc }: RollOrSheetCard) {
  // A modifier of 0, or none at all, gives the short form, such as "14 vs DC 15".
  if (!modifier) return `${total ?? roll} vs DC ${dc}`;
  // The card's own `total` is preferred, and the sum is worked out only if that is missing. The
  // sign is written apart from the absolute value, so 14 with a modifier of -2 reads "14 - 2 = 12
  // vs DC 10".
  const sum = total ?? (roll ?? 0) + modifier;
  return `${roll} ${modifier > 0 ? '+' : '-'} ${Math.abs(modifier)} = ${sum} vs DC ${dc}`;
}

type Tints = readonly [accent: string, background: string, border: string];

const NEUTRAL: Tints = ['rgba(255,255,255,0.5)', 'rgba(246,176,232,0.08)', 'rgba(246,176,232,0.15)'];

/**
 * Has to test in the same order as `markOf`, or the sign and the card's colours could contradict
 * each other.
 */
function tintsOf(card: RollOrSheetCard): Tints {
  const { success } = card;
  if (isBest(card)) return ['#FFD700', 'rgba(255, 215, 0, 0.1)', 'rgba(255, 215, 0, 0.3)'];
  if (isWorst(card)) return ['#ff6b6b', 'rgba(255, 68, 68, 0.1)', 'rgba(255, 68, 68, 0.3)'];
  if (success === true) return ['#4ade80', 'rgba(74, 222, 128, 0.06)', 'rgba(74, 222, 128, 0.2)'];
  if (success === false) return ['#f87171', 'rgba(248, 113, 113, 0.06)', 'rgba(248, 113, 113, 0.2)'];
  // No outcome is known: background and border are those of a masked card, only the accent is
  // brighter.
  return ['rgba(255,255,255,0.7)', NEUTRAL[1], NEUTRAL[2]];
}

const styles = StyleSheet.create({
  card: { borderRadius: 12, borderWidth: 1 },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  long: { alignItems: 'flex-start' },
  faceButton: { position: 'absolute', left: 12, top: 0, bottom: 0, width: 32 },
  stranger: { width: 32, height: 32, borderRadius: 99, borderWidth: 1.5 },
  body: { flex: 1, minWidth: 0, gap: 3 },
  headline: { ...TEXT_SIZES[15], color: palette.white, fontWeight: '600' },
  quiet: { ...TEXT_SIZES[13], color: palette.whiteAlpha[60], fontWeight: 'normal' },
  detail: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80] },
  breakdown: { ...TEXT_SIZES[11], color: palette.whiteAlpha[60] },
  value: { maxWidth: '45%', alignItems: 'flex-end', gap: 1 },
  roll: { ...TEXT_SIZES[24], fontWeight: 'bold', fontVariant: ['tabular-nums'] },
  mark: TEXT_SIZES[18],
  small: { ...TEXT_SIZES[11], color: palette.whiteAlpha[60], textAlign: 'right', fontVariant: ['tabular-nums'] },
  lucky: { color: '#4ade80', fontWeight: 'bold' },
  unlucky: { color: '#f87171', fontWeight: 'bold' },
});
