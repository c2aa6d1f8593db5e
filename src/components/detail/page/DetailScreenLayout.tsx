/*
 * Decides whether a detail page shows its skeleton, an error or the record, and builds the
 * record's page from parts. The parts are created once as a set of elements, and a wide or narrow
 * arrangement places them. The page state, owned by the caller, holds the selected entry and the
 * open panel; hero, thumbnails and step buttons read and change that one selection. Two refs keep
 * the hero pager and the thumbnail strip in step.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { useMenuButtonPosition } from '@/components/kit/menu/useMenuButtonPosition';
import { ContentViewportProvider } from '@/components/kit/video/ContentViewport';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { ScrollProvider } from '@/components/layout/ScrollProvider';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import { capitaliseWord } from '@/helpers/text/words';
import { listHeroGalleryEntries, listLoadoutPictures } from '@/services/detail/heroGallery';
import type { DetailRecord, HeroGalleryEntry } from '@/types/detailPage';
import { DropdownMenu } from '../actions/DropdownMenu';
import { GiftsRow } from '../gifts/GiftsRow';
import { findGalleryIndex, HeroMedia, type HeroMediaHandle, isVideo } from '../hero/HeroMedia';
import { AppearancePicker, getOpenMediaPanel, MediaDescription, MediaPanelToggles } from '../hero/MediaPanels';
import { GalleryGrid, GalleryThumbnailList, type ThumbnailListHandle } from '../hero/Thumbnails';
import { RelatedContent } from '../RelatedContent';
import { StatsRow } from '../StatsRow';
import { TagRow } from '../TagRow';
import { listCategoryAndTags } from '../tags';
import { DescriptionBox } from '../text/DescriptionBox';
import { TranslationBox } from '../text/TranslationBox';
import type { DetailLayoutProps, DetailScreenElements } from './DetailScreenLayout.types';
import { DetailTopBar } from './DetailTopBar';
import { FailedToLoad } from './FailedToLoad';
import { NarrowDetailLayout } from './NarrowDetailLayout';
import { PageMetadataTags } from './PageMetadataTags';
import { useScrollToComments } from './useScrollToComments';
import { WideDetailLayout } from './WideDetailLayout';

export function DetailScreenLayout(props: DetailLayoutProps) {
  const { t } = useTranslation();
  const { data, type, isInitialLoading, renderSkeleton, searchError, fetchData } = props;
  // Comes before the data check, so the first load shows the skeleton instead of the error while
  // there is no record yet.
  if (isInitialLoading && renderSkeleton) return renderSkeleton();
  if (!data) {
    return (
      <FailedToLoad
        searchError={searchError || t(`${type}s.errorLoadFailed`)}
        fetchData={fetchData}
        onBackPress={props.onBackPress}
      />
    );
  }
  return (
    <ScrollProvider>
      <ContentViewportProvider value>
        <DetailPage {...props} data={data} />
      </ContentViewportProvider>
    </ScrollProvider>
  );
}

/**
 * A separate component, so that data is never null here and the hooks run below the scroll and
 * viewport providers.
 */
