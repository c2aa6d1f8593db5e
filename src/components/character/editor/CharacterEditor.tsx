/*
 * Edits one character, either on its own or as part of a story. The route parameters decide which:
 * a story role leads through OfStory, which loads the story's draft first, and anything else goes
 * straight to Gate. Gate loads the character's draft and hands it to Editor, which shows the tabs
 * and handles saving, deleting and leaving. The text being edited lives in the shared draft, not
 * in component state, so the tabs write to the draft and Editor reads the record back from it. A
 * saved story character is also written into the story's draft.
 */
import { type Href, router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { CoverEditorCard } from '@/components/kit/writing/CoverEditorCard';
import { EditorFrame } from '@/components/kit/writing/EditorFrame';
import type { EditorTab } from '@/components/kit/writing/EditorTabs';
import { MediaGroupLink, MediaGroupLinks } from '@/components/kit/writing/MediaGroupLinks';
import { RecordEditorLoader } from '@/components/kit/writing/RecordEditorLoader';
import { useEditorExit } from '@/components/kit/writing/useEditorExit';
import { useOnModerationDecision } from '@/components/kit/writing/useOnModerationDecision';
import { useRecordForEditing } from '@/components/kit/writing/useRecordForEditing';
import { HELP_PAGE_URLS } from '@/constants/links';
import { palette } from '@/constants/palette';
import { filterMediaByGroup } from '@/helpers/media/mediaEntries';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { deleteRecordIfExists } from '@/helpers/net/retries';
import {
  draftIdOfRoute,
  getEditorRoute,
  isStoryCharacterRole,
  type StoryCharacterRole,
} from '@/helpers/story/editorRoutes';
import { createEmptyStorylineOrCharacter } from '@/helpers/story/prepareForEdit';
import { setCurrentUser, updateUserCounts } from '@/redux/authSlice';
import { type DraftKey, findTopmostOpenDraftKey } from '@/redux/editSlice';
import { store } from '@/redux/store';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { changeDraft, mergeServerDataIntoDraft } from '@/services/recordDrafts';
import { runWithLoadingLayer } from '@/services/runWithLoadingLayer';
import { putCharacterIntoStorylineDraft } from '@/services/storyline/linkCharacter';
import { saveRecord } from '@/services/writing/recordSave';
import { showSavedMessage } from '@/services/writing/showSavedMessage';
import type { Character } from '@/types/character';
import type { UserProfile } from '@/types/user';
import type { CharacterDraft } from './characterDraft';
import { ProfileFields } from './ProfileFields';
import { PublishFields } from './PublishFields';
import { StartingCharacterSheet } from './StartingCharacterSheet';
import { VoiceList } from './VoiceList';

interface Params {
  _characterId?: string;
  type?: string;
  _storylineId?: string;
}

/** Storyline that the new character joins, and its role there. */
interface Story {
  part: StoryCharacterRole;
  /**
   * Key of the story's draft in the store, into which a saved character is written.
   */
  place: DraftKey<'storyline'>;
}

/**
 * Exit target for a character edited outside a story; a story's character uses the story's editor
 * instead.
 */
const HOME = '/creation/my-characters';

export function CharacterEditor() {
  // A route without a character id means a new character.
  const { _characterId = 'new', type, _storylineId } = useRouteParams<Params>();
  // If the URL names no story, the character belongs to the story whose editor is open below this screen.
  const [below] = useState(() =>
    findTopmostOpenDraftKey(store.getState().edit, 'storyline')?.replace('storyline/', ''),
  );
  // The id in the URL wins over the story open below, and without either the story itself is new.
  // With no _storylineId and an open draft 'storyline/abc', the result is 'abc'.
  const storyId = _storylineId ?? below ?? 'new';
  // The keys remount the editor when the route changes to another character, role or story, so the
  // chosen tab and other local state don't carry over. A missing or unknown type falls through to
  // the standalone editor.
  return isStoryCharacterRole(type) ? (
    <OfStory key={`${_characterId} ${type} ${storyId}`} id={_characterId} part={type} storyId={storyId} />
  ) : (
    <Gate key={_characterId} id={_characterId} home={HOME} />
  );
}

/** A story's character can only be edited together with its story, so the story's draft stays loaded. */
function OfStory({ id, part, storyId }: { id: string; part: StoryCharacterRole; storyId: string }) {
  const { i18n } = useTranslation();
  // Loads the story under its own id, separately from the character that Gate loads further down.
  const edited = useRecordForEditing(
    'storyline',
    storyId,
    createEmptyStorylineOrCharacter('storyline', storyId, i18n.language),
  );
  // Leaving the character leads back to the editor of its story.
  const home = getEditorRoute('storyline', storyId);
  return (
    <RecordEditorLoader texts="storylineEdit" edited={edited} home={home}>
      {() => <Gate id={draftIdOfRoute(id, part, storyId)} home={home} story={{ part, place: edited.draft.place }} />}
    </RecordEditorLoader>
  );
}

type GateProps = Pick<EditorProps, 'id' | 'home' | 'story'>;

function Gate(props: GateProps) {
  const { t, i18n } = useTranslation();
  const edited = useRecordForEditing(
    'character',
    props.id,
    createEmptyStorylineOrCharacter('character', props.id, i18n.language),
  );
  // Tests the prefix rather than the whole word, so an id that merely begins with 'new' also
  // counts as a new character.
  const isNew = props.id.startsWith('new');
  return (
    <RecordEditorLoader
      title={t(isNew ? 'title.createCharacter' : 'characterEdit.editCharacter')}
      texts="characterEdit"
      edited={edited}
      home={props.home}
    >
      {() => <Editor {...props} draft={edited.draft} />}
    </RecordEditorLoader>
  );
}

interface EditorProps {
  id: string;
  home: Href;
  story?: Story;
  draft: CharacterDraft;
}

/**
 * Updates the draft after a moderator has decided about the character. This doesn't count as a change by the author.
 */
async function readDecision(place: CharacterDraft['place'], id: string) {
  // Picks just the fields that a decision touches. Merging the whole answer would also replace
  // texts the author is still editing with the server's version.
  const { draft, status, reason, version, publishedAt } = (await api.get<Character>(`characters/${id}`)).data;
  mergeServerDataIntoDraft(place, { draft, status, reason, version, publishedAt });
}

type Tab = 'profile' | 'media' | 'sheets' | 'publish';

function Editor({ id, home, story, draft }: EditorProps) {
  const { t } = useTranslation();
  const [chosenTab, setTab] = useState<Tab>('profile');
  const { place, record } = draft;
  const { media = [], advancedMode, visibility, version, languageCode } = record;
  const isNew = id.startsWith('new');
  const isPublic = visibility === 'public';
  // The sheets tab exists in advanced mode only. If that mode goes off while the tab is chosen,
  // the profile is shown instead of an empty frame.
  const tab = chosenTab === 'sheets' && !advancedMode ? 'profile' : chosenTab;
  const { leave, finish } = useEditorExit({ draft, home, message: t('characterEdit.unsavedChanges') });

  // Needs a stored character, since a new one has no _id to ask for. A failed request is ignored
  // on purpose: the editor keeps working with the state it has.
  useOnModerationDecision(() => {
    if (record._id) void readDecision(place, record._id).catch(() => {});
  });

  async function save() {
    // Guests may only write characters for their own story.
    if (!story && !requireFullAccount()) return;
    // A record without an _id has not been stored yet; this picks the wording of the saved message
    // further down.
    const isFirst = !record._id;
    try {
      const saved = await saveRecord<'character'>({
        place,
        saving: t('characterEdit.saving'),
        onSaved(saved) {
          // The signed-in user carries a copy of the default character. Without this update,
          // screens that read that copy would go on showing the old name or picture after a save.
          const { user } = store.getState().auth;
          if (user?.defaultCharacter?._id === saved._id)
            store.dispatch(setCurrentUser({ ...user, defaultCharacter: saved }));
          // Links the character into the story's draft, not into the stored story, so the story
          // still has to be saved by itself. isNew tells the helper whether this character was
          // just created.
          if (story) putCharacterIntoStorylineDraft(story.place, story.part, saved, isNew);
        },
      });
      // An empty result ends the save quietly: no message appears and the editor stays open with
      // the draft.
      if (!saved) return;
      // A public character can come back as unlisted after an edit. The author is told so in place
      // of the usual message. For a story's character that usual message is left out.
      if (isPublic && saved.visibility === 'unlisted') showMessage(t('characterEdit.unlistedByEdit'));
      else if (!story) showSavedMessage('character', isFirst);
      finish();
    } catch (error) {
      // finish() is not reached after an error, so the author stays in the editor and can try
      // again.
      console.error('saveCharacter error:', error);
      showMessage(t('characterEdit.savingError', { error: userErrorMessage(error) }), 'error');
    }
  }
  async function saveOrAsk() {
    // A character cannot be made public here by itself: one marked public without a publishedAt is
    // refused before anything is sent.
    if (isPublic && !record.publishedAt)
      return showMessage(t('characterEdit.publishWithoutStorylineNotAllowed'), 'error');
    const question = {
      message: t('characterEdit.publicContentWarning'),
      confirmText: t('characterEdit.submit'),
      confirmStyle: { color: palette.goldenrod },
    };
    // Private and unlisted characters are saved at once. A published one is saved at once if it
    // already has a draft; without a draft the author must confirm first, and declining leaves
    // everything as it was.
    if (!isPublic || record.draft || (await askConfirmation(question))) await save();
  }
  async function remove() {
    if (!(await askConfirmation({ message: t('characterEdit.deleteConfirm') }))) return;
    const isGone = await runWithLoadingLayer(async () => {
      // The answer may be null, hence the optional access below; the user's counts are then left
      // as they are.
      const data = await deleteRecordIfExists<{ userCounts?: Partial<UserProfile> } | null>(`characters/${record._id}`);
      if (data?.userCounts) store.dispatch(updateUserCounts(data.userCounts));
    });
    // The draft is thrown away only past this point, so the author's text survives when the
    // loading layer reports no success.
    if (!isGone) return;
    draft.discard();
    finish();
  }

  // isIncomplete marks a tab but doesn't block saving here. A name of blanks counts as missing. A
  // public character needs at least one visible entry that isn't an appearance: with just a hidden
  // image and one appearance, the media tab is marked. The sheets tab is inserted before the
  // publish tab in advanced mode.
  const tabs: EditorTab<Tab>[] = [
    {
      key: 'profile',
      title: t('characterEdit.tabs.profile'),
      icon: 'person-outline',
      isIncomplete: !record.name?.trim(),
    },
    {
      key: 'media',
      title: t('characterEdit.tabs.media'),
      icon: 'images-outline',
      isIncomplete:
        isPublic && !media.some(({ hidden, compositionType }) => !hidden && compositionType !== 'appearance'),
    },
    ...(advancedMode
      ? [{ key: 'sheets' as const, title: t('characterEdit.tabs.sheets'), icon: 'reader-outline' as const }]
      : []),
    { key: 'publish', title: t('characterEdit.tabs.publish'), icon: 'rocket-outline' },
  ];
  // A record without a version is shown as v1.
  const title = isNew
    ? t('title.createCharacter')
    : `${t(record.draft ? 'characterEdit.editCharacterDraft' : 'characterEdit.editCharacter')} (v${version ?? 1})`;
  // The rejection shown is that of the record itself, or else that of its draft; without a
  // rejected status in either there is none. The loadout link is left out for new characters,
  // because its route needs a stored id. Voices and sheets are changed through functions that
  // receive the draft's current value, with an empty list or object in place of a missing one.
  return (
    <EditorFrame
      texts="characterEdit"
      title={title}
      help={{ url: HELP_PAGE_URLS.characters, label: t('characterEdit.helpGuide') }}
      tabs={tabs}
      tab={tab}
      onTab={setTab}
      onCancel={leave}
      onSave={() => void saveOrAsk()}
      rejection={[record, record.draft].find(one => one?.status === 'rejected')?.reason}
    >
      {tab === 'profile' && <ProfileFields draft={draft} />}
      {tab === 'media' && (
        <>
          <CoverEditorCard kind="character" id={id} draft={draft} name={record.name} />
          <MediaGroupLinks kind="character" id={id} media={media} />
          {!isNew && (
            <MediaGroupLink
              icon="shirt-outline"
              label={t('loadout.title')}
              entries={filterMediaByGroup(media, 'appearance')}
              onPress={() => router.push(`/characters/${id}/loadout`)}
            />
          )}
          <VoiceList
            voices={record.voices}
            languageCode={languageCode}
            onChange={change => changeDraft(place, record => ({ ...record, voices: change(record.voices ?? []) }))}
          />
        </>
      )}
      {tab === 'sheets' && (
        <StartingCharacterSheet
          sheet={record.sheets}
          onChange={change => changeDraft(place, record => ({ ...record, sheets: change(record.sheets ?? {}) }))}
        />
      )}
      {tab === 'publish' && <PublishFields draft={draft} onSave={() => void save()} onDelete={() => void remove()} />}
    </EditorFrame>
  );
}
