/*
 * Lists in an accordion how many tokens the parts of a storyline take. The service splits the rows
 * into those that always count, which are followed by their total, and those that count only
 * sometimes, which come after a dividing line. If it returns no result, the accordion is left out
 * altogether.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CustomAccordion } from '@/components/detail/CustomAccordion';
import { TokenCountRow } from '@/components/detail/text/TokenCountRow';
import { palette } from '@/constants/palette';
import { listStorylineTokenUsage, type TokenUsageRow } from '@/services/storyline/storylineTokenUsage';
import type { Storyline } from '@/types/storyline';
import { getFunctionModeTextKey } from './getBadgeInfo';

export function StorylineTokenUsage({ storyline }: { storyline: Storyline }) {
  const { t } = useTranslation();
  const rows = listStorylineTokenUsage(storyline);
  if (!rows) return null;
  const { always, total, sometimes } = rows;
  // Renders a row of either list. Keys need to be unique only within one list, so the index serves
  // for both. A row with a mode gets the translated mode in brackets after its label; `required`,
  // for example, uses the key `storylineFunctions.modeRequired`.
  const line = ({ label, values, mode, tokens }: TokenUsageRow, i: number) => (
    <TokenCountRow
      key={i}
      label={`${t(label, values)}${mode ? ` (${t(getFunctionModeTextKey(mode))})` : ''}`}
      tokens={tokens}
    />
  );
  return (
    <CustomAccordion title={t('storylines.tokenInfo')}>
      <View style={styles.table}>
        {always.map(line)}
        {always.length > 0 && <TokenCountRow isTotal label={t('storylines.estimatedTotal')} tokens={total} />}
        {sometimes.length > 0 && <View style={styles.line} />}
        {sometimes.map(line)}
      </View>
    </CustomAccordion>
  );
}

const styles = StyleSheet.create({
  table: {
    gap: 4,
    marginHorizontal: 12,
    marginBottom: 8,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.navy[975],
  },
  line: { height: 1, marginVertical: 2, backgroundColor: palette.whiteAlpha[10] },
});
