/*
 * Stacks up to three notes about a storyline: advanced mode, secret mode and a language other than
 * the reader's. Each depends on its own condition, so they can appear together, in a fixed order.
 * `PlotNotes` chooses the icon, colours and wording, and `Note` only lays them out.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { isOwner } from '@/components/detail/menuOptions';
import { GlyphIcon } from '@/components/kit/Glyph';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import type { Glyph } from '@/types/glyph';
import type { Storyline } from '@/types/storyline';

interface NoteProps {
  glyph: Glyph;
  color: string;
  ground: string;
  title: string;
  text: string;
}

/** What somebody should know about the plot that they read. */
export function PlotNotes({ storyline }: { storyline: Storyline }) {
  const { t, i18n } = useTranslation();
  // Needed only to word the secret mode note, which tells the owner something different from other
  // readers.
  const viewer = useAppSelector(({ auth }) => auth.user);
  const { advancedMode, secretMode, languageCode } = storyline;
  // A storyline without a language code gets no translation note, since there is nothing to
  // compare or to name.
  const isTranslated = languageCode && languageCode !== i18n.language;
  // In the translation note, the second argument of the inner `t` is its default value: a language
  // code with no entry under `common.languages` is shown as the code itself.
  return (
    <View style={styles.notes}>
      {advancedMode && (
        <Note
          glyph={['community', 'auto-fix']}
          color={palette.blue[100]}
          ground={palette.blueAlpha[10]}
          title={t('storylines.advancedMode')}
          text={t('storylines.advancedModeHint')}
        />
      )}
      {secretMode && (
        <Note
          glyph={['ion', 'eye-off-outline']}
          color={palette.orange[450]}
          ground={palette.orangeAlpha[20]}
          title={t('storylines.secretMode')}
          text={t(isOwner(viewer, storyline) ? 'storylines.secretModeOwnerHiddenHint' : 'storylines.secretModeHint')}
        />
      )}
      {isTranslated && (
        <Note
          glyph={['material', 'translate']}
          color={palette.cyan[300]}
          ground={palette.blueAlpha[10]}
          title={t('storylines.translatedContent')}
          text={t('storylines.translatedContentHint', {
            language: t(`common.languages.${languageCode}`, languageCode),
          })}
        />
      )}
    </View>
  );
}

/**
 * `color` tints only the icon and `ground` only the background. The texts keep fixed light
 * colours, so a new ground has to be dark or faint enough for them to stay readable.
 */
const Note = ({ glyph, color, ground, title, text }: NoteProps) => (
  <View style={[styles.note, { backgroundColor: ground }]}>
    <GlyphIcon glyph={glyph} size={20} color={color} />
    <View style={styles.words}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  </View>
);

/**
 * `words` takes the width left beside the icon, which makes long hints wrap inside the note.
 */
const styles = StyleSheet.create({
  notes: { gap: 8, paddingHorizontal: 12, paddingBottom: 8 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 10 },
  words: { flex: 1, gap: 2 },
  title: { color: palette.white, fontFamily: 'Roboto-Medium', fontSize: 14 },
  text: { color: palette.whiteAlpha[80], fontFamily: 'Roboto-Regular', fontSize: 13, lineHeight: 18 },
});
