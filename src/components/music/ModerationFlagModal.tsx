/*
 * Tells the user which song text or picture was flagged, and for what reason, in a modal rendered
 * through a portal. The `flag` prop alone decides whether it is open: null draws nothing, and both
 * the modal and its button only call `onClose`, so the parent has to clear the flag. The flag's
 * fields are first turned into display strings, then laid out as labelled facts, category chips, a
 * reason and a hint.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { FramedCard } from '@/components/kit/look/FramedCard';
import { AnimatedModal } from '@/components/kit/modal/AnimatedModal';
import { PillButton } from '@/components/kit/PillButton';
import { Portal } from '@/components/layout/Portal';
import { LAYER_Z_INDEXES } from '@/constants/layers';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import type { ModerationFlag } from '@/services/music/moderationFlag';

/**
 * Category names mapped to translation key endings, so `sexual/minors` reads
 * `music.moderation.category.sexualMinors`. A category without an entry is shown as its raw name.
 * The lookup uses `Object.hasOwn`, so a name such as `constructor` is not mistaken for an entry.
 */
const CATEGORIES = {
  sexual: 'sexual',
  'sexual/minors': 'sexualMinors',
  hate: 'hate',
  harassment: 'harassment',
  'violence/graphic': 'violenceGraphic',
  'self-harm': 'selfHarm',
  illicit: 'illicit',
} as const;

export function ModerationFlagModal({ flag, onClose }: { flag: ModerationFlag | null; onClose: () => void }) {
  const { t } = useTranslation();
  // Comes after the hook, so the hook order stays the same whether or not there is a flag.
  if (!flag) return null;
  // `reason` wins over `message` when both are filled, and only one of them is shown.
  const { type, value, categories = [], reason, message, track } = flag;
  const title = t('music.moderation.blockedTitle');
  // For an image the value is ignored. For other types an empty or missing value falls back to the
  // general wording instead of showing empty quotes.
  const flagged =
    type === 'image' ? t('music.moderation.flaggedImage') : value ? `“${value}”` : t('music.moderation.flaggedText');
  // The chips' non-null assertion relies on this filter: `['hate', '', null]` leaves `['hate']`.
  // When nothing is left, the whole chip row is dropped.
  const named = categories.filter(category => category !== null && category !== '');
  return (
    <Portal layer={LAYER_Z_INDEXES.raisedSheet}>
      <AnimatedModal modal={{ onClose }} label={title} style={styles.area}>
        <FramedCard frame={gradients.pinkNavyBlue} style={styles.card} contentStyle={styles.content}>
          <View role="alert" style={styles.words}>
            <Ionicons aria-hidden name="shield-half" size={40} color={palette.pink[250]} style={styles.sign} />
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            {Boolean(track?.songTitle) && (
              <Fact name={t('music.moderation.trackLabel')} value={track!.songTitle!} lines={2} />
            )}
            <Fact name={t('music.moderation.flaggedLabel')} value={flagged} lines={3} />
            {named.length > 0 && (
              <View style={styles.chips}>
                {named.map(category => (
                  <Text key={category} style={styles.chip}>
                    {Object.hasOwn(CATEGORIES, category!)
                      ? t(`music.moderation.category.${CATEGORIES[category as keyof typeof CATEGORIES]}`)
                      : category}
                  </Text>
                ))}
              </View>
            )}
            {Boolean(reason || message) && <Text style={styles.text}>{reason || message}</Text>}
            <Text style={styles.hint}>{t('music.moderation.editHint')}</Text>
          </View>
          <PillButton label={t('common.gotIt')} onPress={onClose} />
        </FramedCard>
      </AnimatedModal>
    </Portal>
  );
}

/**
 * Longer values are cut off after `lines` lines, which keeps a long flagged text from filling the
 * card.
 */
const Fact = ({ name, value, lines }: { name: string; value: string; lines: number }) => (
  <View>
    <Text style={styles.name}>{name}</Text>
    <Text numberOfLines={lines} style={styles.text}>
      {value}
    </Text>
  </View>
);

/**
 * The chip hides its overflow because iOS otherwise paints a Text background past its rounded
 * corners.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: { width: '100%', maxWidth: 340, flexShrink: 1 },
  content: { gap: 20, padding: 20 },
  words: { gap: 12 },
  sign: { alignSelf: 'center' },
  title: { ...TEXT_STYLES.title, textAlign: 'center' },
  name: { ...TEXT_SIZES[13], color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
  text: { ...TEXT_SIZES[15], color: palette.white, fontFamily: 'Roboto-Regular' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    ...TEXT_SIZES[12],
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: palette.deepRedAlpha[100],
    color: palette.white,
    fontFamily: 'Roboto-Medium',
  },
  hint: { ...TEXT_SIZES[13], color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
});