function DetailPage(props: DetailLayoutProps & { data: DetailRecord }) {
  const { data, type, state, updateState, marks, preview, draftView } = props;
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const scroll = useScrollToComments();
  const menu = useMenuButtonPosition(() => updateState({ dropdownMenu: true }));
  // Starts at 0 and is set by the arrangement through onColumnWidth; related content receives it
  // only in the wide layout.
  const [columnWidth, setColumnWidth] = useState(0);

  const gallery = listHeroGalleryEntries(data, type);
  const loadout = listLoadoutPictures(data, type);
  // The capitalised key is the default text for a category that has no translation.
  const tags = listCategoryAndTags(data.tags, data.category, key =>
    t(`storylineEdit.categoryOptions.${key}`, capitaliseWord(key)),
  );
  const panel = getOpenMediaPanel(state);
  const selected = state.selectedImageUrl;
  const position = findGalleryIndex(gallery, selected);

  // Either ref can be null: the pager exists only on native with an open gallery, the strip only
  // in the narrow layout with the media panel open. Hence the optional calls below.
  const pager = useRef<HeroMediaHandle>(null);
  const strip = useRef<ThumbnailListHandle>(null);
  // Handles a choice made outside the hero, by thumbnail, appearance or step button, and scrolls
  // the pager to it. An entry that is not in the gallery is still selected, but the pager is left
  // alone, since scrollToIndex does not accept -1.
  const select = (entry: HeroGalleryEntry) => {
    updateState({ selectedImageUrl: entry });
    const index = findGalleryIndex(gallery, entry);
    if (index >= 0) pager.current?.show(index);
  };
  // The opposite direction: the hero has already been swiped, so only the state and the strip have
  // to follow. An index outside the gallery is ignored.
  const settle = (index: number) => {
    const entry = gallery[index];
    if (!entry) return;
    updateState({ selectedImageUrl: entry });
    strip.current?.show(index);
  };
  // Returns a handler, or undefined where there is nothing to step to. In a gallery of 3 at
  // position 2, previous selects index 1 and next is undefined because gallery[3] does not exist.
  // Without the check on position, a selection missing from the gallery (-1) would offer index 0
  // as its next picture.
  const stepTo = (index: number) => {
    const entry = position >= 0 ? gallery[index] : undefined;
    return entry && (() => select(entry));
  };

  const mode = modeLabel(preview, draftView);
  const thumbnails = { gallery, selected, onSelect: select };
  // A snapshot has no comments. Leaving the renderer undefined also removes the scroll-to-comments
  // action from the stats row further down.
  const renderComments = state.snapshot ? undefined : props.renderComments;
  // Both arrangements receive this same set, so a new part has to be added here and placed in each
  // of them. The ambience uses the record's own cover first, then that of its first character
  // snapshot.
  const pieces: DetailScreenElements = {
    ambience: coverCardUrl(data.cover) ?? coverCardUrl(data.characterSnapshots?.[0]?.cover),
    topBar: (
      <DetailTopBar
        compact={isWideLayout}
        label={mode && t(mode)}
        onBackPress={props.onBackPress}
        onMorePress={menu.openMoreMenu}
        moreRef={menu.button}
      />
    ),
    media: (
      <HeroMedia
        ref={pager}
        gallery={gallery}
        selected={selected}
        isPaged={panel !== null}
        coverUrl={data.cover?.url}
        nameBottom={isWideLayout ? 16 : 40}
        onSwipe={settle}
      />
    ),
    isPanelOpen: panel !== null,
    steps: { previous: stepTo(position - 1), next: stepTo(position + 1) },
    hasFilms: gallery.some(isVideo),
    toggles: (
      <MediaPanelToggles
        galleryCount={gallery.length}
        loadoutCount={loadout.length}
        hiddenCount={data.hiddenMediaCount}
        state={state}
        updateState={updateState}
      />
    ),
    panel:
      panel === 'loadout' && loadout.length ? (
        <AppearancePicker
          entries={loadout}
          defaultId={data._defaultAppearanceMediaId}
          selectedId={selected?._id}
          onSelect={select}
        />
      ) : panel === 'media' && gallery.length ? (
        <>
          {isWideLayout ? <GalleryGrid {...thumbnails} /> : <GalleryThumbnailList ref={strip} {...thumbnails} />}
          <MediaDescription entry={selected} kind={type} />
        </>
      ) : null,
    description: (
      <>
        <DescriptionBox data={data} kind={type} isWide={isWideLayout} />
        <TranslationBox progress={data.translationProgress} />
      </>
    ),
    tags: (
      <TagRow
        tags={tags}
        isExpanded={state.isTagsExpanded}
        onToggle={() => updateState({ isTagsExpanded: !state.isTagsExpanded })}
        pageOf={props.tagPage}
      />
    ),
    stats: (
      <>
        {/* Whoever is only in a story has no numbers. */}
        {(data.engagement || !state.snapshot) && (
          <StatsRow
            engagement={data.engagement}
            showMessages={type === 'storyline'}
            {...marks}
            onActivity={props.onActivity}
            onScrollToComments={renderComments ? scroll.place.layoutScrollToComments : undefined}
            gifts={props.renderGiftButton?.()}
          />
        )}
        <GiftsRow gifts={data.giftsReceived} onPress={props.onGiftsPress} />
      </>
    ),
    related: !state.snapshot && (
      <RelatedContent
        {...props.relatedProps}
        kind={type}
        columnWidth={isWideLayout ? columnWidth : undefined}
        onPress={props.onCardPress}
      />
    ),
    comments: renderComments?.(scroll.place),
    bottomBar: props.renderBottomBar({
      isLiked: marks.isLiked,
      isCollected: marks.isCollected,
      snapshot: state.snapshot,
      onActivity: props.onActivity,
      version: data.version,
    }),
    scroll,
    columnWidth,
    onColumnWidth: setColumnWidth,
  };
  // The two arrangements are different component types, so switching between them remounts
  // everything inside. The selection, the open panel and the column width survive because they are
  // held above.
  const Arrangement = isWideLayout ? WideDetailLayout : NarrowDetailLayout;
  return (
    <BodyContainer>
      <PageMetadataTags {...props.seoProps} />
      <DropdownMenu
        visible={state.dropdownMenu}
        onClose={() => updateState({ dropdownMenu: false })}
        onSelect={props.onMenuSelect}
        data={data}
        position={menu.position}
        offered={props.menu}
      />
      {props.renderModals?.()}
      <Arrangement layout={props} pieces={pieces} />
      {props.renderHiddenComponents?.()}
    </BodyContainer>
  );
}

/**
 * Returns a translation key, or undefined for a normal page, which then gets no label. Preview and
 * draft together have their own key; otherwise whichever applies is used.
 */
function modeLabel(preview: string | undefined, draftView: boolean | undefined) {
  if (preview) return draftView ? 'common.previewDraftMode' : 'common.previewMode';
  return draftView ? 'common.draftMode' : undefined;
}
