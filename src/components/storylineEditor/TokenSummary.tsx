/*
 * Lists the token cost of a storyline part by part, then a coloured total, then the parts that
 * don't count towards the context. countStorylineTokens supplies the figures up to the total. The
 * rows below it come from the read-only codex count, an estimate stored in the storyline, and a
 * separate count of each first message. Row and Group draw the lines, and advancedMode decides
 * whether the plot takes one row or four.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import type { FunctionTokenCounts } from '@/helpers/story/functionTokens';
import { countStorylineTokens } from '@/helpers/story/storylineTokens';
import { formatNumber } from '@/helpers/text/format';
import { countTokens } from '@/helpers/text/tokens';
import type { Storyline } from '@/types/storyline';

/**
 * Both limits are exclusive: a total of 15,000 is still white, 15,001 turns gold, and 30,001 turns
 * red and adds the warning.
 */
const LARGE = 15_000;
const TOO_LARGE = 30_000;
/**
 * Used for display: 100 appears as "100 / 100" in the normal colour, 101 turns red. Nothing is cut
 * at this length here.
 */
const OUTPUT_REMINDER = 100;

interface Props {
  storyline: Partial<Storyline>;
  /** The platform's default instructions for the storyteller. */
  storytellerPrompt: string;
  /**
   * Split in two below: inContext goes into the sum, codexReadOnly gets its own row after the
   * total.
   */
  functions: FunctionTokenCounts;
}

export function TokenSummary({ storyline, storytellerPrompt, functions }: Props) {
  const { t } = useTranslation();
  const sum = countStorylineTokens(storyline, { storytellerPrompt, functions: functions.inContext });
  // The defaults let a partial storyline without these fields render. The "not in context" heading
  // appears as soon as one of its three sources has something to list.
  const { firstMessages = [], estimatedCodexCharactersTokens: codexCharacters = 0, advancedMode } = storyline;
  const isOver = sum.total > TOO_LARGE;
  // The higher limit is tested first, because a total above it also exceeds the lower one.
  const totalColour = isOver ? palette.red[275] : sum.total > LARGE ? palette.gold[600] : palette.white;
  return (
    <Card title={t('storylineEdit.tokenSummary')}>
      {advancedMode ? (
        <>
          <Row label={t('storylineEdit.promptPlot')} value={sum.promptPlot} />
          <Row label={t('storylineEdit.promptGuideline')} value={sum.promptGuideline} />
          <Row label={t('storylineEdit.reminder')} value={sum.reminder} />
          <Row
            label={t('storylineEdit.aiOutputReminder')}
            value={sum.aiOutputReminder}
            after={sum.aiOutputReminder > 0 ? ` / ${OUTPUT_REMINDER}` : ''}
            colour={sum.aiOutputReminder > OUTPUT_REMINDER ? palette.red[275] : undefined}
          />
        </>
      ) : (
        <Row label={t('storylineEdit.plot')} value={sum.plot} />
      )}
      {sum.storyteller > 0 && <Row label={t('storylineEdit.storytellerAi')} value={sum.storyteller} />}
      {sum.characters.length > 0 && <Group title={t('storylineEdit.characters')} />}
      {sum.characters.map(({ name, tokens }, i) => (
        <Row key={i} label={name} value={tokens} />
      ))}
      {sum.personas.length > 0 && <Group title={t('storylineEdit.personas')} />}
      {sum.personas.map(({ name, tokens }, i) => {
        // Personas whose size equals sum.persona keep the normal colour, the others turn grey.
        // With sizes 120 and 300 and a sum.persona of 300, the second gets the star. A single
        // persona gets none, as there is nothing to tell apart. Equal sizes are marked alike.
        const counts = tokens === sum.persona;
        return (
          <Row
            key={i}
            label={counts && sum.personas.length > 1 ? `${name} ★` : name}
            value={tokens}
            colour={counts ? undefined : palette.gray[350]}
          />
        );
      })}
      {sum.gameMaster > 0 && (
        <Row isApart label="Vovoruv Azuv (Legacy) - Instructions" value={sum.gameMaster} colour={palette.pink[250]} />
      )}
      {sum.functions > 0 && (
        <Row isApart label={t('storylineEdit.functions')} value={sum.functions} colour={palette.pink[250]} />
      )}
      <Row isApart label={t('storylineEdit.totalTokens')} value={sum.total} colour={totalColour} />
      {isOver && (
        <StyledText role="alert" style={[styles.box, styles.warning]}>
          {t('storylineEdit.tokenLimitWarning')}
        </StyledText>
      )}
      {(firstMessages.length > 0 || functions.codexReadOnly > 0 || codexCharacters > 0) && (
        <Group title={t('storylineEdit.notInContext')} />
      )}
      {functions.codexReadOnly > 0 && <Row label={t('storylineEdit.codexOnDemand')} value={functions.codexReadOnly} />}
      {codexCharacters > 0 && <Row label={t('storylineEdit.codexCharacters')} value={codexCharacters} />}
      {firstMessages.length > 0 && <StyledText size="label">{t('storylineEdit.firstMessages')}</StyledText>}
      {firstMessages.map((message, i) => (
        <Row key={i} label={`${t('storylineEdit.firstMessage')} #${i + 1}`} value={countTokens(message)} />
      ))}
      <StyledText size="note" style={styles.box}>
        {t('storylineEdit.tokenLimitTip')}
      </StyledText>
    </Card>
  );
}

interface RowProps {
  label: string;
  value: number;
  after?: string;
  /**
   * Left undefined, the text keeps its default colour; otherwise label and number are both tinted.
   */
  colour?: string;
  /**
   * Sets the row off from the one above with a line and extra space.
   */
  isApart?: boolean;
}

const Row = ({ label, value, after = '', colour, isApart = false }: RowProps) => (
  <View style={[styles.row, isApart && styles.apart]}>
    <StyledText numberOfLines={1} style={[styles.label, colour !== undefined && { color: colour }]}>
      {label}
    </StyledText>
    <StyledText size="label" style={[styles.number, colour !== undefined && { color: colour }]}>
      {formatNumber(value) + after}
    </StyledText>
  </View>
);

const Group = ({ title }: { title: string }) => (
  <StyledText size="label" style={styles.apart}>
    {title}
  </StyledText>
);

/**
 * The label may shrink, so a long name is cut before it pushes the number out. Digits of equal
 * width keep the figures aligned. The warning style must follow box in the style array, because
 * its background replaces that of box.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { flexShrink: 1 },
  number: { fontVariant: ['tabular-nums'] },
  apart: { paddingTop: 10, borderTopWidth: 1, borderColor: palette.whiteAlpha[10] },
  box: { padding: 12, borderRadius: 12, backgroundColor: palette.pinkAlpha[10] },
  warning: { color: palette.red[275], backgroundColor: palette.redAlpha[10] },
});
