/*
 * Joins the character record, its reactions, comments, sharing and reporting into the shared
 * detail layout. useCharacterPage supplies the route, the load state and the page actions; the
 * screen turns them into callbacks and render functions for DetailScreenLayout. Parts that need
 * the record return null until it has loaded, while the report dialog and bottom bar are built
 * without waiting for it. The helpers below the component work out links, breadcrumbs and preview
 * metadata from the route and a record that may still be null.
 */
import sparkles from '@assets/magicalButton.png';
import { type Href, router, useNavigation } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { CommentsContainer, type CommentsHandle } from '@/components/comments/CommentsContainer';
import { ActionBar } from '@/components/detail/actions/ActionBar';
import type { DetailMenuOption } from '@/components/detail/actions/detailMenuOptions';
import { CreatorRow } from '@/components/detail/CreatorRow';
import type { Crumb } from '@/components/detail/page/Breadcrumb';
import { DetailScreenLayout } from '@/components/detail/page/DetailScreenLayout';
import { DetailSkeleton } from '@/components/detail/page/DetailSkeleton';
import { CapturableShareCards } from '@/components/detail/share/ShareCards';
import type { ShareCardCapture } from '@/components/detail/share/ShareCards.types';
import { useRelatedContent } from '@/components/detail/useRelatedContent';
import { Picture } from '@/components/kit/Picture';
import { ReportModal } from '@/components/kit/report/ReportModal';
import { useReactions } from '@/components/kit/useReactions';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { StartStoryButton } from '@/components/storyline/StartStoryButton';
import { SITE_NAME, SITE_URL } from '@/config/platform';
import { getLocalisedField } from '@/helpers/text/localised';
import type { CharacterPageParams, CharacterPageRecord } from '@/services/detail/characterPage';
import { toggleCommentsEnabled } from '@/services/detail/commentSwitch';
import { getRecordPageUrl, isShareMenuKey, shareRecord, shareRecordAsImage } from '@/services/detail/sharing';
import { goBack } from '@/services/goBack';
import { toggleAuthorBlocked } from '@/services/storyline/hideOrBlock';
import type { DetailRecord, DetailTag } from '@/types/detailPage';
import type { FeedItem } from '@/types/feed';
import { CharacterBadges } from './CharacterBadges';
import { CharacterDetails } from './CharacterDetails';
import { useCharacterPage } from './useCharacterPage';

export function CharacterScreen() {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const { route, page, state } = useCharacterPage();
  const { record: character } = state;
  // The rest object goes to the layout as a whole and also holds isFollowing, which the creator
  // row reads. The three names taken out are passed on separately.
  const { react, follow, followerCount, ...marks } = useReactions('character', character);
  const cards = useRef<ShareCardCapture>(null);
  const [isReporting, setReporting] = useState(false);
  // A route without an id gives an empty string, so the hooks below can still run on every render
  // in the same order.
  const { _characterId: id = '', preview } = route;
  const related = useRelatedContent({
    category: 'character',
    id,
    getCharacter: true,
    getStoryline: false,
    pageSize: isWideLayout ? 12 : 10,
  });

  const name = getLocalisedField(character, 'name');
  const navigation = useNavigation();
  // The title is left alone until the record arrives. After that an empty name falls back to the
  // translated generic title, and a language change sets it again through t.
  useEffect(() => {
    if (character) navigation.setOptions({ title: name || t('title.character') });
  }, [navigation, character, name, t]);

  // Filled once the comments container mounts, which waits for the record. That container is keyed
  // by the character id, so another character gets a new container and a new handle.
  const comments = useRef<CommentsHandle>(null);
  // Handles a menu choice; without a record every choice is ignored. The share keys are tested
  // first as a group, then the rest one by one. Editing replaces the current page, so going back
  // from the editor does not return to this entry. Asynchronous actions are started and not
  // awaited.
  const choose = (key: DetailMenuOption) => {
    if (!character) return;
    if (isShareMenuKey(key)) void shareRecord('character', character, key);
    else if (key === 'shareImage') void shareRecordAsImage('character', character, cards.current?.capture);
    else if (key === 'edit') router.replace(`/characters/${id}/edit`);
    else if (key === 'toggleComments') void toggleCommentsEnabled('character', page);
    else if (key === 'report') setReporting(true);
    else if (key === 'block') void toggleAuthorBlocked(character, page.refresh);
  };

  return (
    <DetailScreenLayout
      type="character"
      data={character as DetailRecord | null}
      state={state}
      updateState={page.update}
      loading={state.loading}
      isInitialLoading={state.isInitialLoading}
      searchError={state.searchError}
      fetchData={page.retry}
      onRefresh={() => {
        // The record and the comments are fetched independently, and neither waits for the other.
        // The optional call covers a refresh before the comments have mounted.
        void page.refresh();
        void comments.current?.refreshComments();
      }}
      onBackPress={leave}
      menu={MENU}
      onMenuSelect={choose}
      marks={marks}
      onActivity={react}
      tagPage={tagPage}
      onCardPress={openRelated}
      relatedProps={related}
      preview={preview}
      breadcrumb={crumbsOf(route, character, t('storylines.storyline'))}
      seoProps={getLinkPreviewMetadata(id, character)}
      renderSkeleton={() => <DetailSkeleton preview={Boolean(preview)} onBackPress={leave} />}
      renderBadges={() => character && <CharacterBadges character={character} />}
      renderAccordions={() =>
        character && (
          <>
            <CreatorRow
              record={character}
              isFollowing={marks.isFollowing}
              followerCount={followerCount}
              onFollow={follow}
            />
            <CharacterDetails character={character} />
          </>
        )
      }
      renderComments={place =>
        character && (
          <CommentsContainer
            key={character._id}
            ref={comments}
            kind="character"
            record={character}
            focus={route}
            isInitialLoading={state.isInitialLoading}
            place={place}
          />
        )
      }
      renderBottomBar={bar => (
        <ActionBar
          {...bar}
          kind="character"
          label={t('characters.exploreButton')}
          icon={<Picture source={sparkles} style={{ width: 22, height: 22 }} />}
          onPress={() =>
            router.push({ pathname: '/explore', params: { _characterIds: [id], characterNames: [name!] } })
          }
          onLiveView={createCurrentVersionOpener(route, character)}
          onward={
            route._storylineId && <StartStoryButton storylineId={route._storylineId} isDraft={route.draft === 'true'} />
          }
        />
      )}
      renderModals={() => (
        <ReportModal
          visible={isReporting}
          onClose={() => setReporting(false)}
          reportEndpoint={`characters/${id}/report`}
          subtitle={t('report.contentSubtitle')}
        />
      )}
      renderHiddenComponents={() =>
        character && <CapturableShareCards ref={cards} kind="character" record={character as DetailRecord} />
      }
    />
  );
}

