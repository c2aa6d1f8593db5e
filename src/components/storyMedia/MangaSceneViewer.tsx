/*
 * Shows the manga scenes of a reply one at a time, as a strip of pages with a cost bar above and a
 * pager below. The selected index picks the scene, which usePollMangaScene follows, and each page
 * is drawn as a picture, a waiting panel or a failure. Pressing a page opens a menu whose answer
 * either starts a service call or sets one of three states that open the enlarged page, a prompt
 * sheet or the report dialog. Service calls find the reply through the same place object.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Fragment, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { AiContentReportModal } from '@/components/message/AiContentReportModal';
import { SceneImage } from '@/components/message/media/SceneImage';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { shareImageFile } from '@/helpers/device/share/share';
import { askSelection, showMessage } from '@/services/dialogs';
import {
  editPage,
  getMangaPageDisplayState,
  isMangaSceneBeingDrawn,
  mediaIdOfMangaPage,
  redrawMangaPage,
  revertMangaPage,
  selectMangaScene,
} from '@/services/message/media/mangaScenes';
import type { ReplyLocation } from '@/services/message/media/replyPictureActions';
import type { MangaPage, Message, MessageChoice } from '@/types/message';
import { MangaBarButton, MangaCostBar, mangaBarStyles } from './MangaBar';
import { MangaPageEditSheet, MangaPageRegenerateSheet } from './MangaPageSheets';
import { usePollMangaScene, useSelectedSceneIndex } from './useMangaScene';
import { ZoomableMangaPage } from './ZoomableMangaPage';

interface MangaSceneViewerProps {
  message: Message;
  choice: MessageChoice;
  isGenerating: boolean;
  status: string | null;
  fillContainer?: boolean;
}

/**
 * Turned into a maximum width by way of the page ratio: a window 900 high gives 900 * 0.8 * 2/3 =
 * 480, at which a 2:3 page is 720 high.
 */
const MAX_WINDOW_HEIGHT_SHARE = 0.8;
/**
 * Also the shape of the waiting and failure panels, so a typical page arriving later moves the
 * strip little.
 */
const PAGE_ASPECT_RATIO = 2 / 3;

