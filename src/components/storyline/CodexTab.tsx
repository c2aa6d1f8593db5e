/*
 * Lists the codex of a storyline, narrowed to a chosen category, and ends with a summary row for
 * characters that are still locked. `createCodexView` turns the raw codex and the category into
 * the count, the tabs and the entries that are drawn. The choice itself lives in the parent: a tab
 * press goes out through `onCategory` and comes back as `category`. Each `Entry` then decides
 * whether to reveal its content or only a locked hint.
 */
import unknownFace from '@assets/mystery-character-square.webp';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CategoryTabs } from '@/components/gameFunctions/codex/CategoryTabs';
import { GlyphIcon } from '@/components/kit/Glyph';
import { CROP_POSITION_FOR_FACES } from '@/components/kit/look/facePosition';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { getLocalisedField, replaceUserPlainText } from '@/helpers/text/localised';
import { useAppSelector } from '@/redux/store';
import { createCodexView, getCodexCategoryIcon } from '@/services/storyline/codexView';
import type { CodexCategory, CodexEntry } from '@/types/functions';
import type { Glyph } from '@/types/glyph';
import type { Storyline } from '@/types/storyline';
import { TabHeader } from './TabHeader';

interface Props {
  storyline: Storyline;
  /**
   * `null` means that no single category is chosen.
   */
  category: CodexCategory | null;
  onCategory: (category: CodexCategory | null) => void;
}

/**
 * Caps the faces drawn and not the number told: with 8 locked characters the row shows 5 faces,
 * while its text still says 8.
 */
const MAX_FACES = 5;

export function CodexTab({ storyline, category, onCategory }: Props) {
  const { t } = useTranslation();
  const { count, categories, entries } = createCodexView(storyline.codex, category);
  // A missing count is treated as 0, which leaves out the summary row.
  const hidden = storyline.codexLockedCharacterCount ?? 0;
  // The tabs appear from two categories up, as one alone offers no choice. Entries are keyed by
  // index, which suffices while `Entry` keeps no local state; a `useState` added there would stay
  // with the position and not with the entry when the list changes.
  return (
    <View style={styles.pane}>
      <TabHeader glyph={['ion', 'book-outline']} title={t('storylines.codexTitle')}>
        <Text style={styles.text}>{t('storylines.codexEntryCount', { n: count })}</Text>
      </TabHeader>
      {categories.length > 1 && (
        <CategoryTabs categories={categories} value={category} all={t('storylines.codexAll')} onChange={onCategory} />
      )}
      {entries.map((entry, i) => (
        <Entry key={i} entry={entry} storyline={storyline} />
      ))}
      {hidden > 0 && (
        <View style={[styles.entry, styles.locked]}>
          <View style={styles.faces}>
            {Array.from({ length: Math.min(hidden, MAX_FACES) }, (_, i) => (
              <Picture key={i} source={unknownFace} style={[styles.hiddenFace, i > 0 && styles.overlapping]} />
            ))}
          </View>
          <Text style={[styles.text, styles.words]}>{t('storylines.codexLockedCharacters', { n: hidden })}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * Renders either a locked placeholder or the full entry with its tags, description and links to
 * the characters attached to it. Both hooks run before the early return because React needs the
 * same hooks in the same order on each render, and `unlockable` may change between renders.
 */
function Entry({ entry, storyline }: { entry: CodexEntry; storyline: Storyline }) {
  const { t } = useTranslation();
  const user = useAppSelector(({ auth }) => auth.user);
  // Leaves before the title, description or assets are read, so a locked entry gives none of them
  // away.
  if (entry.unlockable) {
    return (
      <View style={[styles.entry, styles.locked]}>
        <GlyphIcon glyph={['ion', 'lock-closed-outline']} size={18} color={palette.whiteAlpha[70]} />
        <View style={styles.words}>
          <Text style={styles.title}>???</Text>
          <Text style={styles.text}>{t('storylines.codexLockedHint')}</Text>
        </View>
      </View>
    );
  }
  // Supplies the character for the placeholders in the description. The snapshot steps in when
  // `characters` is missing and also when it is empty, since index 0 is undefined in both cases.
  const character = storyline.characters?.[0] ?? storyline.characterSnapshots?.[0];
  // Filters and maps in one pass. An asset of another type, or one without a snapshot, yields
  // `[]`, which `flatMap` flattens to nothing: two characters and one image give two people. No
  // assets give an empty list, and the chips are left out.
  const people = (entry.assets ?? []).flatMap(asset => (asset.type === 'character' && asset.characterSnapshot) || []);
  return (
    <View style={styles.entry}>
      <GlyphIcon glyph={getCodexCategoryIcon(entry.category)} size={18} color={palette.blue[100]} />
      <View style={styles.words}>
        <View style={styles.titleRow}>
          <Text style={styles.title}>{entry.title}</Text>
          {entry.writable && <Tag glyph={['ion', 'sync']} label={t('codex.liveTag')} color="#4ade80" />}
          {entry.spoiler && <Tag label={t('storylines.codexSpoiler')} color={palette.orange[375]} />}
        </View>
        {Boolean(entry.description) && (
          <Text style={styles.text}>
            {replaceUserPlainText(entry.description, user, character, storyline.languageCode)}
          </Text>
        )}
        {people.length > 0 && (
          <View style={styles.chips}>
            {people.map(person => (
              <PressableElement key={person._id} hitSlop={6} href={`/characters/${person._id}`} style={styles.chip}>
                <Picture
                  source={person.cover?.url ?? unknownFace}
                  contentFit="cover"
                  contentPosition={CROP_POSITION_FOR_FACES}
                  style={styles.face}
                />
                <Text style={styles.chipText}>{getLocalisedField(person, 'name')}</Text>
              </PressableElement>
            ))}
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * One colour is used for border, icon and text, so a caller sets the whole look of a tag with it.
 */
const Tag = ({ glyph, label, color }: { glyph?: Glyph; label: string; color: string }) => (
  <View style={[styles.tag, { borderColor: color }]}>
    {glyph && <GlyphIcon glyph={glyph} size={10} color={color} />}
    <Text style={[styles.tagText, { color }]}>{label}</Text>
  </View>
);

/**
 * A chip is 32 high and its `hitSlop` adds 6 above and below, which makes a touch height of 44. In
 * the locked row each face after the first moves 8 to the left, so five faces of 26 take 26 + 4 ×
 * 18 = 98 in width.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 11,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[8],
  },
  chipText: { ...TEXT_SIZES[13], color: palette.whiteAlpha[90], fontFamily: 'Roboto-Medium' },
  pane: { gap: 10, padding: 12 },
  entry: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: palette.whiteAlpha[4],
  },
  locked: {
    alignItems: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.transparent,
  },
  words: { flex: 1, gap: 4 },
  titleRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  title: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Medium' },
  text: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Regular' },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 6,
    borderWidth: 1,
  },
  tagText: { ...TEXT_SIZES[11], fontFamily: 'Roboto-Bold' },
  face: { width: 22, height: 22, borderRadius: 6 - 1 },
  faces: { flexDirection: 'row' },
  hiddenFace: { width: 26, height: 26, borderRadius: 99, borderWidth: 1, borderColor: palette.navy[900] },
  overlapping: { marginLeft: -8 },
});
