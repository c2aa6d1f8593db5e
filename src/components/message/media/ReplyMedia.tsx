/*
 * Draws the media of one reply: illustrations, light novel pictures, manga and video.
 * Illustrations and the polling for unfinished pictures are rendered whatever the layout, while
 * the tiles, viewers and light novel pictures are left out when the layout is split-capable. A
 * medium of the opening message starts as a tile and gives way to its full viewer once its kind is
 * in `open`, through a press or, for manga, through `mediaToSee` in the chat state. A running
 * generation job of this choice suppresses the tiles altogether, so that the viewers can show its
 * progress.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useChat, useChatState } from '@/components/chat/ChatContext';
import { isPictureWaitingForText } from '@/components/chat/chatArt';
import { MediaThatPushesChatArtAway } from '@/components/chat/chatArtArea';
import { Picture } from '@/components/kit/Picture';
import { InlineVideo } from '@/components/kit/video/InlineVideo';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { MangaSceneViewer } from '@/components/storyMedia/MangaSceneViewer';
import { VideoScenesPager } from '@/components/storyMedia/VideoScenesPager';
import { MAX_WIDTH } from '@/constants/window';
import { videoPosterUrl } from '@/helpers/media/mediaUrls';
import { useAppSelector } from '@/redux/store';
import { pollGeneratedMedia } from '@/services/generation/generationJobs';
import {
  getAspectRatioOfPicture,
  getPictureDescription,
  isPending,
  listLightNovelPictures,
  listOpeningMessageMediaKinds,
  type OpeningMessageMediaKind,
} from '@/services/message/media/replyMedia';
import { removePictureLocally, updatePictureLocally } from '@/services/message/media/replyPictureActions';
import type { MediaSnapshot, Message, MessageChoice } from '@/types/message';
import { LightNovelIllustration, PendingIllustration } from './LightNovelIllustration';
import { MediaTile } from './MediaTile';
import { ScrollIntoViewArea } from './ScrollIntoViewArea';

/** In wide windows, most of these media are shown beside the chat instead. */
export function ReplyMedia({ message, choice }: { message: Message; choice: MessageChoice }) {
  const { t } = useTranslation();
  const { isSplitCapable } = useLayoutContext();
  // The chat holds one generation job, so its choice id is compared here; replies it does not
  // belong to get null and act as if nothing were being made.
  const job = useChatState(({ generatingImage }) =>
    generatingImage?.choiceId === choice._id ? generatingImage : null,
  );
  // While this is true, the filter below drops the illustrations, so a picture that is ready
  // before its text stays hidden until the text has caught up.
  const isAhead = useAppSelector(({ chat }) => isPictureWaitingForText(chat, choice));
  // A snapshot without a url has nothing to draw yet and is skipped. A choice without snapshots
  // leaves this undefined, which the optional call in the JSX turns into no output.
  const illustrations = choice.mediaSnapshots?.filter(
    ({ compositionType, url }) => compositionType === 'illustration' && url && !isAhead,
  );
  const pictures = listLightNovelPictures(choice, job !== null);
  // Kinds are added and not taken out again, so a medium stays open until this component unmounts.
  const [open, setOpen] = useState<readonly OpeningMessageMediaKind[]>([]);
  // While its first words arrive, a reply has no id yet.
  const toSee = useChatState(({ mediaToSee }) =>
    mediaToSee && mediaToSee.choiceId === choice._id ? mediaToSee.kind : null,
  );
  // Setting state during rendering makes React render again before it draws the children, so the
  // manga does not flash up as a tile first. The `includes` check is what ends this: without it,
  // each render would ask for another.
  if (toSee === 'manga' && !open.includes('manga')) setOpen([...open, 'manga']);
  // Media of the story's opening message are small at first, so that the reply stays close to the player's message.
  const tiles = job ? [] : listOpeningMessageMediaKinds(choice).filter(medium => !open.includes(medium));
  return (
    <>
      {illustrations?.map(media => (
        <MediaThatPushesChatArtAway key={media._id}>
          <ChoiceIllustration media={media} />
        </MediaThatPushesChatArtAway>
      ))}
      {pictures.filter(isPending).map(({ _id }) => (
        <AwaitedPicture key={_id} mediaId={_id} messageId={message._id} choiceId={choice._id} />
      ))}
      {!isSplitCapable && (
        <>
          {tiles.length > 0 && (
            <View style={styles.tiles}>
              {tiles.includes('manga') && (
                <MediaTile
                  picture={choice.mangaScenes?.[0]?.pages?.[0]?.mediaSnapshot?.url}
                  isPage
                  icon="book-open-variant"
                  label={t('chat.manga')}
                  onPress={() => setOpen([...open, 'manga'])}
                />
              )}
              {tiles.includes('video') && (
                <MediaTile
                  picture={videoPosterUrl(choice.videoScenes?.[0]?.beats?.[0]?.mediaSnapshot)}
                  icon="play-circle"
                  label={t('chat.video')}
                  onPress={() => setOpen([...open, 'video'])}
                />
              )}
            </View>
          )}
          {(Boolean(choice.mangaScenes?.length) || job?.type === 'manga') && !tiles.includes('manga') && (
            <ScrollIntoViewArea isMade={job?.type === 'manga'} isWanted={toSee === 'manga'}>
              <MangaSceneViewer
                message={message}
                choice={choice}
                isGenerating={job?.type === 'manga'}
                status={job?.status ?? null}
              />
            </ScrollIntoViewArea>
          )}
          {Boolean(choice.videoScenes?.length) && !tiles.includes('video') && (
            <ScrollIntoViewArea isMade={job?.type === 'video'}>
              <VideoScenesPager message={message} choice={choice} />
            </ScrollIntoViewArea>
          )}
          {pictures.map((media, i) => (
            <ScrollIntoViewArea key={media._id} isWanted={toSee === 'lightNovel' && i === pictures.length - 1}>
              <LightNovelIllustration media={media} message={message} choiceId={choice._id} />
            </ScrollIntoViewArea>
          ))}
          {job?.type === 'light-novel' && <PendingIllustration status={job.status} />}
        </>
      )}
    </>
  );
}