/**
 * A key added here also needs a branch in choose, unless isShareMenuKey accepts it; otherwise
 * selecting it does nothing.
 */
const MENU: readonly DetailMenuOption[] = [
  'share',
  'shareLink',
  'shareImage',
  'edit',
  'toggleComments',
  'report',
  'block',
];

/** Users who came by a link have no previous page; they go to the character search. */
const leave = () => goBack('/explore?type=character');

/**
 * Categories are searched by key, other tags by original name. Encoding keeps characters such as &
 * or # inside the value: a tag named "cats & dogs" gives tags=cats%20%26%20dogs.
 */
const tagPage = (tag: DetailTag) =>
  `/explore?tags=${encodeURIComponent(tag.isCategory ? tag.categoryKey : tag.originalName)}`;

/**
 * Anything that is not a storyline opens as a character. The src parameter marks the visit as
 * coming from the related list.
 */
const openRelated = ({ _id, type }: FeedItem) =>
  router.push(`/${type === 'storyline' ? 'storylines' : 'characters'}/${_id}?src=related` as Href);

/**
 * Returns the handler that leads from the shown version to the current one, or undefined when
 * there is none to offer.
 */
function createCurrentVersionOpener(
  { _characterId, _storylineId }: CharacterPageParams,
  character: CharacterPageRecord | null,
) {
  // Just an explicit false or a hidden visibility blocks the handler. A record still loading, or
  // one without liveViewable, passes.
  if (character?.liveViewable === false || character?.visibility === 'hidden') return undefined;
  // Opened from a storyline, the character gets its plain page on top of the stack, so back
  // returns to the storyline's version. Otherwise the next line clears snapshotType on the same
  // page.
  if (_storylineId) return () => router.push(`/characters/${_characterId}` as Href);
  return () => router.setParams({ snapshotType: undefined });
}

/**
 * Builds the trail from a storyline to this character. A character opened on its own, or not yet
 * loaded, gets an empty trail.
 */
function crumbsOf(
  { _storylineId, draft }: CharacterPageParams,
  character: CharacterPageRecord | null,
  story: string,
): Crumb[] {
  if (!_storylineId || !character) return [];
  // Route parameters are strings, hence the comparison with 'true'. For storyline 7 opened as a
  // draft the path is /storylines/7?draft=true, so the draft is reopened and not the plain page.
  const back = `/storylines/${_storylineId}${draft === 'true' ? '?draft=true' : ''}` as Href;
  return [
    { label: character._snapshotStorylineTitle || story, onPress: () => goBack(back) },
    { label: getLocalisedField(character, 'name') ?? '' },
  ];
}

/**
 * Must work with a null record, because the layout asks for metadata during loading too; the site
 * name, a fixed description, the default image and the site address then stand in. The description
 * takes the first non-empty choice: the summary, the first 160 characters of the full description,
 * or the fixed sentence.
 */
function getLinkPreviewMetadata(id: string, character: CharacterPageRecord | null) {
  const name = getLocalisedField(character, 'name');
  return {
    title: name ? `${name} - ${SITE_NAME}` : SITE_NAME,
    description:
      getLocalisedField(character, 'descriptionSummary') ||
      getLocalisedField(character, 'description')?.slice(0, 160) ||
      'Explore unique characters',
    image: character?.cover?.url || `${SITE_URL}/og-image.png`,
    url: character ? getRecordPageUrl('character', id) : SITE_URL,
  };
}