export function MangaSceneViewer({
  message,
  choice,
  isGenerating,
  status,
  fillContainer = false,
}: MangaSceneViewerProps) {
  const { t } = useTranslation();
  const { windowHeight } = useLayoutContext();
  const chat = useChat();
  const place: ReplyLocation = { chat, messageId: message._id, choiceId: choice._id };
  const { mangaScenes: scenes = [] } = choice;
  const [index, setIndex] = useSelectedSceneIndex(scenes);
  // Undefined when the reply has no scenes yet.
  const scene = scenes[index];
  // Called before the early return below, since hooks must run in the same order on each render;
  // it therefore has to accept an undefined scene.
  usePollMangaScene(place, scene, isGenerating);
  // Holds the page as it was when the menu opened, together with the sheet to show for it.
  const [sheet, setSheet] = useState<{ kind: 'redraw' | 'edit'; page: MangaPage } | null>(null);
  const [enlarged, setEnlarged] = useState<MangaPage | null>(null);
  // Media id of the page being reported; null keeps the dialog hidden.
  const [reported, setReported] = useState<string | null>(null);

  const frame = [
    styles.strip,
    !fillContainer && [styles.inline, { maxWidth: windowHeight * MAX_WINDOW_HEIGHT_SHARE * PAGE_ASPECT_RATIO }],
  ];
  // With no scene there is a waiting panel while one is being generated, and otherwise nothing at
  // all.
  if (!scene)
    return isGenerating ? (
      <View style={frame}>
        <PageOnItsWay status={status} />
      </View>
    ) : null;
  const { pages = [] } = scene;

  // Moves the view at once and then passes the choice on to the service. The target must lie
  // within the list, which the pager ensures by disabling its buttons at both ends.
  const show = (to: number) => {
    setIndex(to);
    selectMangaScene(place, scenes[to]!);
  };
  async function askForVersion(page: MangaPage) {
    const { editHistory = [] } = page;
    // Ends with a message, as a selection without options would be of no use.
    if (!editHistory.length) return showMessage(t('chat.noPreviousVersions'), 'info');
    const word = t('chatSettings.playMode.version');
    const current = ` (${t('chatSettings.playMode.current')})`;
    // Each key carries the version's position in the history, since titles count from 1 but the
    // service takes the index. The version whose media id equals the page's is marked as current.
    const key = await askSelection({
      title: t('chatSettings.playMode.versions'),
      options: editHistory.map((version, i) => ({
        key: `revert-${i}`,
        title: `${word} ${i + 1}${mediaIdOfMangaPage(version) === mediaIdOfMangaPage(page) ? current : ''}`,
        description: version.editedAt && new Date(version.editedAt).toLocaleString(),
      })),
    });
    // Does nothing when the selection was dismissed. The key "revert-2" loses its prefix and
    // becomes the number 2, shown to the user as version 3.
    if (key) await revertMangaPage(place, scene!._id, page, Number(key.slice('revert-'.length)));
  }
  // Also serves failed pages, so options that need a picture or stored input may be missing.
  async function openPageMenu(page: MangaPage) {
    const { pageNumber, mediaSnapshot, genInput, editHistory } = page;
    const url = mediaSnapshot?.url;
    // Returns a list of one or none, so that spreading it leaves out an option whose requirement
    // is missing. Only "regenerate" has no requirement.
    const option = (key: string, title: string, needed: unknown) => (needed ? [{ key, title: t(title) }] : []);
    const way = await askSelection({
      title: t('chatSettings.playMode.pageTitle', { pageNumber }),
      options: [
        ...option('enlarge', 'chatSettings.playMode.enlargePage', url),
        ...option('edit-regenerate', 'chatSettings.playMode.editAndRegenerate', genInput),
        { key: 'regenerate', title: t('chatSettings.playMode.regeneratePage') },
        ...option('edit-page', 'chatSettings.playMode.editPageOption', genInput),
        ...option('versions', 'chatSettings.playMode.versions', editHistory?.length),
        ...option('share', 'chatSettings.playMode.sharePage', url),
        ...option('report', 'dropdownMenu.report', url && mediaIdOfMangaPage(page)),
      ],
    });
    if (way === 'enlarge') setEnlarged(page);
    if (way === 'edit-regenerate') setSheet({ kind: 'redraw', page });
    if (way === 'edit-page') setSheet({ kind: 'edit', page });
    // No prompt or images are passed here, unlike when the sheet submits its own.
    if (way === 'regenerate') void redrawMangaPage(place, scene!._id, page);
    if (way === 'versions') void askForVersion(page);
    // The option is listed only when there is a URL, which is why it can be asserted.
    if (way === 'share') void shareImageFile(url!);
    if (way === 'report') setReported(mediaIdOfMangaPage(page));
  }

  // Falls back to the regenerate sheet when none is open, which is harmless because nothing is
  // rendered then.
  const Sheet = sheet?.kind === 'edit' ? MangaPageEditSheet : MangaPageRegenerateSheet;
  // The bar counts as busy both during the reply's generation and while a page of this scene is
  // being drawn, for instance after a single redraw.
  return (
    <View style={frame}>
      <MangaCostBar
        scenes={scenes}
        scene={scene}
        isBusy={isGenerating || isMangaSceneBeingDrawn(scene)}
        onNewScene={() => chat.generateManga(message)}
      />
      {pages.map((page, i) => {
        const { pageNumber, mediaSnapshot, error } = page;
        // Three outcomes are drawn: 'picture', 'waiting', and everything else as a failure, where
        // 'late' replaces the page's error with the timeout text.
        const look = getMangaPageDisplayState(page, isGenerating);
        // Page numbers serve as keys and so must differ within a scene. A waiting page that
        // already has a picture says it is being regenerated instead of showing the general
        // status. Retry on a failed page opens the menu rather than redrawing at once, and appears
        // only if the page has input or a prompt.
        return (
          <Fragment key={pageNumber}>
            {i > 0 && <View style={styles.gutter} />}
            {look === 'picture' ? (
              <PressableElement
                label={[t('chatSettings.playMode.pageTitle', { pageNumber }), page.prompt].filter(Boolean).join(': ')}
                onPress={() => openPageMenu(page)}
              >
                <SceneImage
                  uri={mediaSnapshot?.url}
                  mediaWidth={mediaSnapshot?.width}
                  mediaHeight={mediaSnapshot?.height}
                />
              </PressableElement>
            ) : look === 'waiting' ? (
              <PageOnItsWay status={mediaSnapshot ? t('chatSettings.playMode.regeneratingPage') : status} />
            ) : (
              <View accessibilityRole="alert" style={[styles.page, styles.failed]}>
                <Ionicons name="alert-circle-outline" size={32} color={palette.whiteAlpha[70]} />
                <Text style={styles.status}>{t('chatSettings.playMode.failed')}</Text>
                <Text style={styles.hint}>
                  {look === 'late' ? t('chatSettings.playMode.generationTimedOut') : error}
                </Text>
                {Boolean(page.genInput || page.prompt) && (
                  <PressableElement onPress={() => openPageMenu(page)} style={styles.retry}>
                    <Text style={styles.status}>{t('chatSettings.playMode.tapToRetry')}</Text>
                  </PressableElement>
                )}
              </View>
            )}
          </Fragment>
        );
      })}
      {scenes.length > 1 && (
        <View style={[mangaBarStyles.bar, styles.pager]}>
          <MangaBarButton
            icon="chevron-back"
            label={t('chat.previousScene')}
            disabled={!index}
            onPress={() => show(index - 1)}
          />
          <Text style={mangaBarStyles.amount}>
            {index + 1}/{scenes.length}
          </Text>
          <MangaBarButton
            icon="chevron-forward"
            label={t('chat.nextScene')}
            disabled={index === scenes.length - 1}
            onPress={() => show(index + 1)}
          />
        </View>
      )}
      {enlarged?.mediaSnapshot && (
        <ZoomableMangaPage
          media={enlarged.mediaSnapshot}
          label={t('chatSettings.playMode.pageTitle', { pageNumber: enlarged.pageNumber })}
          onClose={() => setEnlarged(null)}
        />
      )}
      {sheet && (
        <Sheet
          scene={scene}
          page={sheet.page}
          onClose={() => setSheet(null)}
          onRegenerate={(prompt, images) => {
            // The sheet closes before the request starts. The kind and page are still read
            // correctly on the next line, because this closure keeps the old value of the state.
            setSheet(null);
            void (sheet.kind === 'edit' ? editPage : redrawMangaPage)(place, scene._id, sheet.page, { prompt, images });
          }}
        />
      )}
      <AiContentReportModal
        visible={reported !== null}
        mediaId={reported ?? undefined}
        chatId={chat.chatId}
        choiceId={choice._id}
        onClose={() => setReported(null)}
      />
    </View>
  );
}

