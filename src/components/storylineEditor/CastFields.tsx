/*
 * Edits the two casts of a storyline draft, its characters and its player personas, with one
 * shared component. The tiles show the snapshots stored in the draft, and these are compared with
 * the current records to find outdated copies. Adding, viewing and editing lead to other routes,
 * while removing, moving and updating rewrite the snapshot list in the draft. An update first
 * reloads the storyline, so that the copy is taken from a fresh record.
 */
import { type Href, router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ActionPill } from '@/components/kit/ActionPill';
import { StyledText } from '@/components/kit/StyledText';
import type { StoryCharacterRole } from '@/helpers/story/editorRoutes';
import { getUpdateStatus } from '@/helpers/text/grades';
import { useAppSelector } from '@/redux/store';
import { askSelection } from '@/services/dialogs';
import { changeDraft } from '@/services/recordDrafts';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import { CharacterButton, type CharacterUpdateStatus } from './CharacterButton';
import type { StorylineTabProps } from './storylineDraft';

/**
 * The keys also serve as translation keys for the headings. `copies` names the draft field with
 * the snapshots, and `part` is the role given to the editor and search routes.
 */
const GROUPS = {
  characters: { copies: 'characterSnapshots', part: 'story-character', tooltip: 'charactersTooltip' },
  playerPersonas: { copies: 'personaSnapshots', part: 'story-persona', tooltip: 'playerPersonasTooltip' },
} as const;

interface Props extends StorylineTabProps {
  /**
   * May resolve to undefined, in which case an update leaves the draft as it is.
   */
  reload: () => Promise<Partial<Storyline> | undefined>;
}

export const CastFields = (props: Props) => (
  <>
    <Group name="characters" {...props} />
    <Group name="playerPersonas" {...props} />
  </>
);

function Group({ name, id, draft, reload }: Props & { name: keyof typeof GROUPS }) {
  const { t } = useTranslation();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const [width, setWidth] = useState(0);
  const { copies, part, tooltip } = GROUPS[name];
  const isCast = name === 'characters';
  const members = draft.record[copies] ?? [];
  const latest = (isCast ? draft.record.characters : draft.record.personas) ?? [];
  // Fits four tiles and their three gaps of 8 into a row, within 76 to 120. A width of 360 gives
  // (360 - 24) / 4 = 84; 300 would give 69 and is raised to 76, so only three fit; 600 would give
  // 144 and is cut to 120. Before the first layout the width is 0 and 84 is used.
  const size = width ? Math.min(120, Math.max(76, Math.floor((width - 24) / 4))) : 84;

  // The change works on the list that `changeDraft` passes in, not on `members` from the render,
  // which can be old once a dialog or reload has been awaited. A missing list counts as empty.
  const write = (change: (members: Character[]) => Character[]) =>
    changeDraft(draft.place, storyline => ({ ...storyline, [copies]: change(storyline[copies] ?? []) }));
  const statusOf = (member: Character): CharacterUpdateStatus => {
    const now = latest.find(({ _id }) => _id === member._id);
    // Deleted personas can still be played in their last version.
    return getUpdateStatus(member, (isCast ? now : now && { ...now, deleted: false }) as Character).updateStatus;
  };
  // Removes the member first and then inserts it, so `to` is its index in the final list: moving 0
  // to 1 turns A, B, C into B, A, C. Both indexes must be in range, which the disabled arrows at
  // the ends take care of.
  const move = (from: number, to: number) =>
    write(members => members.toSpliced(from, 1).toSpliced(to, 0, members[from]!));

  // Editing is offered only to the member's owner and updating only for an outdated copy. A result
  // that matches none of the four keys does nothing.
  async function open(member: Character) {
    const key = await askSelection({
      title: member.name,
      options: [
        { key: 'view', title: t('storylineEdit.view') },
        ...(member._userId === userId ? [{ key: 'edit', title: t('storylineEdit.edit') }] : []),
        { key: 'remove', title: t('storylineEdit.remove') },
        ...(statusOf(member) === 'outdated' ? [{ key: 'update', title: t('storylineEdit.update') }] : []),
      ],
    });
    if (key === 'view') router.push(`/characters/${member._id}?snapshotType=edit-storyline` as Href);
    if (key === 'edit') router.push(editorOf(member._id, part, id));
    if (key === 'remove') write(members => members.filter(({ _id }) => _id !== member._id));
    if (key === 'update') await update(member);
  }
  async function update({ _id }: Character) {
    const storyline = await reload();
    const newest = (isCast ? storyline?.characters : storyline?.personas)?.find(one => one._id === _id);
    // The copy is replaced in place, so the order of the cast stays the same. If the member was
    // removed from the draft during the reload, the map finds no match and does not bring it back.
    if (newest) write(members => members.map(one => (one._id === _id ? { ...newest, update: true } : one)));
  }
  async function add() {
    const key = await askSelection({
      options: [
        {
          key: 'story',
          title: t('storylineEdit.createStoryCharacter'),
          description: t('storylineEdit.createStoryCharacterTooltip'),
        },
        { key: 'main', title: t('storylineEdit.linkCharacter') },
      ],
    });
    if (key === 'story') router.push(editorOf('new', part, id));
    if (key === 'main') router.push(`/characters/search?searchType=${part}` as Href);
  }
  return (
    <View style={styles.group}>
      <View style={styles.head}>
        <View style={styles.words}>
          <StyledText size="title" role="heading">
            {t(`storylineEdit.${name}`)}
          </StyledText>
          <StyledText size="note">{t(`storylineEdit.${tooltip}`)}</StyledText>
        </View>
        <ActionPill
          icon={['ion', 'person-add-outline']}
          label={t('storylineEdit.add')}
          spoken={`${t('storylineEdit.add')}: ${t(`storylineEdit.${name}`)}`}
          onPress={() => void add()}
        />
      </View>
      {members.length > 0 && (
        <View style={styles.grid} onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width)}>
          {members.map((member, i) => (
            <CharacterButton
              key={member._id}
              character={member}
              latest={isCast ? latest.find(({ _id }) => _id === member._id) : undefined}
              updateStatus={statusOf(member)}
              onPress={member => void open(member)}
              index={i}
              total={members.length}
              onMoveLeft={i => move(i, i - 1)}
              onMoveRight={i => move(i, i + 1)}
              size={size}
            />
          ))}
          <CharacterButton size={size} onPress={() => void add()} />
        </View>
      )}
    </View>
  );
}

/**
 * The id 'new' is used for a character that does not exist yet. The storyline id goes along so
 * that the editor route knows the story.
 */
const editorOf = (id: string, type: StoryCharacterRole, _storylineId: string): Href =>
  ({ pathname: '/characters/[_characterId]/edit', params: { _characterId: id, type, _storylineId } }) as Href;

const styles = StyleSheet.create({
  group: { gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 14 },
});
