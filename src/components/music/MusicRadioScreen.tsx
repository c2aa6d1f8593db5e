/*
 * Shows the radio page as one list: the player's queue while its context is a radio one, otherwise
 * an empty list with a hint. The header holds the picture, the title and the play button, so it
 * stays on the page in both cases. What is playing comes from the `player` slice of the store and
 * actions go to `MusicPlayerService`, so the page itself keeps just the track whose options are
 * open and a flag for a start in progress. An `autoplay` route parameter can start the radio
 * without a press.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/components/kit/IconButton';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { usePageBottomPadding } from '@/components/layout/usePageBottomPadding';
import { VinylRecord } from '@/components/player/VinylRecord';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { api } from '@/helpers/net/api';
import { toLocalUpperCase } from '@/helpers/text/letterCase';
import { useAppSelector } from '@/redux/store';
import { MusicPlayerService } from '@/services/music/musicPlayer';
import { musicNsfwParams } from '@/services/music/playbackReport';
import type { LeanTrack } from '@/types/player';
import { Cover, RadioCover } from './Cover';
import type { MusicHomeContent } from './hub/shelves';
import { MusicBackButton } from './MusicBackButton';
import { MusicPageLayout } from './MusicPageLayout';
import { MusicRow } from './MusicRow';
import { RoundPlayButton } from './RoundPlayButton';
import { SongOptions } from './SongOptions';

export function MusicRadioScreen() {
  const { t } = useTranslation();
  const { queue, currentIndex, isPlaying, context } = useAppSelector(({ player }) => player);
  const [chosen, setChosen] = useState<LeanTrack | null>(null);
  const { isDesktopLayout } = useLayoutContext();
  const end = usePageBottomPadding();
  const isOnAir = context?.type === 'radio';
  // The queue may belong to something other than the radio, so its length counts only while the
  // context is a radio one. With 20 queued songs from a playlist this is false, and the page shows
  // the hint.
  const hasSongs = isOnAir && queue.length > 0;
  const { isStarting, start } = useRadioStart(isOnAir);
  // Fetched only while the radio is off air. The header prefers the picture in the player's
  // context and falls back to this one.
  const { value: ownPicture } = useServerRecord({
    key: 'radio',
    enabled: !isOnAir,
    load: async signal =>
      (await api.get<MusicHomeContent>('music/home', { params: musicNsfwParams(), signal })).data?.radio?.imageUrl ??
      null,
  });
  // Keys join the id with the index because the same track can be in the queue twice, and its id
  // alone would then give two equal keys. `playAt` receives the row's index unchanged, which is
  // right only as long as `data` is the queue itself, neither filtered nor sorted.
  return (
    <MusicPageLayout>
      <FlatList
        data={isOnAir ? queue : []}
        keyExtractor={({ _id }, index) => `${_id} ${index}`}
        renderItem={({ item, index }) => (
          <MusicRow
            place={index + 1}
            title={item.title}
            subtitle={item.artistName}
            cover={<Cover pictures={[item.imageUrl]} size={44} />}
            isCurrent={index === currentIndex}
            isPlaying={isPlaying}
            onPress={() => MusicPlayerService.playAt(index)}
          >
            <IconButton
              icon="ellipsis-vertical"
              label={`${t('common.moreOptions')}: ${item.title || t('music.untitled')}`}
              onPress={() => setChosen(item)}
              size={18}
              color={palette.blueGray[200]}
            />
          </MusicRow>
        )}
        ListHeaderComponent={
          <Station isAlone={!hasSongs} picture={(isOnAir && context.imageUrl) || ownPicture}>
            <RoundPlayButton
              title={t('music.radio.title')}
              isPlaying={isOnAir && isPlaying}
              isWaiting={isStarting}
              onPress={isOnAir ? MusicPlayerService.toggle : start}
              size={60}
            />
            {hasSongs && <Text style={styles.onAir}>{toLocalUpperCase(t('music.radio.onAir'))}</Text>}
          </Station>
        }
        ListEmptyComponent={<Text style={[styles.subtitle, styles.hint]}>{t('music.radio.emptyHint')}</Text>}
        contentContainerStyle={[hasSongs ? styles.list : styles.waiting, isDesktopLayout && { paddingBottom: end }]}
      />
      <MusicBackButton floats fallback="/music" />
      <SongOptions track={chosen} onClose={() => setChosen(null)} />
    </MusicPageLayout>
  );
}

function useRadioStart(isOnAir: boolean) {
  const { autoplay } = useRouteParams<{ autoplay?: string }>();
  const [isStarting, setIsStarting] = useState(false);
  // A ref rather than state, because it must be readable at once and changing it needs no render.
  const hasBegun = useRef(false);
  async function start() {
    // Presses made while a start is in progress are dropped, since the button stays pressable
    // while it shows that it is waiting.
    if (isStarting) return;
    setIsStarting(true);
    await MusicPlayerService.playRadio();
    setIsStarting(false);
  }
  // An effect event sees the latest `isOnAir` and `start`, so the effect below needn't list them
  // and doesn't run again when they change.
  const begin = useEffectEvent(() => {
    if (hasBegun.current) return;
    // Set before the on-air check, so finding the radio already on uses up the one automatic
    // start. The radio won't start by itself when it goes off air later.
    hasBegun.current = true;
    if (!isOnAir) void start();
  });
  // The parameter is a string, so any text except an empty one starts the radio, even "0" or
  // "false".
  useEffect(() => {
    if (autoplay) begin();
  }, [autoplay]);
  return { isStarting, start };
}

interface StationProps {
  picture?: string | null;
  /** The station is centred on the page, because no songs are listed below it. */
  isAlone: boolean;
  children: React.ReactNode;
}

