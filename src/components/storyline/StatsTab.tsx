/*
 * Shows a storyline's stat schema as a table, with a button that copies it as text. StatTable
 * draws the common fields, and the code here supplies the small lines under each type: range, unit
 * and default value.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionPill } from '@/components/kit/ActionPill';
import { useCopyToClipboard } from '@/components/kit/useCopyToClipboard';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatStatsForClipboard } from '@/helpers/story/statClipboard';
import type { StatDefinition } from '@/types/functions';
import type { Storyline } from '@/types/storyline';
import { StatTable } from './StatTable';
import { TabHeader } from './TabHeader';

/**
 * With secretMode set, the table leaves out the instructions, while names, descriptions and types
 * still show.
 */
export function StatsTab({ storyline: { statSchema, secretMode } }: { storyline: Storyline }) {
  const { t } = useTranslation();
  const { isCopied, copy } = useCopyToClipboard();
  // A missing schema counts as an empty list, so the table has just its header row. The table gets
  // shallow copies in which a missing description becomes an empty string, and StatTable draws no
  // line for that.
  const stats = statSchema ?? [];
  // Only undefined and null count as no default, so 0 and false are still shown, and String()
  // turns them into text. A number stat with just a maximum of 10 gives the range "0-10"; one
  // without limits, or of another type, gives null and no line.
  return (
    <View style={styles.pane}>
      <TabHeader glyph={['ion', 'stats-chart-outline']} title={t('storylines.statSchemaTitle')}>
        <ActionPill
          label={t(isCopied ? 'statSchema.copied' : 'storylines.copySchema')}
          icon={['ion', isCopied ? 'checkmark' : 'copy-outline']}
          onPress={() => copy(formatStatsForClipboard(stats))}
        />
      </TabHeader>
      <StatTable
        stats={stats.map(stat => ({ ...stat, description: stat.description ?? '' }))}
        showsInstructions={!secretMode}
        renderType={stat => (
          <>
            {[formatStatRange(stat), stat.unit].map(
              (text, i) =>
                text && (
                  <Text key={i} style={styles.small}>
                    {text}
                  </Text>
                ),
            )}
            {stat.defaultValue !== undefined && stat.defaultValue !== null && (
              <Text style={styles.small}>{t('storylines.statDefault', { value: String(stat.defaultValue) })}</Text>
            )}
          </>
        )}
      />
    </View>
  );
}

/** Text such as "0-100", or "5-∞" without a maximum. */
export const formatStatRange = ({ type, min, max }: Pick<StatDefinition, 'type' | 'min' | 'max'>) =>
  type === 'number' && (typeof min === 'number' || typeof max === 'number') ? `${min ?? 0}-${max ?? '∞'}` : null;

const styles = StyleSheet.create({
  pane: { gap: 10, padding: 12 },
  small: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70], textAlign: 'center' },
});
