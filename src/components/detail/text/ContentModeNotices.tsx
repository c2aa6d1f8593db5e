/*
 * Shows up to three notes about a record: that it uses advanced mode, that it is secret, and that
 * its language differs from the app's. ContentModeNotices decides which apply and translates their
 * words, and Note only lays them out.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import type { DetailKind, DetailRecord } from '@/types/detailPage';
import type { Glyph } from '@/types/glyph';
import { isOwner } from '../actions/detailMenuOptions';

interface NoteProps {
  glyph: Glyph;
  color: string;
  ground: string;
  title: string;
  text: string;
}

interface Props {
  kind: DetailKind;
  /**
   * The user id is needed solely for the ownership test that picks the hint for secret mode.
   */
  record: Pick<DetailRecord, '_userId' | 'advancedMode' | 'secretMode' | 'languageCode'>;
}

export function ContentModeNotices({ kind, record }: Props) {
  const { t, i18n } = useTranslation();
  const viewer = useAppSelector(({ auth }) => auth.user);
  const { advancedMode, secretMode, languageCode } = record;
  // A record without a language code counts as not translated. The codes are compared exactly, so
  // "pt" and "pt-BR" are different languages here.
  const isTranslated = languageCode && languageCode !== i18n.language;
  // The notes are independent, so several can show at once, in this order. Translation keys are
  // built from the kind, for example "characters.advancedMode", so each kind needs its own full
  // set. An owner reads a different hint for secret mode than other viewers do. If a language has
  // no translated name, its code is shown instead.
  return (
    <View style={styles.notes}>
      {advancedMode && (
        <Note
          glyph={['community', 'auto-fix']}
          color={palette.blue[100]}
          ground={palette.blueAlpha[10]}
          title={t(`${kind}s.advancedMode`)}
          text={t(`${kind}s.advancedModeHint`)}
        />
      )}
      {secretMode && (
        <Note
          glyph={['ion', 'eye-off-outline']}
          color={palette.orange[450]}
          ground={palette.orangeAlpha[20]}
          title={t(`${kind}s.secretMode`)}
          text={t(`${kind}s.${isOwner(viewer, record) ? 'secretModeOwnerHiddenHint' : 'secretModeHint'}`)}
        />
      )}
      {isTranslated && (
        <Note
          glyph={['material', 'translate']}
          color={palette.cyan[300]}
          ground={palette.blueAlpha[10]}
          title={t(`${kind}s.translatedContent`)}
          text={t(`${kind}s.translatedContentHint`, {
            language: t(`common.languages.${languageCode}`, languageCode),
          })}
        />
      )}
    </View>
  );
}

/**
 * The column of words takes the width left by the icon, so long text wraps beside the icon and
 * does not push past the edge.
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

const styles = StyleSheet.create({
  notes: { gap: 8, paddingHorizontal: 12, paddingBottom: 8 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 8 },
  words: { flex: 1, gap: 2 },
  title: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Medium' },
  text: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Regular' },
});
