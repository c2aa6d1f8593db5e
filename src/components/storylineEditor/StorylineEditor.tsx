/*
 * Puts together the editor of a storyline, from loading the record to the tabs, the review panels
 * and the actions for saving and publishing. The outer component loads or creates the record, and
 * the inner one runs once a draft exists. Every tab reads and changes that one draft, while lists
 * from the server and token counts are fetched at this level and passed down. The actions can
 * switch the tab and leave the editor, so they are built here, where both are known.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { CoverEditorCard } from '@/components/kit/writing/CoverEditorCard';
import { EditorFrame } from '@/components/kit/writing/EditorFrame';
import type { EditorTab } from '@/components/kit/writing/EditorTabs';
import { MediaGroupLinks } from '@/components/kit/writing/MediaGroupLinks';
import { RecordEditorLoader } from '@/components/kit/writing/RecordEditorLoader';
import { useEditorExit } from '@/components/kit/writing/useEditorExit';
import { useOnModerationDecision } from '@/components/kit/writing/useOnModerationDecision';
import { useRecordForEditing } from '@/components/kit/writing/useRecordForEditing';
import { HELP_PAGE_URLS } from '@/constants/links';
import { createEmptyStorylineOrCharacter } from '@/helpers/story/prepareForEdit';
import { formatPendingVersionName } from '@/helpers/story/versionName';
import { recoverCharactersOfInterruptedSave } from '@/services/writing/recoverCharacters';
import { createStorylineActions } from '@/services/writing/storylineActions';
import { CastFields } from './CastFields';
import { SoundtrackCard } from './music/SoundtrackCard';
import { PublishFields } from './PublishFields';
import { MediaPickerSummary } from './prompts/MediaPickerSummary';
import { PendingUpdatePanel, ReviewRejectionPanels } from './ReviewRejectionPanels';
import { StoryFields } from './StoryFields';
import { StorytellerFields } from './StorytellerFields';
import type { StorylineTabProps } from './storylineDraft';
import { TokenSummary } from './TokenSummary';
import { useFunctionTokenCount, useStorylineEditorData } from './useStorylineEditorData';
import { VisualNovelReadinessCard } from './VisualNovelReadinessCard';

const HOME = '/creation/my-storylines';

type Tab = 'story' | 'media' | 'casts' | 'ai' | 'publish';

export function StorylineEditor() {
  const { t, i18n } = useTranslation();
  // A route without an id is treated as a new storyline.
  const { _storylineId: id = 'new' } = useRouteParams<{ _storylineId: string }>();
  const edited = useRecordForEditing('storyline', id, createEmptyStorylineOrCharacter('storyline', id, i18n.language));
  // The editor is keyed by id, so moving to another storyline starts it afresh, on the first tab
  // and with none of the former state.
  return (
    <RecordEditorLoader
      title={id === 'new' ? t('title.createStoryline') : t('storylineEdit.editStory')}
      texts="storylineEdit"
      edited={edited}
      home={HOME}
    >
      {() => <Editor key={id} id={id} draft={edited.draft} />}
    </RecordEditorLoader>
  );
}

function Editor({ id, draft }: StorylineTabProps) {
  const { t } = useTranslation();
  const [chosenTab, setTab] = useState<Tab>('story');
  const { record, saved, place } = draft;
  // The lists may be missing from the record, so they default to empty ones for the checks on the
  // tabs.
  const { advancedMode, visibility, tags = [], media = [], firstMessages = [], toolSettings, _dmConfigId } = record;
  const isNew = id === 'new';
  const isPublic = visibility === 'public';
  // The 'ai' tab exists just in the advanced mode. If the mode goes off while that tab is chosen,
  // the story tab is shown instead of an empty frame; the choice itself is kept.
  const tab = chosenTab === 'ai' && !advancedMode ? 'story' : chosenTab;
  const { leave, finish } = useEditorExit({ draft, home: HOME, message: t('storylineEdit.unsavedChanges') });
  // Supplies the server data for several tabs, and its `tools` feed the token count below, so the
  // order of these two lines matters.
  const news = useStorylineEditorData(id, record);
  const functions = useFunctionTokenCount(record, news.tools, t('storylineFunctions.functionsReminderPlaceholder'));
  // Receives `setTab` so that an action can bring the author to another tab.
  const actions = createStorylineActions({ place, finish, show: setTab });

  // The cast may have been changed on another screen, so it is refreshed when the author comes
  // back.
  useOnReturnToScreen(() => void actions.refreshCast());
  // Without a connection, the search for missing characters is repeated next time.
  useEffect(() => void recoverCharactersOfInterruptedSave(place, id).catch(() => {}), [place, id]);
  useOnModerationDecision(() => void actions.refreshCast());
  // A story can use either the older game master or the storyteller's tools, not both.
  useEffect(() => {
    // The game master wins and the tools are removed. The emptied list fails the condition on the
    // next run, so the change does not repeat.
    if (_dmConfigId && toolSettings?.length) draft.change({ toolSettings: [] });
  }, [_dmConfigId, toolSettings]);

  // Texts of nothing but spaces count as missing.
  const isTold = [record.title, record.plotSummary, record.plot].every(text => text?.trim());
  // The marks for incomplete tabs follow the draft as it is typed. Media and tags are asked for
  // when the storyline is public: a private one without tags has no mark on the publish tab, and
  // switching it to public sets one.
  const tabs: EditorTab<Tab>[] = [
    {
      key: 'story',
      title: t('storylineEdit.tabs.story'),
      icon: 'book-outline',
      isIncomplete: !isTold || !record.category || !firstMessages.some(text => text.trim()),
    },
    {
      key: 'media',
      title: t('storylineEdit.tabs.media'),
      icon: 'images-outline',
      isIncomplete: isPublic && !media.length,
    },
    { key: 'casts', title: t('storylineEdit.tabs.casts'), icon: 'people-outline' },
    ...(advancedMode
      ? [{ key: 'ai' as const, title: t('storylineEdit.tabs.ai'), icon: 'hardware-chip-outline' as const }]
      : []),
    {
      key: 'publish',
      title: t('storylineEdit.tabs.publish'),
      icon: 'rocket-outline',
      isIncomplete: isPublic && !tags.length,
    },
  ];
  // Read from the saved record and not the draft, so the title names the version that is stored.
  // Without a revision status, a record lacking a version shows as "v1".
  const { revision, version = 1 } = saved;
  const name = revision?.status
    ? formatPendingVersionName(t('storylines.updateDraft'), { version, pendingRevision: revision })
    : `v${version}`;
  // Built once and placed outside the tab conditions, so a rejection or an appeal is visible
  // whichever tab is open.
  const review = (
    <ReviewRejectionPanels
      storyline={record}
      onResubmit={() => void actions.resubmit()}
      onAppeal={actions.appeal}
      onDiscard={() => void actions.discardUpdate()}
    />
  );
  const props = { id, draft };
  // The media tab is split in two so that the review panels come after its cover and media links
  // but before the soundtrack; on the other tabs they come first. A new storyline has no version
  // in its title.
  return (
    <EditorFrame
      texts="storylineEdit"
      title={isNew ? t('title.createStoryline') : `${t('storylineEdit.editStory')} (${name})`}
      help={{ url: HELP_PAGE_URLS.storylines, label: t('storylineEdit.helpGuide') }}
      tabs={tabs}
      tab={tab}
      onTab={setTab}
      onCancel={leave}
      onSave={() => void actions.save()}
    >
      {tab === 'media' && (
        <>
          <CoverEditorCard kind="storyline" id={id} draft={draft} name={record.title} />
          <MediaGroupLinks kind="storyline" id={id} media={media} />
        </>
      )}
      {review}
      {tab === 'story' && <StoryFields {...props} />}
      {tab === 'casts' && <CastFields {...props} reload={actions.reloadCast} />}
      {tab === 'ai' && <StorytellerFields {...props} models={news.models} functions={functions} />}
      {tab === 'media' && (
        <>
          <SoundtrackCard draft={draft} />
          <MediaPickerSummary storyline={record} />
        </>
      )}
      {tab === 'publish' && (
        <PublishFields
          {...props}
          reviews={news.reviews}
          waiting={news.waiting}
          quota={news.quota}
          onSave={() => void actions.save()}
          onDelete={() => void actions.remove()}
        >
          <TokenSummary storyline={record} storytellerPrompt={news.storytellerPrompt} functions={functions} />
          <VisualNovelReadinessCard storyline={record} />
          <PendingUpdatePanel storyline={record} queue={news.queue} onDiscard={() => void actions.discardUpdate()} />
        </PublishFields>
      )}
    </EditorFrame>
  );
}
