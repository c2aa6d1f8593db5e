/*
 * Shows the title, the summary and the dates of a record in a box with a gradient border. The kind
 * decides which fields are read, and the summary has its placeholders filled in with the viewer
 * and a character before it is shown.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';
import { addLineBreakPoints } from '@/helpers/text/lineBreaks';
import { getLocalisedField, languageOfRecord, replaceUserPlainText, textLanguageProps } from '@/helpers/text/localised';
import { useAppSelector } from '@/redux/store';
import type { DetailKind, DetailRecord } from '@/types/detailPage';
import { formatRecordDates } from './formatRecordDates';
import { GradientBorderBox } from './GradientBorderBox';

interface Props {
  data: DetailRecord;
  kind: DetailKind;
  isWide: boolean;
  /** Whether only the data from the card that the user pressed has loaded so far. */
  isCard?: boolean;
}

export function DescriptionBox({ data, kind, isWide, isCard = false }: Props) {
  const { t } = useTranslation();
  const user = useAppSelector(state => state.auth.user);
  const isStory = kind === 'storyline';
  // A storyline uses its first character, or its first snapshot if there is no such character, and
  // may end up with none. A character record stands for itself.
  const character = isStory ? (data.characters?.[0] ?? data.characterSnapshots?.[0]) : data;
  // A missing summary becomes an empty string, which leaves out the whole block below.
  const summary = getLocalisedField(data, isStory ? 'plotSummary' : 'descriptionSummary') ?? '';
  // Marks the title and summary as being in the record's language. The dates do not get it,
  // because their wording comes from the app's translations.
  const spoken = textLanguageProps(languageOfRecord(data));
  // Replacement runs before the line break points are added, so inserted names pass through that
  // step too. While only card data is there, the dates line holds a single space, which keeps its
  // height and stops the box from growing when the dates arrive.
  return (
    <GradientBorderBox borderRadius={12} gradientColors={DUSK} contentStyle={styles.content} style={styles.box}>
      <Text {...spoken} accessibilityRole="header" aria-level={1} style={[styles.title, isWide && styles.wideTitle]}>
        {getLocalisedField(data, isStory ? 'title' : 'name')}
      </Text>
      {summary !== '' && (
        <Text {...spoken} style={[styles.summary, isWide && styles.wideSummary]}>
          {addLineBreakPoints(replaceUserPlainText(summary, user, character, data.languageCode))}
        </Text>
      )}
      <Text style={styles.dates}>{isCard ? ' ' : formatRecordDates(data, kind, t)}</Text>
    </GradientBorderBox>
  );
}

/**
 * Runs from the top left to the bottom right corner, following the default points of
 * GradientBorderBox.
 */
const DUSK = [palette.blueAlpha[70], palette.blueAlpha[12], palette.salmonAlpha[10], palette.salmonAlpha[60]] as const;

const styles = StyleSheet.create({
  box: { marginBottom: 16 },
  content: { padding: 14 },
  title: {
    ...TEXT_SIZES[24],
    color: palette.white,
    fontFamily: 'Poppins-Bold',
    ...webStyle({ textWrap: 'balance', overflowWrap: 'anywhere' }),
  },
  wideTitle: TEXT_SIZES[28],
  summary: {
    ...TEXT_SIZES[15],
    marginTop: 8,
    color: palette.whiteAlpha[90],
    fontFamily: 'Roboto-Regular',
    ...webStyle({ overflowWrap: 'anywhere', textWrap: 'pretty' }),
  },
  wideSummary: TEXT_SIZES[16],
  dates: { ...TEXT_SIZES[12], marginTop: 12, color: palette.whiteAlpha[60], fontFamily: 'Roboto-Regular' },
});
