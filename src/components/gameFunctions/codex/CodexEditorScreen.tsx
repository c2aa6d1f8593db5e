/*
 * Edits the codex of a storyline as a list of rows in a working copy, and writes it to the
 * storyline's draft only when the user applies it. Edits by the user go through `write`, which
 * hands the latest rows to a function that returns new ones. Details of attached characters are
 * loaded separately and merged in through `learn`, apart from those edits. Rows are identified by
 * their key, since their position changes when they are moved, copied or removed.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useTokenizerReady } from '@/components/kit/form/useTokenizerReady';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { CollapsibleGuide, Tip } from '@/components/kit/writing/CollapsibleGuide';
import { EditorSubScreen } from '@/components/kit/writing/EditorSubScreen';
import { useEditStoryline } from '@/components/kit/writing/useEditStoryline';
import { useWorkingCopy } from '@/components/kit/writing/useWorkingCopy';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import {
  CODEX_LIMITS,
  type CodexRow,
  codexEntryToRow,
  codexRowsToEntries,
  copyCodexRow,
  countCodexCharacterTokens,
  createEmptyCodexRow,
  findCodexRowProblem,
} from '@/helpers/story/codexRows';
import { getPageBehindStorylinePartEditor } from '@/helpers/story/editorRoutes';
import { getLocalisedField } from '@/helpers/text/localised';
import { askConfirmation } from '@/services/dialogs';
import { CODEX_CATEGORIES } from '@/services/storyline/codexView';
import type { Character } from '@/types/character';
import type { CodexCategory } from '@/types/functions';
import { CategoryTabs } from './CategoryTabs';
import { CodexEntryCard } from './CodexEntryCard';

/**
 * Translation keys below `codex.`, in the order shown. The texts receive `{{user}}` as a value, so
 * that the guide can display the tag itself.
 */
const GUIDE = [
  'guideLore',
  'guideRecords',
  'guideInContext',
  'guideUserVar',
  'guideReveals',
  'guideInstructions',
] as const;
/**
 * Pairs of the key for a flag's name and the key for its explanation.
 */
const FLAG_GUIDE = [
  ['writable', 'flagDescWritable'],
  ['readOut', 'flagDescReadOut'],
  ['readOnce', 'flagDescReadOnce'],
  ['unlockable', 'flagDescUnlockable'],
  ['hidden', 'flagDescHidden'],
  ['spoiler', 'flagDescSpoiler'],
] as const;

