/*
 * Shows the instruction that a retry was given, in italics behind a bold label, on the same panel
 * colour as the story. The message list places it directly above the composer.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useChatState } from './ChatContext';
import { usePanelColour } from './colours';

export function RetryBanner() {
  const { t } = useTranslation();
  const backgroundColor = usePanelColour();
  const instruction = useChatState(state => state.retryInstruction);
  // An empty text counts as no instruction, just as a missing one does, so the label never stands
  // alone.
  if (!instruction) return null;
  return (
    <View style={[styles.banner, { backgroundColor }]}>
      <Text style={styles.text}>
        {'🔄 '}
        <Text style={styles.label}>{t('chatInput.retryInstruction')}</Text> {instruction}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderBottomWidth: 0.5,
    borderBottomColor: palette.whiteAlpha[50],
  },
  text: { ...TEXT_SIZES[14], color: palette.gray[150], fontStyle: 'italic' },
  label: { fontWeight: 'bold' },
});
