import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { palette } from '@/constants/palette';
import { l } from '@/helpers/text/localised';
import { useAppSelector } from '@/redux/store';
import type { MediaRef } from '@/types/common';
import { useArtEdge } from './ArtAbove';
import { ArtBehindText, type TextEdge } from './ArtBehindText';
import { ArtLayers } from './ArtLayers';
import { lookAtArt } from './artLook';
import { useArtPlace } from './artPlace';
import { useChatState } from './ChatContext';
import { type Art, artOfReply, coverOf, isWithoutArt, nextArt } from './chatArt';

/** The art of the story behind its messages or beside them: a scene, and whoever is in it. */
export function ChatBackgroundImage({ edge }: { edge: TextEdge }) {
  const art = useArt();
  const { above, beside } = useArtPlace();
  const isHidden = useHidden();
  const lift = useLift(art.foreground);
  const artEnd = useArtEdge();
  return (
    <View style={styles.art} aria-hidden>
      {beside > 0 && (
        <View style={styles.ground}>
          <ArtLayers {...art} isSoft />
        </View>
      )}
      <View
        style={[
          styles.whole,
          { transform: [{ translateY: isHidden ? 0 : artEnd - above }] },
          beside > 0 && !isHidden && { right: undefined, width: beside },
        ]}
      >
        <TransitionView style={[styles.whole, styles.lifted, { transform: [{ translateY: isHidden ? 0 : -lift }] }]}>
          <ArtLayers {...art} />
        </TransitionView>
      </View>
      {!beside && <ArtBehindText art={art} edge={edge} />}
      <CharacterName media={art.foreground} />
    </View>
  );
}

/** Where the middle of a face is drawn, in parts of the art's height, unless the figure itself tells. */
const FACE = 0.31;
const HEADER = 55;
/** The art is drawn somewhat larger than the window: so much of it lies above. */
const SPARE = 24;

/** How far the art has to be lifted for a face to stand in what stays free above the story. */
function useLift(figure?: MediaRef) {
  const { above } = useArtPlace();
  const { width, height } = useWindowDimensions();
  const head = useHeadTop(figure);
  if (!above) return 0;
  const drawn = Math.max(height, (width * 16) / 9);
  const inWindow = (share: number) => share * drawn - (drawn - height) / 2;
  return head ? Math.max(-SPARE, inWindow(head) - HEADER - SPARE) : Math.max(0, inWindow(FACE) - (HEADER + above) / 2);
}

/** Known together with the picture: the figure from before keeps its place until then. */
function useHeadTop(figure?: MediaRef) {
  const [head, setHead] = useState<number | null>(null);
  const url = figure?.type === 'video' ? undefined : figure?.url;
  useEffect(() => {
    let isOver = false;
    void (url ? lookAtArt(url) : Promise.resolve(null)).then(top => isOver || setHead(top));
    return () => {
      isOver = true;
    };
  }, [url]);
  return head;
}

const useHidden = () => useChatState(({ visibility, temporaryHide }) => visibility === 'hide' || temporaryHide);

function useArt(): Art {
  const foreground = useAppSelector(({ chat }) => artOfReply(chat, 'foreground'));
  const background = useAppSelector(({ chat }) => artOfReply(chat, 'background'));
  const isBare = useAppSelector(({ chat }) => isWithoutArt(chat));
  const cover = useAppSelector(({ chat }) => coverOf(chat.chatInfo));
  const [shown, setShown] = useState<Art>({});
  const next = nextArt(shown, { foreground, background, isBare, cover });
  if (next !== shown) setShown(next);
  return next;
}

/** Names the character on show while the messages are out of the way. */
function CharacterName({ media }: { media?: MediaRef }) {
  const { bottom } = useSafeAreaInsets();
  const isHidden = useHidden();
  const cast = useAppSelector(({ chat }) => chat.chatInfo?.storylineSnapshot?.characterSnapshots);
  const character = media?._id && cast?.find(({ _mediaIds }) => _mediaIds?.includes(media._id!));
  const name = character && l(character, 'name');
  if (!isHidden || !name) return null;
  return (
    <View style={[styles.name, { bottom: bottom + 20 }]}>
      {media?.hidden && <Ionicons name="lock-open" size={16} color={palette.orange[300]} />}
      <Text style={styles.nameText}>{String(name)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  art: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  ground: { ...StyleSheet.absoluteFill, opacity: 0.4 },
  whole: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  lifted: { transitionProperty: 'transform', transitionDuration: 300 } as ViewStyle,
  name: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 20,
    backgroundColor: palette.blackAlpha[60],
  },
  nameText: { color: palette.white, fontSize: 18, fontWeight: '600', textAlign: 'center' },
});
