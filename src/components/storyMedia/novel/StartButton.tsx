/*
 * Draws the main button of a novel, whose text, colours and action follow the reading status. A
 * new novel shows its number of chapters, one under way shows position and percentage, and a
 * finished one leads on to the story. The status is derived from visit on each render, so nothing
 * has to be kept in step.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { highContrastFillProps } from '@/components/kit/look/highContrastMarkers';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { getPercentRead, getReadingStatus, type ReadingProgress } from '@/services/novel/readingProgress';

interface Props {
  visit: ReadingProgress;
  onStart: () => void;
  /** Opens the story itself, after the novel has ended. */
  onJourney: () => void;
}

export function StartButton({ visit, onStart, onJourney }: Props) {
  const { t } = useTranslation();
  // Here count is the number of chapters and last a chapter index from 0. With last 2 and count 8,
  // the button reads 3/8.
  const { count, last } = visit;
  const progress = getReadingStatus(visit);
  const world = t('visualNovel.experienceWorld');
  // The keys are the possible reading statuses, so a further status needs an entry here.
  const labels = {
    new: `${t('visualNovel.start')} - ${world}`,
    underWay: `${t('visualNovel.continue')} - ${world}`,
    done: t('visualNovel.startJourney'),
  };
  const isUnderWay = progress === 'underWay';
  // Without chapters the button is disabled and dimmed, and the number is left out instead of
  // showing 0. A finished novel calls onJourney; both other states call onStart.
  return (
    <PressableElement
      disabled={!count}
      onPress={progress === 'done' ? onJourney : onStart}
      style={[styles.rim, progress === 'done' && styles.done, !count && styles.off]}
    >
      <View style={[styles.face, !isUnderWay && styles.centred]}>
        <Text style={styles.label}>{labels[progress]}</Text>
        {progress === 'new' && count > 0 && (
          <Text
            style={styles.text}
          >{`${count} ${t(count === 1 ? 'visualNovel.chapter' : 'visualNovel.chapters')}`}</Text>
        )}
        {progress === 'done' && <Text style={styles.text}>{t('visualNovel.allChaptersCompleted')}</Text>}
        {isUnderWay && (
          <>
            <View style={styles.row}>
              <Text style={styles.text}>{`${last + 1}/${count} ${t('visualNovel.chapters')}`}</Text>
              <Text style={styles.text}>{getPercentRead(visit)}%</Text>
            </View>
            <View style={styles.track}>
              <View {...highContrastFillProps} style={[styles.fill, { width: `${getPercentRead(visit)}%` }]} />
            </View>
          </>
        )}
      </View>
    </PressableElement>
  );
}

/**
 * The rim is a gradient seen through 2 px of padding. The face has a radius of 20 - 2 so that its
 * corners run parallel to the outer ones. The done style comes after rim in the style array and
 * replaces the gradient.
 */
const styles = StyleSheet.create({
  rim: { padding: 2, borderRadius: 20, ...gradientStyle('to right', '#5B2BC4', '#C42B9C') },
  done: gradientStyle('to right', palette.pink[250], palette.pink[400]),
  off: { opacity: 0.5 },
  face: { gap: 4, paddingVertical: 14, paddingHorizontal: 18, borderRadius: 20 - 2, backgroundColor: '#1D1033' },
  centred: { alignItems: 'center' },
  label: { ...TEXT_SIZES[16], color: palette.white, fontWeight: 'bold', textAlign: 'center' },
  text: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80], fontVariant: ['tabular-nums'] },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  track: { height: 3, marginTop: 2, overflow: 'hidden', borderRadius: 99, backgroundColor: palette.whiteAlpha[20] },
  fill: { height: '100%', backgroundColor: '#4CAF50' },
});
