/*
 * Lays the chat's art behind the whole screen, with the soft backing for the story's text above it
 * and, while the messages are hidden, the name of the character shown. The height reserved for the
 * art decides the framing, while the current end of the art decides how far the picture is moved
 * up. Touches pass through all of it.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { getLocalisedField } from '@/helpers/text/localised';
import { useAppSelector } from '@/redux/store';
import type { MediaRef } from '@/types/common';
import { useAreMessagesHidden } from './ChatContext';
import { CrossfadingChatArt } from './CrossfadingChatArt';
import { findChatCoverPicture } from './chatArt';
import { useArtBottomTransitionStyle, useArtBottomY } from './chatArtArea';
import { StoryTextBackground, type VisibleStoryTopSetterRef } from './StoryTextBackground';
import { useChatArt } from './useChatArt';
import { HEADER_HEIGHT, useReservedArtHeight } from './useReservedArtHeight';

/** Usual position of a face in the art above the story, as a share of its height. Text must not cover it. */
const FACE = 0.4;
/** In pixels: how far a character's head may reach up into the header, between its buttons. */
const HAIR = 14;

export function ChatBackgroundImage({ edge }: { edge: VisibleStoryTopSetterRef }) {
  const art = useChatArt();
  const tone = useAppSelector(({ chat }) => findChatCoverPicture(chat.chatInfo)?.tone);
  const above = useReservedArtHeight();
  const isHidden = useAreMessagesHidden();
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const artEnd = useArtBottomY();
  const motion = useArtBottomTransitionStyle(artEnd);
  // Handed on only while messages show and some height is reserved for the art. It starts a little
  // inside the header, by the allowance for hair.
  const framing = { width, height, top: top + HEADER_HEIGHT - HAIR, bottom: above };
  // Moves the picture up so that the face comes to the middle of the art still free. With
  // framing.top 100 and above 500, the face is at 260. If the art ends at 300, the middle is 200
  // and the lift is -60. If it ends at 500, the middle is 300, and Math.min gives 0 because the
  // picture never moves down.
  const lift = Math.min(0, (framing.top + artEnd) / 2 - (framing.top + FACE * (above - framing.top)));
  return (
    <View style={[styles.art, { backgroundColor: tone }]} aria-hidden>
      <TransitionView style={[styles.whole, motion, { transform: [{ translateY: isHidden ? 0 : lift }] }]}>
        <CrossfadingChatArt {...art} framing={above && !isHidden ? framing : undefined} />
      </TransitionView>
      <StoryTextBackground art={art} edge={edge} />
      <CharacterName media={art.foreground} />
    </View>
  );
}

/**
 * Looks up whose picture is in front. Without a matching character or a name it shows nothing.
 */
function CharacterName({ media }: { media?: MediaRef }) {
  const { bottom } = useSafeAreaInsets();
  const isHidden = useAreMessagesHidden();
  const cast = useAppSelector(({ chat }) => chat.chatInfo?.storylineSnapshot?.characterSnapshots);
  // The check for an id comes first, so media without one is never searched for in the cast.
  const character = media?._id && cast?.find(({ _mediaIds }) => _mediaIds?.includes(media._id!));
  const name = character && getLocalisedField(character, 'name');
  if (!isHidden || !name) return null;
  return (
    <View style={[styles.name, { bottom: bottom + 20 }]}>
      {media?.hidden && <Ionicons name="lock-open" size={16} color={palette.orange[300]} />}
      <Text style={styles.nameText}>{String(name)}</Text>
    </View>
  );
}

/**
 * Both the outer and the moving box clip what sticks out.
 */
const styles = StyleSheet.create({
  art: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  whole: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  name: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[60],
  },
  nameText: { ...TEXT_SIZES[18], color: palette.white, fontWeight: '600', textAlign: 'center' },
});
