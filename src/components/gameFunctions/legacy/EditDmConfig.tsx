/*
 * Shows and saves the form for one existing game master. The record is loaded by the id in the
 * route, turned into form values and handed to `useWorkingCopy`; each field, the model picker and
 * the stat cards then write their part through `change`. Saving checks the form, reads the
 * server's version again, merges the two and sends the result. An id of `new`, or a failed load,
 * ends with a message and a way back to the list.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Stack } from 'expo-router';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { EditInput } from '@/components/kit/form/EditInput';
import { useTokenizerReady } from '@/components/kit/form/useTokenizerReady';
import { PillButton } from '@/components/kit/PillButton';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { TextLink } from '@/components/kit/TextLink';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useWorkingCopy } from '@/components/kit/writing/useWorkingCopy';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { SITE } from '@/config/platform';
import { DETAIL_DESKTOP_MAX_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { table } from '@/constants/table';
import { MAX_WIDTH } from '@/constants/window';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import {
  ALIVE_STAT,
  findGameMasterProblem,
  formToGameMaster,
  type GameMasterForm,
  gameMasterToForm,
} from '@/helpers/story/legacyGameMaster';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { goBack } from '@/services/goBack';
import { openLink } from '@/services/openLink';
import { mergeFormWithServerVersion } from '@/services/writing/mergeWithServer';
import type { LlmModel } from '@/types/llm';
import { STAT_TYPE_LABELS } from '../stats/StatValuesField';
import { EXAMPLE_GAME_RULES, EXAMPLE_GAME_STATS } from './exampleGame';
import { GameMasterModelPicker } from './GameMasterModelPicker';
import { GameMasterStatCard } from './GameMasterStatCard';

const LIST = '/creation/my-dm-configs';
const GUIDE = 'books/creators-guides/page/vovoruv-azuv-dm';
const CLOSED =
  "Vovoruv Azuv (Legacy) is deprecated and closed to new configs. Use Vovoruv Azuv v2 (Functions) on your storyline's AI tab instead.";

/**
 * Names of the form fields for the merge, which asks for them through `nameOf`. The keys must
 * match those of the form: the lookup in `save` uses `!`, so a field without a name here would
 * come out as undefined with no compile error.
 */
const NAMES: Readonly<Record<string, string>> = table({
  name: 'Name',
  recommendedId: 'Recommended Model',
  systemPrompt: 'Game Rules',
  reminder: 'Game Rule Reminder',
  instruction: 'Instruction',
  guide: 'Player Guide',
  stats: 'Stat Schema',
});

/**
 * The signal is optional because there are two callers: loading the page can be cancelled, while
 * the read inside `save` passes none.
 */
const readMaster = async (id: string, signal?: AbortSignal) =>
  (await api.get(`dm-configs/${id}`, { signal })).data.dmConfig;

/**
 * The server's list holds other models too; only those marked `dmReady` are kept for the picker.
 */
const readModels = async (signal: AbortSignal) =>
  (await api.get<LlmModel[]>('llms', { signal })).data.filter(({ dmReady }) => dmReady);

/**
 * Editor for the rules of an older game master, a separate model that applies the rules of a game. The page is not
 * translated.
 */
