/*
 * Draws a card that breaks a story setup's token use into labelled lines, with a total beneath
 * them. The counts come ready made in the summary, so nothing is measured here, and the total is
 * inContext as given, not a sum of the drawn lines. Counts that stay out of that total follow
 * under a heading of their own.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import type { FunctionTokenCounts } from '@/helpers/story/functionTokens';

export function FunctionSetupTokenSummary({
  summary,
  codexCharacters = 0,
}: {
  summary: FunctionTokenCounts;
  /**
   * Drawn below the total and not added to it; left at 0, its line disappears.
   */
  codexCharacters?: number;
}) {
  const { t } = useTranslation();
  const { prompt, reminder, instructionsList, schema, codexIndex, codexLive, codexReadOnly, inContext } = summary;
  const parts = [
    [t('storylineFunctions.functionsPromptSet'), prompt],
    [t('storylineFunctions.functionsReminderSet'), reminder],
  ] as const;
  const records = [
    [t('storylineFunctions.tsStatSchema'), schema],
    [t('storylineFunctions.tsCodexIndex'), codexIndex],
    [t('storylineFunctions.tsCodexLive'), codexLive],
  ] as const;
  // Lines with no tokens are dropped, so a prompt of 0 and a reminder of 40 draw the reminder
  // alone. The label doubles as the React key, so labels within one call must differ.
  const rows = (lines: readonly (readonly [string, number])[]) =>
    lines
      .filter(([, tokens]) => tokens > 0)
      .map(([label, tokens]) => <Row key={label} label={label} tokens={tokens} />);
  return (
    <Card>
      {rows(parts)}
      {instructionsList.length > 0 && <StyledText size="label">{t('storylineFunctions.tsInstructions')}</StyledText>}
      {instructionsList.map(({ id, name, tokens }) => (
        <Row key={id} isInner label={name} tokens={tokens} />
      ))}
      {rows(records)}
      <Row isTotal label={t('storylineFunctions.tsTotal')} tokens={inContext} />
      {codexReadOnly + codexCharacters > 0 && (
        <StyledText size="label">{t('storylineFunctions.tsNotInContext')}</StyledText>
      )}
      {rows([
        [t('storylineFunctions.tsCodexReadOnly'), codexReadOnly],
        [t('storylineEdit.codexCharacters'), codexCharacters],
      ])}
    </Card>
  );
}

interface RowProps {
  label: string;
  tokens: number;
  isInner?: boolean;
  isTotal?: boolean;
}

function Row({ label, tokens, isInner = false, isTotal = false }: RowProps) {
  const { t } = useTranslation();
  // False for ordinary rows, which React Native accepts in a style and ignores.
  const colour = isTotal && { color: palette.pink[250] };
  return (
    <View style={[styles.row, isInner && styles.inner, isTotal && styles.total]}>
      <StyledText numberOfLines={1} style={[styles.label, colour]}>
        {label}
      </StyledText>
      <StyledText size="label" style={colour}>
        {t('storylineFunctions.tokensShort', { n: tokens })}
      </StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  inner: { paddingLeft: 14 },
  total: { paddingTop: 10, borderTopWidth: 1, borderColor: palette.whiteAlpha[10] },
  label: { flexShrink: 1 },
});
