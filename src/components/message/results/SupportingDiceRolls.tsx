/*
 * Lists dice rolls below a header that shows how many there are. Pressing the header opens the
 * list, with a row for each roll giving the die, who rolled and why, and the number.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { countDieFaces, type RollOrSheetCard } from '@/services/message/results/resultCards';
import { MessageSectionHeader } from '../MessageSectionHeader';

/** Dice rolls that had no result of their own, in a closed section. */
export function SupportingDiceRolls({ rolls }: { rolls: readonly RollOrSheetCard[] }) {
  const { t } = useTranslation();
  // The rows aren't rendered until the section is opened, and the state is lost when the component
  // unmounts.
  const [isOpen, setOpen] = useState(false);
  // Used twice: as the header's `label` and as its visible text.
  const label = t('chat.supportingRolls', { count: rolls.length });
  // The number is gold if it equals the face count of its die and red if it is 1: on a d6, a 6 is
  // gold, a 1 red and a 4 white. `worst` comes last in the style list, so it would win if both
  // applied. A row without a character shows the reason alone.
  return (
    <View style={styles.panel}>
      <MessageSectionHeader label={label} isOpen={isOpen} onPress={() => setOpen(!isOpen)}>
        <MaterialCommunityIcons name="dice-multiple-outline" size={16} color={palette.whiteAlpha[60]} />
        <StyledText size="note">{label}</StyledText>
      </MessageSectionHeader>
      {isOpen &&
        rolls.map(({ id, die, character, reason, roll }) => (
          <View key={id} style={styles.row}>
            <StyledText size="note" style={styles.die}>
              {die}
            </StyledText>
            <StyledText numberOfLines={1} size="note" style={styles.reason}>
              {character && `${character}: `}
              {reason}
            </StyledText>
            <Text style={[styles.value, roll === countDieFaces(die) && styles.best, roll === 1 && styles.worst]}>
              {roll}
            </Text>
          </View>
        ))}
    </View>
  );
}

/**
 * The fixed width of `die` makes the reasons start at the same place in each row, and `reason`
 * takes the space up to the number.
 */
const styles = StyleSheet.create({
  panel: { paddingHorizontal: 12, paddingBottom: 2, borderRadius: 12, backgroundColor: palette.whiteAlpha[5] },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingBottom: 10 },
  die: { width: 32 },
  reason: { flex: 1 },
  value: { ...TEXT_SIZES[14], color: palette.white, fontWeight: '600', fontVariant: ['tabular-nums'] },
  best: { color: '#FFD700' },
  worst: { color: '#ff6b6b' },
});
