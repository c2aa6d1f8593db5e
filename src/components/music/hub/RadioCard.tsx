/*
 * Draws the radio as a card that matches the playlist cards in width and height, so it can sit in
 * the same shelf. The card opens the radio page, while the round button on its cover controls
 * playback without leaving the current page. Whether the button reflects the radio depends on the
 * player's context in the store.
 */
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CardLink } from '@/components/feed/CardLink';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { fontSizeToFitLine } from '@/helpers/look/fontSizeToFit';
import { useAppSelector } from '@/redux/store';
import { MusicPlayerService } from '@/services/music/musicPlayer';
import { RadioCover } from '../Cover';
import { PLAYLIST_CARD_TEXT_HEIGHT, PLAYLIST_CARD_WIDTH as WIDTH } from '../playlist/PlaylistCard';
import { RoundPlayButton } from '../RoundPlayButton';
import { usePlayButton } from '../usePlayButton';
import type { MusicHomeContent } from './shelves';

export function RadioCard({ radio }: { radio: NonNullable<MusicHomeContent['radio']> }) {
  const { t } = useTranslation();
  const isOnAir = useAppSelector(({ player }) => player.context?.type === 'radio');
  // The press handler is split off because the button expects it as onPress; the remaining values
  // describe its appearance and are spread as they are.
  const { press, ...look } = usePlayButton(isOnAir, () => MusicPlayerService.playRadio());
  // An empty title falls back to the translated one as well, not just a missing title.
  const title = radio.title || t('music.radio.title');
  const subtitle = t('music.radio.subtitle');
  // The play button is a sibling of the link, not its child, so pressing it doesn't also navigate.
  // Absolute positioning places it over the lower right of the cover, starting 48 above the
  // cover's bottom edge.
  return (
    <View style={styles.place}>
      <CardLink
        href="/music/radio"
        onPress={() => router.push('/music/radio?autoplay=1')}
        accessibilityLabel={`${title}, ${subtitle}`}
        style={styles.card}
      >
        <RadioCover picture={radio.imageUrl} size={WIDTH} />
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={[styles.subtitle, { fontSize: fontSizeToFitLine(subtitle, 22, 12.5) }]}>
          {subtitle}
        </Text>
      </CardLink>
      <RoundPlayButton {...look} title={title} onPress={press} style={styles.play} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: WIDTH },
  card: { width: WIDTH, height: WIDTH + PLAYLIST_CARD_TEXT_HEIGHT, borderRadius: 12 },
  title: { ...TEXT_SIZES[14], marginTop: 8, color: palette.white, fontFamily: 'Poppins-Medium' },
  subtitle: { ...TEXT_SIZES[12], color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
  play: { position: 'absolute', top: WIDTH - 48, right: 4 },
});
