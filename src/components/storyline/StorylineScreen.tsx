/*
 * Assembles the storyline detail page. `useStorylinePage` supplies the route, the record with its
 * loading state, and the flow that starts a story; the screen passes these to the shared layout as
 * data, callbacks and render functions. Slots that need the record render nothing until it has
 * arrived. Menu choices pass through one dispatcher, and a refresh reloads the record and the
 * comments together.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type Href, router, useNavigation } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { CommentsContainer, type CommentsHandle } from '@/components/comments/CommentsContainer';
import { ActionBar } from '@/components/detail/actions/ActionBar';
import type { DetailMenuOption } from '@/components/detail/actions/detailMenuOptions';
import { CreatorRow } from '@/components/detail/CreatorRow';
import { GiftButton } from '@/components/detail/gifts/GiftButton';
import { useOnGiftSent } from '@/components/detail/gifts/useOnGiftSent';
import { DetailScreenLayout } from '@/components/detail/page/DetailScreenLayout';
import { CapturableShareCards } from '@/components/detail/share/ShareCards';
import type { ShareCardCapture } from '@/components/detail/share/ShareCards.types';
import { useRelatedContent } from '@/components/detail/useRelatedContent';
import { ReportModal } from '@/components/kit/report/ReportModal';
import { useReactions } from '@/components/kit/useReactions';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { SITE_NAME, SITE_URL } from '@/config/platform';
import { palette } from '@/constants/palette';
import { getLocalisedField } from '@/helpers/text/localised';
import { toggleCommentsEnabled } from '@/services/detail/commentSwitch';
import { getRecordPageUrl, isShareMenuKey, shareRecord, shareRecordAsImage } from '@/services/detail/sharing';
import { goBack } from '@/services/goBack';
import type { CastGridItem } from '@/services/storyline/cast';
import { hideStoryline, toggleAuthorBlocked } from '@/services/storyline/hideOrBlock';
import type { DetailRecord, DetailTag } from '@/types/detailPage';
import type { FeedItem } from '@/types/feed';
import { BadgeRow } from './BadgeRow';
import { CastList } from './CastList';
import { OriginalLanguageNote } from './OriginalLanguageNote';
import { Soundtrack } from './Soundtrack';
import { StorylineDetailTabs } from './StorylineDetailTabs';
import { StorylineSkeleton } from './StorylineSkeleton';
import { StorylineTokenUsage } from './StorylineTokenUsage';
import { StoryOpeningExcerpt } from './StoryOpeningExcerpt';
import { START_BUTTON_COLOURS, StoryStartDialogs } from './StoryStartDialogs';
import { useStorylinePage } from './useStorylinePage';

export function StorylineScreen() {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const { route, page, state, flow, start } = useStorylinePage();
  const { record: storyline } = state;
  // The empty object lets both fields be read as undefined while there is no record.
  const { visibility, status } = storyline ?? {};
  const { react, follow, followerCount, ...marks } = useReactions('storyline', storyline);
  const { _storylineId: id, preview } = route;
  // Route parameters are strings, so only the exact text `true` turns on the draft view.
  const isDraft = route.draft === 'true';
  // Filled by the hidden share cards once they are mounted. `choose` reads the capture function at
  // the moment of the choice, so it may still be undefined then.
  const cards = useRef<ShareCardCapture>(null);
  const [isReporting, setReporting] = useState(false);
  const related = useRelatedContent({
    category: 'storyline',
    id,
    getCharacter: false,
    getStoryline: true,
    pageSize: isWideLayout ? 12 : 10,
  });

  const title = getLocalisedField(storyline, 'title');
  const navigation = useNavigation();
  // Waits for the record so that the generic title isn't set while loading. A loaded storyline
  // without a title gets the translated fallback.
  useEffect(() => {
    if (storyline) navigation.setOptions({ title: title || t('title.storyline') });
  }, [navigation, storyline, title, t]);

  const comments = useRef<CommentsHandle>(null);
  // Starts both reloads without waiting for either. The comments handle is null until the comments
  // are mounted, hence the optional call. The same function runs on a pull to refresh and after a
  // gift has been sent.
  const refresh = () => {
    void page.refresh();
    void comments.current?.refreshComments();
  };
  useOnGiftSent(id, refresh);

  // Does nothing until the record is there, since most branches need it. The keys that
  // `isShareMenuKey` accepts share one call, and the others are matched one by one. Editing
  // replaces this page in the history, so going back from the editor doesn't land on it, whereas
  // insights are pushed on top and lead back here.
  const choose = (key: DetailMenuOption) => {
    if (!storyline) return;
    if (isShareMenuKey(key)) void shareRecord('storyline', storyline, key);
    else if (key === 'shareImage') void shareRecordAsImage('storyline', storyline, cards.current?.capture);
    else if (key === 'edit') router.replace(`/storylines/${id}/edit`);
    else if (key === 'toggleComments') void toggleCommentsEnabled('storyline', page);
    else if (key === 'creatorInsight') router.push(`/storylines/${id}/insights`);
    else if (key === 'report') setReporting(true);
    else if (key === 'hide') void hideStoryline(storyline);
    else if (key === 'block') void toggleAuthorBlocked(storyline, page.refresh);
  };
  // Codex characters have a page of their own; the others live under this storyline and must carry
  // its view along. Draft wins over preview when both are set: for storyline `s` and character
  // `c`, a draft gives `/storylines/s/characters/c?draft=true`.
  const pageOf = ({ kind, _id }: CastGridItem) => {
    if (kind === 'codex') return `/characters/${_id}`;
    return `/storylines/${id}/characters/${_id}${isDraft ? '?draft=true' : preview ? '?preview=true' : ''}`;
  };

  // The gift button disappears only when the creator's `receiveGifts` is exactly false, so a
  // missing setting still shows it; actually receiving also requires a monetized, public and
  // approved storyline. The comments are keyed by record id, so that another storyline gets a
  // fresh container instead of inheriting state. Live view clears `snapshotType` on the current
  // route rather than opening a new page. On narrow layouts the soundtrack is also given to the
  // accordion slot.
  return (
    <DetailScreenLayout
      type="storyline"
      data={storyline as DetailRecord | null}
      state={state}
      updateState={page.update}
      loading={state.loading}
      isInitialLoading={state.isInitialLoading}
      searchError={state.searchError}
      fetchData={page.retry}
      onRefresh={refresh}
      onBackPress={leave}
      menu={MENU}
      onMenuSelect={choose}
      marks={marks}
      onActivity={react}
      tagPage={tagPage}
      onGiftsPress={() => router.push(`/storylines/${id}/gift-leaderboard`)}
      onCardPress={openRelated}
      relatedProps={related}
      preview={preview}
      draftView={isDraft}
      seoProps={getLinkPreviewMetadata(id, storyline)}
      renderSkeleton={() => <StorylineSkeleton preview={Boolean(preview)} onBackPress={leave} />}
      renderGiftButton={() =>
        storyline &&
        storyline.user?.receiveGifts !== false && (
          <GiftButton
            context={{ type: 'storyline', id: storyline._id, data: { title } }}
            received={storyline.engagement?.totalTipsCount}
            canReceive={storyline.monetized === true && visibility === 'public' && status === 'approved'}
          />
        )
      }
      renderBadges={() =>
        storyline && <BadgeRow storyline={storyline} isDraft={isDraft} isFromCampaign={Boolean(route.utm_source)} />
      }
      renderOpening={() =>
        storyline && (
          <>
            <OriginalLanguageNote storyline={storyline} isInset />
            <StoryOpeningExcerpt storyline={storyline} />
          </>
        )
      }
      renderAfterDescription={() => storyline && <CastList storyline={storyline} pageOf={pageOf} />}
      renderAboveComments={() => storyline && <Soundtrack storyline={storyline} />}
      renderAccordions={() =>
        storyline && (
          <>
            <CreatorRow
              record={storyline}
              isFollowing={marks.isFollowing}
              followerCount={followerCount}
              onFollow={follow}
            />
            {!isWideLayout && <Soundtrack storyline={storyline} />}
            <StorylineDetailTabs storyline={storyline} />
            <StorylineTokenUsage storyline={storyline} />
          </>
        )
      }
      renderComments={place =>
        storyline && (
          <CommentsContainer
            key={storyline._id}
            ref={comments}
            kind="storyline"
            record={storyline}
            focus={route}
            isInitialLoading={state.isInitialLoading}
            place={place}
          />
        )
      }
      renderBottomBar={bar => (
        <ActionBar
          {...bar}
          kind="storyline"
          label={t('storylines.startButton')}
          icon={<Ionicons name="play" size={19} color={palette.white} />}
          fill={START_BUTTON_COLOURS}
          onPress={flow.start}
          onLiveView={() => router.setParams({ snapshotType: undefined })}
        />
      )}
      renderModals={() => (
        <>
          <StoryStartDialogs flow={flow} state={start} />
          <ReportModal
            visible={isReporting}
            onClose={() => setReporting(false)}
            reportEndpoint={`storylines/${id}/report`}
            subtitle={t('report.contentSubtitle')}
          />
        </>
      )}
      renderHiddenComponents={() =>
        storyline && <CapturableShareCards ref={cards} kind="storyline" record={storyline as DetailRecord} />
      }
    />
  );
}

/**
 * This and the helpers below stand outside the component, so they keep the same identity between
 * renders. The component may refer to them before their declaration because it reads them only
 * when it renders, after the module has loaded.
 */
