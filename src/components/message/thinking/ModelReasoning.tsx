/*
 * Draws a collapsible section with the reasoning of a model. The parent holds the open state and
 * chooses the label, while font size and preview come from the chat settings. A closed section can
 * show the end of the text while it's live, and an open one shows all of it as Markdown.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { getEndOfThinkingText } from '@/services/message/telling/thinkingLabels';
import { MessageSectionHeader } from '../MessageSectionHeader';

interface Props {
  label: string;
  isLive: boolean;
  /**
   * If this is missing or empty, an open section shows a bracketed placeholder and a live preview
   * stays blank.
   */
  text: string | undefined;
  isOpen: boolean;
  onToggle: () => void;
}

export function ModelReasoning({ label, isLive, text, isOpen, onToggle }: Props) {
  const { t } = useTranslation();
  const fontSize = useAppSelector(({ setting }) => setting.chat.fontSize);
  const hasPreview = useAppSelector(({ setting }) => setting.chat.showThinkingPreview);
  return (
    <View>
      <MessageSectionHeader
        label={t(isOpen ? 'chat.hideThinking' : 'chat.showThinking')}
        isOpen={isOpen}
        onPress={onToggle}
      >
        <Ionicons name={isLive ? 'sparkles' : 'sparkles-outline'} size={15} color={palette.purple[300]} />
        <Text style={styles.label}>{label}</Text>
      </MessageSectionHeader>
      {isLive && !isOpen && hasPreview && <Preview text={text ?? ''} fontSize={fontSize} />}
      {isOpen && (
        <View style={styles.thoughts}>
          <CustomMarkdown textColor="#cccccc" autoWrapDialogue fontSize={fontSize}>
            {text || `[${t('chat.reasoningRedacted')}]`}
          </CustomMarkdown>
        </View>
      )}
    </View>
  );
}

function Preview({ text, fontSize }: { text: string; fontSize: number }) {
  // A font size of 20 gives 15, a line height of 20 (20.25 rounded) and a height of 40. For 16,
  // the minimum raises 11 to 12, which gives 16 and 32.
  const size = Math.max(12, fontSize - 5);
  // The height is fixed at two lines even for short text, so what is below doesn't move while the
  // reasoning grows.
  const lineHeight = Math.round(size * 1.35);
  return (
    <Text numberOfLines={2} style={[styles.preview, { fontSize: size, lineHeight, height: 2 * lineHeight }]}>
      {getEndOfThinkingText(text)}
    </Text>
  );
}

const styles = StyleSheet.create({
  label: { ...TEXT_SIZES[18], flexShrink: 1, color: '#cccccc' },
  thoughts: {
    paddingLeft: 12,
    paddingBottom: 6,
    borderLeftWidth: 2,
    borderLeftColor: palette.whiteAlpha[20],
  },
  preview: { color: 'rgba(255,255,255,0.45)', fontStyle: 'italic' },
});
