/*
 * Shows one game master stat as a card of controlled fields and reports edits upwards. Data comes
 * in as stat and leaves through onChange as a new object, never by changing the one received. The
 * type button steps to the next type on a press, and the list of values appears just while the
 * type is enum.
 */
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { Press } from '@/components/kit/Press';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { withNextType } from '@/helpers/story/gameMaster';
import type { DmStat } from '@/types/functions';
import { StatTools } from '../stats/StatTools';
import { BADGES, StatValues } from '../stats/StatValues';

interface Props {
  stat: DmStat;
  isFirst: boolean;
  isLast: boolean;
  onChange: (stat: DmStat) => void;
  /**
   * A relative step, so the parent must know where the stat stands; isFirst and isLast tell the
   * tools about the two ends.
   */
  onMove: (by: 1 | -1) => void;
  onRemove: () => void;
}

export function MasterStatCard({ stat, isFirst, isLast, onChange, onMove, onRemove }: Props) {
  // The fallbacks are not saved by themselves: a missing type is treated as text here, while
  // withNextType still receives the stat without one.
  const { name, type = 'text', description, enumValues = [] } = stat;
  // Used for the accessibility labels and the tools, not for the input, which keeps showing the
  // real and possibly empty name.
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
        <Press
          label={`Type of ${called}, ${BADGES[type] ?? type}`}
          onPress={() => onChange(withNextType(stat))}
          style={styles.type}
        >
          <StyledText size="label">{BADGES[type] ?? type}</StyledText>
        </Press>
      </View>
      <StatTools name={called} isFirst={isFirst} isLast={isLast} onMove={onMove} onRemove={onRemove} />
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
        <StatValues values={enumValues} isBounded={false} onChange={enumValues => onChange({ ...stat, enumValues })} />
      )}
    </View>
  );
}

/**
 * The type button has a minimum width, so a short badge still leaves a target of at least 56 by
 * 48.
 */
const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 14,
    borderRadius: 18,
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