/**
 * Stands for a whole scene that hasn't arrived as well as for a single page; a missing or empty
 * status gives way to the general text.
 */
function PageOnItsWay({ status }: { status: string | null }) {
  const { t } = useTranslation();
  return (
    <View accessibilityLiveRegion="polite" style={styles.page}>
      <Spinner size="large" />
      <Text style={styles.status}>{status || t('chatSettings.playMode.generating')}</Text>
      <Text style={styles.hint}>{t('chatSettings.playMode.generationTimeEstimate')}</Text>
    </View>
  );
}

/**
 * The pager reuses the bar's style, which has its line at the bottom, and moves the line to the
 * top because it sits below the pages. The gutter draws a line on both sides, so neighbouring
 * pages look separately framed.
 */
const styles = StyleSheet.create({
  strip: { width: '100%', alignSelf: 'center', overflow: 'hidden', backgroundColor: palette.white },
  inline: { marginVertical: 12, borderRadius: 12 },
  pager: { justifyContent: 'center', paddingLeft: 0, borderTopWidth: 2, borderBottomWidth: 0 },
  gutter: {
    height: 8,
    borderTopWidth: 2,
    borderBottomWidth: 2,
    borderColor: palette.black,
    backgroundColor: palette.white,
  },
  page: {
    width: '100%',
    aspectRatio: PAGE_ASPECT_RATIO,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 24,
    backgroundColor: '#07040D',
  },
  failed: { backgroundColor: '#2A0A0E' },
  status: { ...TEXT_SIZES[15], color: palette.white, textAlign: 'center' },
  hint: { ...TEXT_STYLES.note, textAlign: 'center' },
  retry: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[15],
  },
});