const MENU: readonly DetailMenuOption[] = [
  'share',
  'shareLink',
  'shareDraftLink',
  'shareImage',
  'edit',
  'toggleComments',
  'creatorInsight',
  'report',
  'hide',
  'block',
];

/** Users who came by a link have no previous page; they go to the story search. */
const leave = () => goBack('/explore?type=storyline');

/**
 * Category tags filter storylines by key. Other tags search by their original name, which is free
 * text and must be encoded: `sea & sky` becomes `sea%20%26%20sky`, where a bare `&` would end the
 * parameter.
 */
const tagPage = (tag: DetailTag) =>
  tag.isCategory
    ? `/explore?type=storyline&category=${tag.categoryKey}`
    : `/explore?tags=${encodeURIComponent(tag.originalName)}`;

/**
 * Any type other than `character` opens as a storyline. The cast is needed because a path
 * assembled at run time isn't known to the typed routes.
 */
const openRelated = ({ _id, type }: FeedItem) =>
  router.push(`/${type === 'character' ? 'characters' : 'storylines'}/${_id}?src=related` as Href);

/**
 * Also works before the record has loaded, when it yields the site name, the fixed description and
 * the default image. The description tries the summary, then the first 160 characters of the plot,
 * then the fixed sentence. Using `||` instead of `??` makes an empty text fall through as well.
 */
function getLinkPreviewMetadata(id = '', storyline: ReturnType<typeof useStorylinePage>['state']['record']) {
  const title = getLocalisedField(storyline, 'title');
  return {
    title: title ? `${title} - ${SITE_NAME}` : SITE_NAME,
    description:
      getLocalisedField(storyline, 'plotSummary') ||
      getLocalisedField(storyline, 'plot')?.slice(0, 160) ||
      'Experience an interactive velmora adventure',
    image: storyline?.cover?.url || `${SITE_URL}/og-image.png`,
    url: getRecordPageUrl('storyline', id),
  };
}