export function EditDmConfig() {
  useTokenizerReady();
  const { bottom } = useSafeAreaInsets();
  const { isDesktopLayout, isWideLayout } = useLayoutContext();
  const isWide = isDesktopLayout || isWideLayout;
  const { _dmConfigId: id } = useRouteParams<{ _dmConfigId: string }>();
  // The route uses the word `new` in place of an id. There is no record to load for it, so loading
  // is switched off and the effect below sends the user back.
  const isNew = id === 'new';
  const { value: master, error } = useServerRecord({
    key: id,
    enabled: !isNew,
    load: signal => readMaster(id, signal),
  });
  // Until the models have arrived, or if they can't be loaded, the list is empty. The form doesn't
  // wait for them; the picker then shows its placeholder.
  const models = useServerRecord({ key: 'models', load: readModels }).value ?? [];
  // The first argument is undefined as long as there is no record, so no form is made from missing
  // data. `start` is used later as the common base of the merge in `save`.
  const {
    copy: form,
    start,
    change,
    finish,
  } = useWorkingCopy(master && gameMasterToForm(master, EXAMPLE_GAME_STATS), LIST, id);
  const [isSaving, setSaving] = useState(false);
  // Runs when either condition changes and does nothing for a record that loads well. A new config
  // gets the notice as information, a failed load as an error; both then leave the page.
  useEffect(() => {
    if (!isNew && !error) return;
    showMessage(isNew ? CLOSED : 'Failed to load config', isNew ? 'info' : 'error');
    goBack(LIST);
  }, [isNew, error]);

  async function save(written: GameMasterForm) {
    // Checked before `setSaving`, so a form with a problem costs no request and leaves no flag to
    // reset.
    const problem = findGameMasterProblem(written);
    if (problem) return showMessage(problem, 'error');
    setSaving(true);
    try {
      // Somebody may have saved this config elsewhere since the page was opened, so the current
      // version is read right before writing. It goes through the same conversion, with the same
      // example stats, as the record on opening, which makes the two comparable field by field.
      const theirs = gameMasterToForm(await readMaster(id), EXAMPLE_GAME_STATS);
      // A three-way merge: `before` is the common base, against which both sides can have changed.
      // If the name was A at first, is still A on the server and is B here, only this side has
      // changed it. Without a `start` the server's version serves as the base, so no change on the
      // server's side shows.
      const merged = await mergeFormWithServerVersion(
        { before: start ?? theirs, theirs, mine: written },
        { nameOf: name => NAMES[name]! },
      );
      // No result means that nothing may be written. The flag is reset and the form stays as it
      // is, so the user can go on editing and save again.
      if (!merged) return setSaving(false);
      // The path carries no id; it goes into the body through `formToGameMaster`.
      await api.put('dm-configs', formToGameMaster(id, merged));
      showMessage('DM config saved');
      // Reached only when the server has accepted the write. The flag stays on here, unlike after
      // a failure or a merge without a result, so Save can't be pressed again.
      finish();
    } catch (error) {
      showMessage(userErrorMessage(error), 'error');
      // After a failed request the form is untouched and Save works again.
      setSaving(false);
    }
  }
  async function fill() {
    const message =
      'This will fill all fields with the default d20 RPG example. Your current content will be overwritten.';
    // Nothing changes unless the user agrees. The example goes into the form through `change`,
    // like typed text, and still has to pass the check and the merge in `save`.
    if (await askConfirmation({ message, confirmText: 'Use Example' })) change(EXAMPLE_GAME_RULES);
  }

  // Also covers the moment in which the effect above leaves the page, so the code below can rely
  // on a form.
  if (!form) {
    return (
      <BodyContainer>
        <Stack.Screen options={{ title: 'Edit DM Config' }} />
        <Spinner alone size="large" />
      </BodyContainer>
    );
  }
  const { stats } = form;
  // Gives an input its value and its handler for one text field. The handler passes `change` an
  // object with just that key, so the other fields aren't part of the update.
  const field = (name: 'name' | 'systemPrompt' | 'reminder' | 'instruction' | 'guide') => ({
    value: form[name],
    onChangeText: (text: string) => change({ [name]: text }),
  });
  const move = (at: number, by: 1 | -1) => {
    // Either one is undefined if the index lies outside the list, as for the neighbour above the
    // first stat.
    const [stat, neighbour] = [stats[at], stats[at + by]];
    // Swaps two neighbours in copies, without touching the list in the form: moving C up in A, B,
    // C gives A, B, B and then A, C, B. The check matters, because `with` counts negative indexes
    // from the end: moving the first stat up would otherwise overwrite the last one.
    if (stat && neighbour) change({ stats: stats.with(at, neighbour).with(at + by, stat) });
  };
  return (
    <BodyContainer>
      <Stack.Screen
        options={{
          title: 'Edit DM Config',
          // While a save is running the link is disabled, so a second press can't start another
          // merge and write beside the first.
          headerRight: () => (
            <View style={styles.save}>
              <TextLink label={isSaving ? '...' : 'Save'} disabled={isSaving} onPress={() => void save(form)} />
            </View>
          ),
        }}
      />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[
          styles.page,
          { maxWidth: isWide ? DETAIL_DESKTOP_MAX_WIDTH : MAX_WIDTH, paddingBottom: 40 + bottom },
        ]}
      >
        <View style={styles.top}>
          <TextLink label="DM Guide" onPress={() => openLink(SITE.docsUrl + GUIDE)} />
          <PillButton quiet height={40} label="Use Example" onPress={() => void fill()} />
        </View>
        <View style={isWide ? styles.columns : styles.column}>
          <View style={[styles.column, isWide && styles.half]}>
            <EditInput
              title="Name"
              required
              {...field('name')}
              inputProps={{ maxLength: 100, placeholder: 'My Custom DM' }}
            />
            <GameMasterModelPicker
              models={models}
              chosenId={form.recommendedId}
              onChoose={recommendedId => change({ recommendedId })}
            />
            <EditInput
              title="Game Rules"
              tooltip="The rules the DM follows — combat, damage, leveling, healing, etc. The core tool mechanics are handled automatically."
              {...field('systemPrompt')}
              minHeight={300}
              showTokenCount
              maxTokens={10_000}
              inputProps={{ multiline: true, placeholder: '## Rules — Everything Uses d20...' }}
            />
            <EditInput
              title="Game Rule Reminder"
              tooltip="Strong reminders appended at the end of every DM call. Use for critical rules the DM must never forget."
              {...field('reminder')}
              minHeight={150}
              showTokenCount
              maxTokens={500}
              inputProps={{ multiline: true, placeholder: '- Death is PERMANENT. No resurrection...' }}
            />
            <EditInput
              title="Instruction"
              tooltip="Tells the main story AI when and how to call the DM. This appears in the story agent's system prompt."
              {...field('instruction')}
              minHeight={150}
              showTokenCount
              inputProps={{ multiline: true, placeholder: 'This story has a Vovoruv Azuv (DM)...' }}
            />
            <EditInput
              title="Player Guide"
              tooltip="A short guide shown to players in chat settings when DM is enabled. Explain how your game works. Supports markdown."
              {...field('guide')}
              minHeight={80}
              inputProps={{ multiline: true, maxLength: 1000, placeholder: 'This DM uses d20 RPG rules...' }}
            />
          </View>
          <View style={[styles.column, isWide && styles.half]}>
            <View style={styles.words}>
              <StyledText size="title" role="heading">
                Stat Schema
              </StyledText>
              <StyledText size="note">
                Define the stats every character will have. The DM tools are generated from this schema.
              </StyledText>
            </View>
            <View style={[styles.card, styles.still]}>
              <StyledText size="label">{`${ALIVE_STAT.name}  ${STAT_TYPE_LABELS.enum}`}</StyledText>
              <StyledText size="note">{ALIVE_STAT.description}</StyledText>
            </View>
            {stats.map((stat, at) => (
              <GameMasterStatCard
                key={at}
                stat={stat}
                isFirst={at === 0}
                isLast={at === stats.length - 1}
                onChange={changed => change({ stats: stats.with(at, changed) })}
                onMove={by => move(at, by)}
                onRemove={() => change({ stats: stats.toSpliced(at, 1) })}
              />
            ))}
            <PillButton
              quiet
              label="Add Stat"
              icon={<Ionicons name="add" size={18} color={palette.white} />}
              onPress={() => change({ stats: [...stats, { name: '', type: 'text', description: '' }] })}
            />
            <View style={[styles.card, styles.still]}>
              <StyledText size="label">Custom Functions · Coming Soon</StyledText>
              <StyledText size="note">Create your own custom tool functions for the DM agent.</StyledText>
            </View>
          </View>
        </View>
      </ScrollView>
    </BodyContainer>
  );
}

/**
 * `still` dims the two cards that have no controls, to set them apart from the stat cards that can
 * be edited.
 */
const styles = StyleSheet.create({
  page: { width: '100%', alignSelf: 'center', gap: 20, padding: 16 },
  save: { paddingRight: 14 },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: 32 },
  column: { gap: 20 },
  half: { flex: 1, minWidth: 0 },
  words: { gap: 4 },
  card: { gap: 4, padding: 16, borderRadius: 16, borderWidth: 1, borderColor: palette.whiteAlpha[12] },
  still: { opacity: 0.7 },
});
