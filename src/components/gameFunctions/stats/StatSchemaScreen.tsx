/*
 * Edits a storyline's stat schema as a list of rows, kept in a working copy apart from the
 * storyline draft. Cards, paste, example and reset all change that copy through `write`, and each
 * render derives the problems and the schema form from it again. Only `apply` carries the result
 * into the draft, and it refuses while a row has a problem. The colour dialog is shared by all
 * cards and finds its row by key.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { getStringAsync } from 'expo-clipboard';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useTokenizerReady } from '@/components/kit/form/useTokenizerReady';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { EditorSubScreen } from '@/components/kit/writing/EditorSubScreen';
import { useEditStoryline } from '@/components/kit/writing/useEditStoryline';
import { useWorkingCopy } from '@/components/kit/writing/useWorkingCopy';
import { palette } from '@/constants/palette';
import { getPageBehindStorylinePartEditor } from '@/helpers/story/editorRoutes';
import { formatStatsForClipboard } from '@/helpers/story/statClipboard';
import {
  createEmptyStatRow,
  EXAMPLE_STATS,
  findStatRowProblem,
  parseCopiedStats,
  rowsToStatSchema,
  STAT_LIMITS,
  type StatRow,
  statToRow,
} from '@/helpers/story/statRows';
import { copyTextAndShowResult } from '@/services/copyTextAndShowResult';
import { askConfirmation, showMessage } from '@/services/dialogs';
import type { StatSchema } from '@/types/functions';
import { BarColourDialog } from './BarColourDialog';
import { StatCard } from './StatCard';

export function StatSchemaScreen() {
  const { t } = useTranslation();
  useTokenizerReady();
  const { _storylineId: id, from } = useRouteParams<{ _storylineId: string; from?: string }>();
  const edited = useEditStoryline(id);
  const { storyline, draft, isReady } = edited;
  // No starting value is passed until the storyline is ready, and a storyline without a schema
  // starts with an empty list. While `copy` is undefined the screen below counts as not ready.
  const { copy, setCopy, finish } = useWorkingCopy(
    isReady ? { rows: (storyline.statSchema ?? []).map(statToRow) } : undefined,
    `/storylines/${id}/edit`,
    'stats',
    getPageBehindStorylinePartEditor(id, from),
  );
  // Key of the row whose bar colour is being chosen, or null while the dialog is closed.
  const [colouring, setColouring] = useState<string | null>(null);
  const rows = copy?.rows ?? [];
  // The inner `rows` comes from `setCopy`, not from this render. Changes therefore build on the
  // rows handed in, even when an awaited dialog or clipboard read lies between the press and the
  // write.
  const write = (change: (rows: readonly StatRow[]) => StatRow[]) => setCopy(({ rows }) => ({ rows: change(rows) }));
  // Rows are matched by key because their position changes when they are moved; the other row
  // objects stay the same.
  const edit = (key: string, changes: Partial<StatRow>) =>
    write(rows => rows.map(row => (row.key === key ? { ...row, ...changes } : row)));
  // Each row is checked against the rows above it only: the row at index 2 is given rows 0 and 1.
  // The results stay in row order, since the cards look them up by index.
  const problems = rows.map((row, at) => findStatRowProblem(row, rows.slice(0, at)));
  const hasProblem = problems.some(Boolean);
  // Used for both copying and applying; while it is empty, the copy button is disabled.
  const named = rowsToStatSchema(rows);

  function apply() {
    if (hasProblem) return;
    // An empty schema is stored as null, not as an empty list. The draft must be changed before
    // `finish` ends the editing.
    draft.change({ statSchema: named.length ? named : null });
    finish();
  }
  // Swaps the whole list for other stats. The question is asked only if there are rows to lose,
  // and declining leaves them untouched.
  async function replace(stats: StatSchema, confirmText: string, message: string) {
    if (rows.length && !(await askConfirmation({ message, confirmText }))) return;
    write(() => stats.map(statToRow));
  }
  async function paste() {
    // A failed clipboard read is turned into an empty string, so it takes the same way through the
    // parser as copied text instead of rejecting.
    const stats = parseCopiedStats(await getStringAsync().catch(() => ''));
    if (stats.length) await replace(stats, t('statSchema.paste'), t('statSchema.pasteReplaceConfirm'));
    else showMessage(t('statSchema.pasteInvalid'), 'warning');
  }
  // Swaps a row with its neighbour. For rows A, B, C, `move(0, 1)` gives B, A, C.
  const move = (at: number, by: 1 | -1) =>
    write(rows => {
      const [row, neighbour] = [rows[at], rows[at + by]];
      // Past either end the neighbour is undefined, and an unchanged copy is returned. Without
      // this check `with` could throw a RangeError or write undefined into the list.
      return row && neighbour ? rows.with(at, neighbour).with(at + by, row) : [...rows];
    });
  // Looked up in the current rows on each render, so the dialog follows a moved row, shows its
  // latest colour, and hides if the row is gone.
  const coloured = rows.find(({ key }) => key === colouring);
  return (
    <EditorSubScreen
      isReady={copy !== undefined}
      error={edited.error}
      reload={edited.reload}
      canApply={!hasProblem}
      resetLabel={t('statSchema.clear')}
      onReset={() => write(() => [])}
      onApply={apply}
    >
      {() => (
        <>
          <View style={styles.tools}>
            <PillButton
              quiet
              height={40}
              disabled={!named.length}
              label={t('statSchema.copy')}
              onPress={() => void copyTextAndShowResult(formatStatsForClipboard(named), t('statSchema.copied'))}
            />
            <PillButton quiet height={40} label={t('statSchema.paste')} onPress={() => void paste()} />
            <PillButton
              quiet
              height={40}
              label={t('statSchema.useExample')}
              onPress={() => void replace(EXAMPLE_STATS, t('statSchema.useExample'), t('statSchema.useExampleConfirm'))}
            />
          </View>
          <StyledText>{t('statSchema.description')}</StyledText>
          {rows.map((row, at) => (
            <StatCard
              key={row.key}
              row={row}
              problem={problems[at] ?? null}
              isFirst={at === 0}
              isLast={at === rows.length - 1}
              onChange={changes => edit(row.key, changes)}
              onMove={by => move(at, by)}
              onRemove={() => write(rows => rows.filter(({ key }) => key !== row.key))}
              onColour={() => setColouring(row.key)}
            />
          ))}
          <PillButton
            quiet
            disabled={rows.length >= STAT_LIMITS.rows}
            label={t('statSchema.addStat')}
            icon={<Ionicons name="add" size={18} color={palette.white} />}
            onPress={() => write(rows => [...rows, createEmptyStatRow()])}
          />
          <BarColourDialog
            colour={coloured?.barColor}
            visible={coloured !== undefined}
            onClose={() => setColouring(null)}
            onChange={barColor => coloured && edit(coloured.key, { barColor })}
          />
        </>
      )}
    </EditorSubScreen>
  );
}

const styles = StyleSheet.create({ tools: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
