import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionPill } from '@/components/kit/ActionPill';
import { palette } from '@/constants/palette';
import { copyText } from '@/helpers/device/copyText';
import { statClipboard } from '@/services/storyline/statClipboard';
import type { StatDefinition } from '@/types/functions';
import type { Storyline } from '@/types/storyline';
import { StatTable } from './StatTable';
import { TabHeader } from './TabHeader';

const COPIED_FOR_MS = 1500;

/** The stats of a story, to be read and taken along. */
export function StatsTab({ storyline: { statSchema, secretMode } }: { storyline: Storyline }) {
  const { t } = useTranslation();
  const [copiedAt, setCopiedAt] = useState(0);
  useEffect(() => {
    if (!copiedAt) return;
    const timer = setTimeout(() => setCopiedAt(0), COPIED_FOR_MS);
    return () => clearTimeout(timer);
  }, [copiedAt]);

  const stats = statSchema ?? [];
  const copy = async () => {
    if (await copyText(statClipboard(stats))) setCopiedAt(Date.now());
  };
  return (
    <View style={styles.pane}>
      <TabHeader glyph={['ion', 'stats-chart-outline']} title={t('storylines.statSchemaTitle')}>
        <ActionPill
          label={t(copiedAt ? 'statSchema.copied' : 'storylines.copySchema')}
          icon={['ion', copiedAt ? 'checkmark' : 'copy-outline']}
          onPress={copy}
        />
      </TabHeader>
      <StatTable
        stats={stats.map(stat => ({ ...stat, description: stat.description ?? '' }))}
        showsInstructions={!secretMode}
        renderType={stat => (
          <>
            {[rangeOf(stat), stat.unit].map(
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

/** "0-100", or "5-∞" where there is no end. */
export const rangeOf = ({ type, min, max }: Pick<StatDefinition, 'type' | 'min' | 'max'>) =>
  type === 'number' && (typeof min === 'number' || typeof max === 'number') ? `${min ?? 0}-${max ?? '∞'}` : null;

const styles = StyleSheet.create({
  pane: { gap: 10, padding: 12 },
  small: { color: palette.whiteAlpha[70], fontSize: 11.5, textAlign: 'center' },
});
