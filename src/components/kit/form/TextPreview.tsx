/*
 * Shows a field's text as rendered Markdown, or a short notice if there is nothing to show.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { CustomMarkdown } from '../richText/CustomMarkdown';

interface Props {
  text: string;
  /**
   * Applied just before rendering, so the field's own text stays as typed.
   */
  transform?: (text: string) => string;
  fontSize?: number;
  minHeight: number;
  framed: boolean;
}

export default function TextPreview({ text, transform, fontSize = 14, minHeight, framed }: Props) {
  const { t } = useTranslation();
  // Text made only of spaces or line breaks counts as empty. The check looks at the text before
  // `transform`, which therefore isn't called for blank input.
  return (
    <View style={[styles.preview, framed && styles.framed, { minHeight }]}>
      {text.trim() ? (
        <CustomMarkdown fontSize={fontSize}>{transform ? transform(text) : text}</CustomMarkdown>
      ) : (
        <Text style={styles.empty}>{t('form.nothingToPreview')}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  preview: { flexGrow: 1, paddingVertical: 6, paddingHorizontal: 2 },
  framed: {
    paddingVertical: 14,
    paddingHorizontal: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
  },
  empty: { ...TEXT_SIZES[14], color: palette.whiteAlpha[60], fontStyle: 'italic' },
});
