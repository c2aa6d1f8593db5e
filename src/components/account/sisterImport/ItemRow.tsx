/*
 * Draws one entry of the import list: a picture, its texts and, at the end, an import button or a
 * status chip. canImport chooses between the two, so they never appear together. The wording comes
 * from importItemTexts, and the row has no state: a press goes to onImport, and the parent reports
 * progress back through isBusy.
 */
import noPicture from '@assets/ProfileBlueWhite.png';
import { StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { Glyph } from '@/types/glyph';
import { canImport, type SisterItem, type SisterItemStatus, type SisterKind } from '@/types/sisterImport';
import { describeImportItemStatus, formatImportItemSubtitle, type TranslateWithEditionName } from './importItemTexts';

interface Props {
  kind: SisterKind;
  item: SisterItem;
  t: TranslateWithEditionName;
  /**
   * The panel sets this for a single request on this item and for a bulk request, so during the
   * latter each row with a button shows as busy.
   */
  isBusy: boolean;
  onImport: () => void;
}

/**
 * Also used by the bulk button in ImportHeader, so that both kinds of import button match. The
 * const assertion keeps the type a fixed pair of colours instead of an array of any length.
 */
export const IMPORT_BUTTON_COLOURS = { fill: [palette.purple[650], palette.purple[475]] as const };

/**
 * Statuses without an entry, such as mirrored, skipped and failed, get no chip and are explained
 * by the note alone. archived, noProfile, needsStory and needsTarget have both a chip and a note.
 * The icon names belong to the community set; they are plain strings cast to Glyph when drawn, so
 * the compiler does not check their spelling.
 */
const CHIPS: Partial<Record<SisterItemStatus, { text: string; icon: string; color: string }>> = {
  imported: { text: 'sisterImport.chips.imported', icon: 'check-circle', color: palette.limeAlpha[100] },
  queued: { text: 'sisterImport.chips.queued', icon: 'clock-outline', color: palette.whiteAlpha[70] },
  running: { text: 'sisterImport.chips.running', icon: 'progress-download', color: palette.whiteAlpha[70] },
  archived: { text: 'sisterImport.chips.archived', icon: 'snowflake', color: palette.whiteAlpha[70] },
  needsStory: { text: 'sisterImport.chips.needsStory', icon: 'book-off-outline', color: palette.whiteAlpha[70] },
  needsTarget: { text: 'sisterImport.chips.needsTarget', icon: 'book-off-outline', color: palette.whiteAlpha[70] },
  noProfile: { text: 'sisterImport.chips.noProfile', icon: 'account-off-outline', color: palette.whiteAlpha[70] },
};

export function ItemRow({ kind, item, t, isBusy, onImport }: Props) {
  // The fallback title applies to undefined only; an empty string would be kept.
  const { title = t('sisterImport.untitled'), cover, status, category } = item;
  const chip = CHIPS[status];
  // Can be an empty string, which is why the note is rendered behind a Boolean check.
  const note = describeImportItemStatus(t, item);
  // Likes and saves can hold both stories and characters, so the category decides there: a liked
  // character gets a round picture, a liked story a square one with rounded corners.
  const isRound = kind === 'characters' || kind === 'follows' || category === 'character';
  // Governs the end of the row as well as the fading below. An imported item has no button when
  // canImport rejects it, yet its picture keeps full opacity.
  const isOpen = canImport(item);
  // Entries that can't be imported have a faded picture. Their text is not faded, so that it stays legible.
  const isAway = !isOpen && status !== 'imported';
  // The label is the same on all rows of a tab, so the title is added to the spoken text to tell
  // the buttons apart.
  const word = t(kind === 'follows' ? 'sisterImport.buttons.follow' : 'sisterImport.buttons.import');
  return (
    <View style={styles.row}>
      <View style={[styles.thumb, isRound && styles.round, isAway && styles.faded]}>
        <Picture
          source={cover ?? noPicture}
          contentFit={cover ? 'cover' : 'contain'}
          contentPosition={cover ? 'top' : 'center'}
          style={cover ? styles.whole : styles.sign}
        />
      </View>
      <View style={styles.words}>
        <Text numberOfLines={1} style={[styles.title, isAway && styles.quiet]}>
          {title}
        </Text>
        <Text numberOfLines={2} style={styles.subtitle}>
          {formatImportItemSubtitle(t, kind, item)}
        </Text>
        {Boolean(note) && (
          <Text numberOfLines={2} style={styles.note}>
            {note}
          </Text>
        )}
      </View>
      {isOpen ? (
        <PillButton
          {...IMPORT_BUTTON_COLOURS}
          height={44}
          label={word}
          spoken={`${word} ${title}`}
          busy={isBusy}
          onPress={onImport}
        />
      ) : (
        chip && (
          <View style={styles.chip}>
            <GlyphIcon glyph={['community', chip.icon] as Glyph} size={16} color={chip.color} />
            <Text style={[styles.state, { color: chip.color }]}>{t(chip.text)}</Text>
          </View>
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 76,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
  faded: { opacity: 0.6 },
  thumb: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: palette.navy[650],
  },
  round: { borderRadius: 99 },
  whole: { width: 52, height: 52 },
  sign: { width: 26, height: 26 },
  words: { flex: 1, gap: 2 },
  title: { ...TEXT_SIZES[15], color: palette.white, fontFamily: 'Roboto-Bold' },
  quiet: { color: palette.blueGray[200] },
  subtitle: { ...TEXT_SIZES[13], color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
  note: { ...TEXT_SIZES[13], color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
  chip: { maxWidth: 110, flexDirection: 'row', alignItems: 'center', gap: 5 },
  state: { ...TEXT_SIZES[13], flexShrink: 1, fontFamily: 'Roboto-Medium' },
});
