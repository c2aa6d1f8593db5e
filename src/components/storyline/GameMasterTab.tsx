/*
 * Presents the game master configuration saved with a storyline: name and version, whether the
 * mode can be switched off, and then the optional parts, which are a recommended model, a guide
 * and a table of stats. It renders nothing without a configuration.
 */
import { StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { Glyph } from '@/types/glyph';
import type { Storyline } from '@/types/storyline';
import { StatTable } from './StatTable';
import { TabHeader } from './TabHeader';

/**
 * Reads the snapshot on the storyline and loads nothing itself. A configuration without a version
 * is titled as `v1`. `statSchema` has to be an array, as its length is read unconditionally; an
 * empty one drops the table.
 */
export function GameMasterTab({ storyline: { dmConfigSnapshot: config, dmMode } }: { storyline: Storyline }) {
  if (!config) return null;
  // Any value but `required`, a missing one included, is presented as optional. Icon, background
  // and wording all follow this one flag and so cannot disagree.
  const isRequired = dmMode === 'required';
  return (
    <View style={styles.pane}>
      <TabHeader glyph={['community', 'wizard-hat']} title={`${config.name} v${config.version ?? 1}`} />
      <Fact
        glyph={['ion', isRequired ? 'lock-closed' : 'toggle']}
        ground={isRequired ? palette.pinkAlpha[15] : palette.blueAlpha[10]}
        label="DM Mode"
        value={isRequired ? 'Required — always enabled' : 'Optional — toggle on/off'}
      />
      {config.recommendedLlmName && (
        <Fact
          glyph={['ion', 'hardware-chip-outline']}
          ground={palette.whiteAlpha[4]}
          label="Recommended Model"
          value={config.recommendedLlmName}
        />
      )}
      {config.guide && (
        <CustomMarkdown simple fontSize={14}>
          {config.guide}
        </CustomMarkdown>
      )}
      {config.statSchema.length > 0 && <StatTable stats={config.statSchema} />}
    </View>
  );
}

const Fact = ({ glyph, ground, label, value }: { glyph: Glyph; ground: string; label: string; value: string }) => (
  <View style={[styles.fact, { backgroundColor: ground }]}>
    <GlyphIcon glyph={glyph} size={18} color={palette.white} />
    <View>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  pane: { gap: 10, padding: 12 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 10, borderRadius: 8 },
  label: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70] },
  value: { ...TEXT_SIZES[13], color: palette.white, fontFamily: 'Roboto-Medium' },
});
