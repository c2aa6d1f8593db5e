/*
 * Renders one survey as a pressable row with its length, badges, rating, completion rate and
 * reward. Optional details that are missing are left out, and the title has a variant without a
 * time.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { Survey } from '@/types/earn';
import { RewardTag } from '../RewardTag';
import { offerRowStyles } from './offerRowStyles';

export function SurveyRow({ survey, onPress }: { survey: Survey; onPress: () => void }) {
  const { t } = useTranslation();
  // The zero defaults hide the rating and the completion rate through the `> 0` checks, which
  // yield false rather than a bare 0 that React Native would refuse outside a Text. ratingAvg has
  // no default because toFixed needs a real number: 4.26 from 12 ratings shows as "4.3 (12)".
  const { minutes, top, webcam, ratingAvg, ratingCount = 0, conversionRate = 0, mana } = survey;
  // Zero minutes is treated like a missing length, as it is when surveys are sorted by "quickest".
  const title = minutes ? t('surveys.rowTitle', { minutes }) : t('surveys.rowTitleNoTime');
  return (
    <PressableElement onPress={onPress} style={offerRowStyles.row}>
      <View style={offerRowStyles.tile}>
        <GlyphIcon glyph={['community', 'clipboard-text-outline']} size={28} color={palette.blue[100]} />
      </View>
      <View style={offerRowStyles.words}>
        <View style={offerRowStyles.line}>
          <StyledText size="label" numberOfLines={1} style={styles.title}>
            {title}
          </StyledText>
          {top && <StyledText style={styles.top}>TOP</StyledText>}
          {webcam && <GlyphIcon glyph={['community', 'webcam']} size={16} color={palette.whiteAlpha[70]} />}
        </View>
        <View style={[offerRowStyles.line, styles.meta]}>
          {ratingCount > 0 && ratingAvg !== undefined && (
            <View style={offerRowStyles.line}>
              <GlyphIcon glyph={['community', 'star']} size={14} color={palette.orange[375]} />
              <StyledText size="note">{`${ratingAvg.toFixed(1)} (${ratingCount})`}</StyledText>
            </View>
          )}
          {conversionRate > 0 && (
            <StyledText size="note">{t('surveys.completeRate', { rate: Math.round(conversionRate) })}</StyledText>
          )}
        </View>
      </View>
      <RewardTag text={`+${Math.round(mana)}`} />
    </PressableElement>
  );
}

/**
 * Only the title may shrink, so a long one is cut while the badges beside it keep their size. The
 * rating and completion rate wrap onto separate lines when the row is narrow.
 */
const styles = StyleSheet.create({
  title: { flexShrink: 1 },
  top: {
    ...TEXT_SIZES[11],
    overflow: 'hidden',
    paddingHorizontal: 6,
    borderRadius: 6,
    backgroundColor: palette.green[300],
    color: palette.navy[950],
    fontWeight: 'bold',
  },
  meta: { flexWrap: 'wrap', columnGap: 12 },
});