/** Editor for the codex, the story's encyclopedia. The storyteller looks up facts in it during the story. */
export function CodexEditorScreen() {
  const { t } = useTranslation();
  useTokenizerReady();
  // `from` helps to decide which page lies behind this one.
  const { _storylineId: id, from } = useRouteParams<{ _storylineId: string; from?: string }>();
  const edited = useEditStoryline(id);
  const { storyline, draft, isReady } = edited;
  const [chosen, setChosen] = useState<CodexCategory | null>(null);
  const [copiedKey, setCopied] = useState<string | null>(null);
  // No initial rows are given until the storyline is ready; until then `copy` is undefined and the
  // screen counts as not ready.
  const { copy, setCopy, learn, finish } = useWorkingCopy(
    isReady ? { rows: (storyline.codex ?? []).map(codexEntryToRow) } : undefined,
    `/storylines/${id}/edit`,
    'codex',
    getPageBehindStorylinePartEditor(id, from),
  );
  const rows = copy?.rows ?? [];
  // Takes a function instead of finished rows, so a change made after a wait, as in `duplicate`,
  // builds on the rows of that moment and not on those of an old render.
  const write = (change: (rows: readonly CodexRow[]) => CodexRow[]) => setCopy(({ rows }) => ({ rows: change(rows) }));
  const edit = (key: string, change: (row: CodexRow) => CodexRow) =>
    write(rows => rows.map(row => (row.key === key ? change(row) : row)));
  useLoadAttachedCharacters(rows, change => learn(({ rows }) => ({ rows: change(rows) })));

  // Only categories in use, in the fixed order of `CODEX_CATEGORIES` and not in the order of the
  // rows.
  const categories = CODEX_CATEGORIES.filter(category => rows.some(row => row.category === category));
  // Falls back to all entries when the last row of the chosen category is removed or
  // recategorised; otherwise the list would be empty with no chip to leave it. `chosen` itself is
  // kept, so the filter returns if the category does.
  const tab = categories.length > 1 && chosen && categories.includes(chosen) ? chosen : null;
  const hasProblem = rows.some(findCodexRowProblem);
  // Blocks adding a row, and tells the cards that there is no room for another.
  const isFull = rows.length >= CODEX_LIMITS.entries;

  function apply() {
    // Repeats the check behind `canApply`, so that invalid rows can't reach the draft by another
    // route.
    if (hasProblem) return;
    const codex = codexRowsToEntries(rows);
    // An empty codex is stored as null. The token estimate is written in the same change, so that
    // it always matches the entries beside it.
    draft.change({
      codex: codex.length ? codex : null,
      estimatedCodexCharactersTokens: countCodexCharacterTokens(rows),
    });
    finish();
  }
  // Swaps a row with its neighbour; `at` counts all rows, even while a category filter is on.
  const move = (at: number, by: 1 | -1) =>
    write(rows => {
      // For rows A, B, C, `move(0, 1)` first gives B, B, C and then B, A, C. Past either end the
      // neighbour is undefined and the order stays as it is.
      const [row, neighbour] = [rows[at], rows[at + by]];
      return row && neighbour ? rows.with(at, neighbour).with(at + by, row) : [...rows];
    });
  // Copies the row as it was when the button was pressed, even if it is edited while the question
  // is open.
  async function duplicate(row: CodexRow) {
    const title = row.title.trim();
    const message = title ? t('codex.duplicateConfirm', { title }) : t('codex.duplicateConfirmUntitled');
    if (!(await askConfirmation({ message }))) return;
    const copied = copyCodexRow(row, t('codex.copySuffix'));
    // Lets the list tell the new card that it is the copy.
    setCopied(copied.key);
    write(rows => {
      // The position and the limit are checked again here, because rows may have been added, moved
      // or removed during the question. The copy goes right after its original.
      const at = rows.findIndex(({ key }) => key === row.key);
      return rows.length < CODEX_LIMITS.entries ? rows.toSpliced(at + 1, 0, copied) : [...rows];
    });
  }
  return (
    <EditorSubScreen
      isReady={copy !== undefined}
      error={edited.error}
      reload={edited.reload}
      canApply={!hasProblem}
      resetLabel={t('codex.clear')}
      onReset={() => write(() => [])}
      onApply={apply}
    >
      {() => (
        <>
          <StyledText>{t('codex.description')}</StyledText>
          <CollapsibleGuide title={t('codex.guideTitle')}>
            {GUIDE.map(key => (
              <StyledText key={key} size="note">{`• ${t(`codex.${key}`, { userTag: '{{user}}' })}`}</StyledText>
            ))}
            {FLAG_GUIDE.map(([flag, about]) => (
              <StyledText key={flag} size="note">
                <StyledText size="label">{t(`codex.${flag}`)}</StyledText>
                {`: ${t(`codex.${about}`)}`}
              </StyledText>
            ))}
            <StyledText size="note">{`• ${t('codex.guideCategory')}`}</StyledText>
            <Tip>{t('codex.guideTip')}</Tip>
            <StyledText size="small">{t('codex.guideComingSoon')}</StyledText>
          </CollapsibleGuide>
          {categories.length > 1 && <CategoryTabs categories={categories} value={tab} onChange={setChosen} />}
          {rows.map(
            (row, at) =>
              (tab === null || row.category === tab) && (
                <CodexEntryCard
                  key={row.key}
                  row={row}
                  isFirst={at === 0}
                  isLast={at === rows.length - 1}
                  isFull={isFull}
                  isCopy={row.key === copiedKey}
                  onChange={change => edit(row.key, change)}
                  onMove={by => move(at, by)}
                  onDuplicate={() => void duplicate(row)}
                  onRemove={() => write(rows => rows.filter(({ key }) => key !== row.key))}
                />
              ),
          )}
          <View style={styles.end}>
            <PillButton
              quiet
              disabled={isFull}
              label={t('codex.addEntry')}
              icon={<Ionicons name="add" size={18} color={palette.white} />}
              onPress={() => write(rows => [...rows, createEmptyCodexRow(tab ?? 'lore')])}
            />
          </View>
        </>
      )}
    </EditorSubScreen>
  );
}

/**
 * Fetches the name, cover and token count of attached characters that lack a name or a count. The
 * counts matter beyond display, as `apply` stores an estimate worked out from the rows.
 */
function useLoadAttachedCharacters(
  rows: readonly CodexRow[],
  learn: (change: (rows: readonly CodexRow[]) => CodexRow[]) => void,
) {
  // Remembers ids for as long as the screen is mounted, so each character is requested once, even
  // if its request fails.
  const asked = useRef(new Set<string>());
  const unknown = rows
    .flatMap(({ characters }) => characters)
    .filter(({ name, tokens, _characterId }) => (!name || tokens === undefined) && !asked.current.has(_characterId))
    .map(({ _characterId }) => _characterId);
  // Text compares by value, so the effect runs when the set of ids changes and not on every edit
  // that makes a new array. Characters a, b and again a in two rows give `a b`, and thus two
  // requests.
  const ids = [...new Set(unknown)].join(' ');
  useEffect(() => {
    for (const id of ids.split(' ').filter(Boolean)) {
      // Marked before the request starts, so that a render in the meantime doesn't ask for the
      // character again. The effect has no cleanup, so a change of `ids` doesn't stop requests
      // that are under way.
      asked.current.add(id);
      void api.get<Character>(`characters/${id}`).then(
        ({ data }) =>
          know(id, {
            name: getLocalisedField(data, 'name') || '?',
            cover: data.cover?.url,
            tokens: data.estimatedPromptTokens ?? 0,
          }),
        () => know(id, { tokens: 0 }),
      );
    }
    // Updates the character in every row that attaches it. Fields already on the character win
    // over the loaded ones, but tokens are set separately, as an undefined count would otherwise
    // overwrite the loaded one: `Ann` without a count and news of `?` with 120 tokens become `Ann`
    // with 120. After a failed request the count becomes 0.
    function know(id: string, news: { name?: string; cover?: string; tokens: number }) {
      learn(rows =>
        rows.map(row => ({
          ...row,
          characters: row.characters.map(one =>
            one._characterId === id ? { ...news, ...one, tokens: one.tokens ?? news.tokens } : one,
          ),
        })),
      );
    }
  }, [ids]);
}

const styles = StyleSheet.create({ end: { alignItems: 'flex-start' } });
