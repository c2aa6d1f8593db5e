/*
 * Summarizes how much media a storyline offers to the storyteller, with one row per character,
 * then rows for backgrounds, illustrations, the soundtrack and the total. The numbers come ready
 * from one helper, and this component decides how to word them and which ones to highlight. Gold
 * marks something that is lacking, such as a character without figures or tracks without notes.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { countMediaOfferedToStoryteller } from '@/helpers/story/mediaPicker';
import type { Storyline } from '@/types/storyline';

export function MediaPickerSummary({ storyline }: { storyline: Partial<Storyline> }) {
  const { t } = useTranslation();
  // The separate background and illustration counts fill their own rows, while `all` holds the
  // figures for the total row and for the background checks.
  const { cast, backgrounds, illustrations, tracks, notes, all, isActive } = countMediaOfferedToStoryteller(storyline);
  // Inside the cast rows, `backgrounds` and `illustrations` are the character's own counts and
  // hide the outer variables of the same name. A character with 3 figures, 0 backgrounds and 2
  // illustrations shows 5, with a line naming 3 figures and 2 illustrations; the zero is dropped.
  // The figure count is named even at 0, since that is what triggers the warning. The background
  // row shows one count but takes its warning from `all`. For the soundtrack, 8 tracks without
  // notes show "0/8" as a warning, and no tracks show the "none" label without one.
  return (
    <Card>
      <View style={styles.row}>
        <StyledText size="title">{t('storylineEdit.mediaPickerSummaryTitle')}</StyledText>
        <StyledText size="label" style={{ color: isActive ? palette.green[350] : palette.gold[500] }}>
          {t(isActive ? 'storylineEdit.mediaPickerSummaryActive' : 'storylineEdit.mediaPickerSummaryInactive')}
        </StyledText>
      </View>
      <StyledText size="note">{t('storylineEdit.mediaPickerSummaryDesc')}</StyledText>
      {cast.map(({ _id, name, figures, backgrounds, illustrations }) => (
        <Row
          key={_id}
          label={name}
          value={figures + backgrounds + illustrations}
          isWarning={!figures}
          about={[
            t('storylineEdit.mediaPickerFgCount', { count: figures }),
            backgrounds > 0 && t('storylineEdit.mediaPickerBgCount', { count: backgrounds }),
            illustrations > 0 && t('storylineEdit.mediaPickerIllCount', { count: illustrations }),
          ]
            .filter(Boolean)
            .join(' · ')}
        />
      ))}
      {!cast.length && <Row isWarning label={t('storylineEdit.mediaPickerNoCast')} />}
      <Row label={t('storylineEdit.mediaPickerBackgrounds')} value={backgrounds} isWarning={!all.backgrounds} />
      {all.backgrounds === 1 && <StyledText size="note">{t('storylineEdit.mediaPickerSingleBackground')}</StyledText>}
      <Row label={t('storylineEdit.mediaPickerIllustrations')} value={illustrations} />
      <Row
        label={t('storylineEdit.mediaPickerSoundtrack')}
        value={tracks ? `${notes}/${tracks}` : t('storylineEdit.mediaPickerNone')}
        isWarning={tracks > 0 && !notes}
        about={tracks > 0 && !notes ? t('storylineEdit.mediaPickerNoNotes') : undefined}
      />
      <View style={styles.line} />
      <Row label={t('storylineEdit.mediaPickerTotal')} value={all.figures + all.backgrounds + all.illustrations} />
      <StyledText size="small">{t('storylineEdit.mediaPickerAiIsolationNote')}</StyledText>
    </Card>
  );
}

interface RowProps {
  label: string;
  /**
   * Left out for rows that are a plain message, such as the one for an empty cast.
   */
  value?: string | number;
  about?: string;
  isWarning?: boolean;
}

function Row({ label, value, about, isWarning = false }: RowProps) {
  // False when there is no warning, which React Native ignores in a style, so the text keeps its
  // usual colour.
  const colour = isWarning && { color: palette.gold[500] };
  // The value is compared with undefined and not tested for truth, because 0 is a count that has
  // to be shown.
  return (
    <View>
      <View style={styles.row}>
        <StyledText size="label" style={[styles.label, colour]}>
          {label}
        </StyledText>
        {value !== undefined && (
          <StyledText size="label" style={colour}>
            {value}
          </StyledText>
        )}
      </View>
      {about && (
        <StyledText size="small" style={colour}>
          {about}
        </StyledText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1 },
  line: { height: 1, backgroundColor: palette.whiteAlpha[10] },
});
