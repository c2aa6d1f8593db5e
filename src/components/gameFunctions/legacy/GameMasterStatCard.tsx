/*
 * Draws the editor of one stat of an older game master: name, type, description and, for an enum,
 * its values. The card has no state of its own. It shows the stat it is given and answers an edit
 * with a changed copy through onChange, while moving and removing go straight from the order
 * buttons to the parent, which owns the list.
 */
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { switchToNextStatType } from '@/helpers/story/legacyGameMaster';
import type { DmStat } from '@/types/functions';
import { StatOrderButtons } from '../stats/StatOrderButtons';
import { STAT_TYPE_LABELS, StatValuesField } from '../stats/StatValuesField';

interface Props {
  stat: DmStat;
  isFirst: boolean;
  isLast: boolean;
  /**
   * Gets the whole stat with the untouched fields copied over, so the parent can replace its entry
   * instead of merging.
   */
  onChange: (stat: DmStat) => void;
  onMove: (by: 1 | -1) => void;
  onRemove: () => void;
}

export function GameMasterStatCard({ stat, isFirst, isLast, onChange, onMove, onRemove }: Props) {
  // These defaults are for display. A stat without a type is shown as text, but the spreads and
  // switchToNextStatType below work on the original object, so renaming such a stat does not write
  // a type into it.
  const { name, type = 'text', description, enumValues = [] } = stat;
  // An empty name falls back too, because of || instead of ??, so the labels read "Type of stat"
  // and not "Type of" with a gap.
  const called = name || 'stat';
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <View style={styles.grow}>
          <EditInput
            value={name}
            onChangeText={name => onChange({ ...stat, name })}
            inputProps={{ placeholder: 'Stat name', accessibilityLabel: 'Stat name' }}
          />
        </View>
        <PressableElement
          label={`Type of ${called}, ${STAT_TYPE_LABELS[type] ?? type}`}
          onPress={() => onChange(switchToNextStatType(stat))}
          style={styles.type}
        >
          <StyledText size="label">{STAT_TYPE_LABELS[type] ?? type}</StyledText>
        </PressableElement>
      </View>
      <StatOrderButtons name={called} isFirst={isFirst} isLast={isLast} onMove={onMove} onRemove={onRemove} />
      <EditInput
        value={description}
        onChangeText={description => onChange({ ...stat, description })}
        minHeight={64}
        inputProps={{
          multiline: true,
          placeholder: 'Description (e.g. Hit points, Strength — melee attacks)',
          accessibilityLabel: `Description of ${called}`,
        }}
      />
      {type === 'enum' && (
        <StatValuesField
          values={enumValues}
          isBounded={false}
          onChange={enumValues => onChange({ ...stat, enumValues })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 14,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[4],
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  grow: { flex: 1 },
  type: {
    minWidth: 56,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[8],
  },
});
