/*
 * Holds the parts shared by the prompt screens: a badge that tells customized from default
 * prompts, a highlighted notice, and a text field with a token limit. They keep no text
 * themselves; the screens pass it in and receive the edits.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { useTokenCount } from '@/components/kit/form/useTokenCount';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';

export function PromptCustomizedBadge({ isCustomized }: { isCustomized: boolean }) {
  const { t } = useTranslation();
  const colour = isCustomized ? palette.gold[500] : palette.blueGray[200];
  return (
    <View style={[styles.chip, { borderColor: colour }]}>
      <Ionicons name={isCustomized ? 'color-wand-outline' : 'shield-checkmark-outline'} size={15} color={colour} />
      <StyledText size="small" style={{ color: colour }}>
        {t(isCustomized ? 'storytellerPrompt.customized' : 'storytellerPrompt.usingDefault')}
      </StyledText>
    </View>
  );
}

export const PromptNotice = ({ children }: { children: string }) => (
  <StyledText size="note" style={styles.notice}>
    {children}
  </StyledText>
);

interface Props {
  title: string;
  value: string;
  onChangeText: (text: string) => void;
  maxTokens: number;
  maxLength: number;
  minHeight: number;
  /** Error message that is shown if the text is too long. */
  overLimit: string;
}

/**
 * The character limit goes to the native input, which stops further typing, while the token limit
 * only shows a message. The screens count tokens again themselves to block applying.
 */
export function PromptField({ maxLength, overLimit, ...field }: Props) {
  // Exactly at the limit is still allowed: with a maximum of 2000, the message appears from 2001
  // tokens on.
  const isOver = useTokenCount(field.value) > field.maxTokens;
  return (
    <View>
      <EditInput {...field} showTokenCount inputProps={{ multiline: true, maxLength }} />
      {isOver && (
        <StyledText size="note" role="alert" style={styles.over}>
          {overLimit}
        </StyledText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 99,
    borderWidth: 1,
  },
  notice: { color: palette.gold[500] },
  over: { marginTop: 4, color: palette.red[275], textAlign: 'right' },
});
