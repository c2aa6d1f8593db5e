/*
 * Shows how ready a storyline is for visual novel display, as a coloured percentage bar followed
 * by picture counts. All figures come from calculateVisualNovelReadiness, which runs again on each
 * render. With characters, each gets a row, followed by one for the backgrounds; without them, one
 * line gives the foreground and background totals.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { highContrastFillProps } from '@/components/kit/look/highContrastMarkers';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { calculateVisualNovelReadiness } from '@/helpers/story/visualNovelReadiness';
import type { Storyline } from '@/types/storyline';

/**
 * Both the number after the slash and the bound for green: 9/10 is gold, 10/10 is green, and a
 * higher count shows uncapped as 12/10. It isn't passed to the calculation, so changing it moves
 * labels and colours but not the percentage.
 */
const ENOUGH = 10;
const colourOf = (isEnough: boolean) => ({ color: isEnough ? palette.green[350] : palette.gold[600] });

export function VisualNovelReadinessCard({ storyline }: { storyline: Partial<Storyline> }) {
  const { t } = useTranslation();
  const { totalPercent, characterBreakdown, backgroundCount, foregroundCount, maxForeground, hasCharacters } =
    calculateVisualNovelReadiness(storyline);
  // Both bounds are inclusive: 80 is green, 79 and 50 are gold, 49 is red.
  const colour = totalPercent >= 80 ? palette.green[350] : totalPercent >= 50 ? palette.gold[600] : palette.red[275];
  return (
    <Card title={t('storylineEdit.vnReadiness')}>
      <StyledText size="note">{t('storylineEdit.vnReadinessTip')}</StyledText>
      <View style={styles.line}>
        <View style={styles.track}>
          <View
            {...highContrastFillProps}
            style={[styles.fill, { width: `${totalPercent}%`, backgroundColor: colour }]}
          />
        </View>
        <StyledText size="label">{`${totalPercent}%`}</StyledText>
      </View>
      {hasCharacters ? (
        <>
          {characterBreakdown.map(({ name, count }, i) => (
            <Row key={i} label={name} count={count} />
          ))}
          <Row label={t('storylineEdit.backgrounds')} count={backgroundCount} />
          <StyledText size="note">{t('storylineEdit.vnCharacterForegroundNote')}</StyledText>
        </>
      ) : (
        <StyledText>
          {t('storylineEdit.vnForegrounds', { count: foregroundCount, max: maxForeground })}
          {' · '}
          {t('storylineEdit.vnBackgrounds', { count: backgroundCount, max: ENOUGH })}
        </StyledText>
      )}
    </Card>
  );
}

const Row = ({ label, count }: { label: string; count: number }) => (
  <View style={styles.row}>
    <StyledText numberOfLines={1} style={styles.label}>
      {label}
    </StyledText>
    <StyledText size="label" style={colourOf(count >= ENOUGH)}>{`${count}/${ENOUGH}`}</StyledText>
  </View>
);

/**
 * The track hides its overflow, so the square fill is clipped to the rounded ends.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  track: { flex: 1, height: 8, borderRadius: 99, overflow: 'hidden', backgroundColor: palette.whiteAlpha[10] },
  fill: { height: 8 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { flexShrink: 1 },
});
