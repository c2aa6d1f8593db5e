/*
 * Shows how far the translation of a storyline has come: the number of languages, the status, a
 * progress bar, the model and the last check. It keeps no state of its own and renders whatever
 * run it is given.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useTranslation } from 'react-i18next';
import { type DimensionValue, StyleSheet, Text, View } from 'react-native';
import { highContrastFillProps } from '@/components/kit/look/highContrastMarkers';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { timeAgo } from '@/helpers/text/dates';
import { startCase } from '@/helpers/text/words';
import type { Storyline } from '@/types/storyline';

/**
 * The prop is renamed to run because the run has a progress field of its own, which is read below.
 */
export function TranslationBox({ progress: run }: { progress: Storyline['translationProgress'] }) {
  const { t } = useTranslation();
  // The box disappears once the run is completed. Any other status, including a failed one, still
  // shows it.
  if (!run || run.status === 'completed') return null;
  const { languageCodes = [], status = '', progress, model, pollCount, lastPolledAt } = run;
  // Compared with undefined so that a count of 0 is still shown. The leading space separates it
  // from the model name, and the trim below removes that space when there is no model.
  const polled = pollCount === undefined ? '' : ` (${t('common.pollCount', { count: pollCount })})`;
  // The progress is printed as text and also used as the width of the bar, so it has to be a valid
  // width: "45%" fills 45% of the track. Without a value the bar is empty, and the filter leaves
  // no stray space after the status.
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <MaterialIcons name="translate" size={18} color={palette.blue[100]} />
        <Text style={styles.title}>{t('common.translatingLanguages', { count: languageCodes.length })}</Text>
        <Text style={styles.small}>{[startCase(status), progress].filter(Boolean).join(' ')}</Text>
      </View>
      <View style={styles.track}>
        <View {...highContrastFillProps} style={[styles.fill, { width: (progress ?? 0) as DimensionValue }]} />
      </View>
      <View style={styles.row}>
        <Text style={[styles.small, styles.grow]}>{`${model ?? ''}${polled}`.trim()}</Text>
        {lastPolledAt && <Text style={styles.small}>{t('common.lastChecked', { time: timeAgo(lastPolledAt) })}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, marginBottom: 16, padding: 12, borderRadius: 8, backgroundColor: palette.blueAlpha[8] },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...TEXT_SIZES[13], flex: 1, color: palette.white, fontFamily: 'Roboto-Medium' },
  small: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70], fontFamily: 'Roboto-Regular' },
  grow: { flex: 1 },
  track: { height: 6, overflow: 'hidden', borderRadius: 99, backgroundColor: palette.whiteAlpha[12] },
  fill: { height: 6, borderRadius: 99, backgroundColor: palette.blue[100] },
});