function Station({ picture, isAlone, children }: StationProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  // The vinyl needs a wide layout and no songs below. With songs, the header stays low so that the
  // list begins sooner.
  const isStaged = useLayoutContext().isWideLayout && isAlone;
  // Above a list, the header gets the gradient and clears the safe area itself: an inset of 47
  // gives a top padding of 107. When alone, it is centred by the list's content style and needs
  // neither.
  return (
    <View style={[styles.station, !isAlone && [styles.hero, { paddingTop: top + 60 }]]}>
      <View style={[styles.stage, isStaged && styles.large]}>
        {isStaged && <VinylRecord size={RADIO_PICTURE_AREA_PX} />}
        <RadioCover picture={picture} size={132} />
      </View>
      <Text accessibilityRole="header" style={styles.title}>
        {t('music.radio.title')}
      </Text>
      <Text numberOfLines={2} style={styles.subtitle}>
        {t('music.radio.subtitle')}
      </Text>
      {children}
    </View>
  );
}

/**
 * The vinyl's size and the stage's height must agree. It has to be declared above `styles`, which
 * reads it as soon as the module loads.
 */
const RADIO_PICTURE_AREA_PX = 340;

/**
 * `flexGrow` in `waiting` stretches the content to the height of the list; without it,
 * `justifyContent` would have no spare room to centre in.
 */
const styles = StyleSheet.create({
  stage: { alignItems: 'center', justifyContent: 'center' },
  large: { height: RADIO_PICTURE_AREA_PX, marginBottom: 16 },
  list: { paddingBottom: 110 },
  waiting: { flexGrow: 1, justifyContent: 'center', paddingVertical: 60 },
  station: { alignItems: 'center', gap: 10, paddingBottom: 16, paddingHorizontal: 24 },
  hero: { ...gradientStyle('to bottom', palette.indigo[800], palette.indigoAlpha[0]) },
  title: { ...TEXT_SIZES[24], color: palette.white, fontFamily: 'Poppins-Bold' },
  subtitle: { ...TEXT_SIZES[14], color: palette.blueGray[200], fontFamily: 'Roboto-Regular', textAlign: 'center' },
  hint: { paddingTop: 8, paddingHorizontal: 24 },
  onAir: { ...TEXT_SIZES[12], color: palette.pink[250], fontFamily: 'Roboto-Bold', letterSpacing: 1 },
});