/** Shows a picture that was requested before the page was loaded, once it is ready. */
function AwaitedPicture({ mediaId, messageId, choiceId }: { mediaId: string; messageId: string; choiceId: string }) {
  // The chat is handed on to the local update functions, which need it together with both ids to
  // find the picture's place.
  const chat = useChat();
  // Mounted once for each pending picture, outside the split check, so that polling goes on in
  // wide windows too. What `pollGeneratedMedia` returns is the effect's cleanup, so polling stops
  // on unmount and starts afresh when an id changes. A picture that ends in another way than
  // 'ready' is removed from the reply instead of being left pending.
  useEffect(() => {
    const place = { chat, messageId, choiceId };
    return pollGeneratedMedia(mediaId, {
      onEnd: end =>
        end.how === 'ready' ? updatePictureLocally(place, end.media) : removePictureLocally(place, mediaId),
    });
  }, [chat, mediaId, messageId, choiceId]);
  // Only the effect matters here; the picture itself is drawn from the list of pictures in
  // ReplyMedia.
  return null;
}

/**
 * Limits the height of an illustration, but is applied through its width, as the height follows
 * from the aspect ratio.
 */
const MAX_WINDOW_HEIGHT_SHARE = 0.6;

function ChoiceIllustration({ media }: { media: MediaSnapshot }) {
  const { windowHeight } = useLayoutContext();
  const aspectRatio = getAspectRatioOfPicture(media);
  // The largest width at which the height stays within its share of the window. In a window 1000
  // high, a portrait picture of ratio 0.5 gets at most 1000 * 0.6 * 0.5 = 300 in width and so 600
  // in height, unless MAX_WIDTH is smaller. A window height of 0 would give a width of 0, so
  // MAX_WIDTH alone counts then.
  const maxWidth = windowHeight ? Math.min(MAX_WIDTH, windowHeight * MAX_WINDOW_HEIGHT_SHARE * aspectRatio) : MAX_WIDTH;
  const { url, type, width, height } = media;
  return (
    <View style={[styles.illustration, { maxWidth }]}>
      {type === 'video' ? (
        <InlineVideo src={url} poster={videoPosterUrl(media) ?? undefined} width={width} height={height} fit="cover" />
      ) : (
        <Picture
          source={{ uri: url }}
          alt={getPictureDescription(media)}
          contentFit="contain"
          transition={300}
          style={{ width: '100%', aspectRatio }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 10, marginTop: 14 },
  illustration: { width: '100%', alignSelf: 'center', overflow: 'hidden', marginVertical: 12, borderRadius: 16 },
});
