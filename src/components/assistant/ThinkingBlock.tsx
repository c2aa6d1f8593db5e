/*
 * Shows the assistant's reasoning under a header that opens and closes it. The header has a
 * spinner while isLive is true and a bulb afterwards. AgentReply ends the live phase as soon as
 * answer text arrives, even though the message itself may still be streaming.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CollapsibleSectionHeader } from '@/components/kit/look/CollapsibleSectionHeader';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';

export function ThinkingBlock({ text, isLive }: { text: string; isLive: boolean }) {
  const { t } = useTranslation();
  // Starts closed. The state belongs to this instance, so a block opened during streaming stays
  // open when isLive turns false and the text goes on growing in place.
  const [isOpen, setOpen] = useState(false);
  // Used twice, as the header's label and as its visible text, so the two stay the same.
  const label = t(isLive ? 'agent.thinkingLive' : 'agent.thought');
  return (
    <View>
      <CollapsibleSectionHeader label={label} isOpen={isOpen} onPress={() => setOpen(!isOpen)}>
        {isLive ? (
          <Spinner size={14} color={palette.whiteAlpha[70]} />
        ) : (
          <Ionicons aria-hidden name="bulb-outline" size={15} color={palette.purple[300]} />
        )}
        <Text style={styles.label}>{label}</Text>
      </CollapsibleSectionHeader>
      {isOpen && (
        <Text selectable style={styles.thoughts}>
          {text.trim()}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80] },
  thoughts: {
    ...TEXT_STYLES.note,
    marginBottom: 8,
    paddingLeft: 12,
    borderLeftWidth: 2,
    borderLeftColor: palette.whiteAlpha[20],
  },
});
