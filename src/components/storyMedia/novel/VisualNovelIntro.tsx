/*
 * Shows the title page of a novel: pictures of the cast or backgrounds behind, the creator and
 * views at the top, and the plot with the start button below. The book and the reading progress
 * come from the parent, and only the fallback backgrounds are loaded here. Reading starts through
 * onStart, while the other ways out navigate directly.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type Href, router } from 'expo-router';
import { type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CROP_POSITION_FOR_FACES } from '@/components/kit/look/facePosition';
import { TEXT_ON_PICTURE_STYLE } from '@/components/kit/look/textOnPicture';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { SiteLogo } from '@/components/shell/SiteLogo';
import { SITE_NAME } from '@/config/platform';
import { CONSTRAINED_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { globalApi } from '@/helpers/net/api';
import { formatNumber } from '@/helpers/text/format';
import { getLocalisedField } from '@/helpers/text/localised';
import { loadNovelBackgrounds } from '@/services/novel/backgrounds';
import type { ReadingProgress } from '@/services/novel/readingProgress';
import { foreignLanguageOfNovel } from '@/services/novel/visualNovelAccess';
import type { VisualNovelBook } from '@/types/visualNovel';
import { BlurredPictureBackdrop } from './BlurredPictureBackdrop';
import { ScenePlayerButton } from './ScenePlayerButton';
import { Slideshow } from './Slideshow';
import { StartButton } from './StartButton';

interface Props {
  id: string;
  book: VisualNovelBook;
  visit: ReadingProgress;
  onStart: () => void;
  /** Missing if there is only one chapter. */
  onMenu?: () => void;
  /**
   * Drawn last inside the stage, so it is clipped to the stage and limited to its width.
   */
  children: ReactNode;
}

/**
 * Shared by the back button, the link to other stories and the creator link.
 */
const close = () => router.dismissTo('/');

export function VisualNovelIntro({ id, book, visit, onStart, onMenu, children }: Props) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  // The defaults cover fields that are undefined, so a book without characters gives an empty cast
  // and one without a count shows 0 views.
  const { storylineSnapshot: story, characters = [], owner, viewCount = 0 } = book;
  // Returning an empty array drops a character without a picture, since flatMap flattens it away.
  // Three characters of whom the second has no picture give two URLs.
  const cast = characters.flatMap(({ firstMedia }) => firstMedia?.url ?? []);
  // Does nothing without a story id. It replaces this page, so going back from the story doesn't
  // return here. The story link, the language notice and the start button of a finished novel all
  // use it.
  const openStory = () => story?._id && router.replace(`/storylines/${story._id}`);
  // If this is set, a notice naming the language appears below the links, and pressing it opens
  // the story.
  const language = foreignLanguageOfNovel(book);
  // IntroBackdrop is mounted only when the cast has no pictures, so the backgrounds aren't
  // requested otherwise. With a cast, the picture changes after 6 seconds and then every 8, that
  // is at 6, 14 and 22 seconds. The two bars are placed 50 px apart below the top inset.
  return (
    <View style={styles.page}>
      <BlurredPictureBackdrop url={cast[0]} width={CONSTRAINED_WIDTH} />
      <View style={styles.stage}>
        {cast.length ? (
          <View style={styles.cast}>
            <Slideshow pictures={cast} first={6000} every={8000} />
          </View>
        ) : (
          <IntroBackdrop id={id} />
        )}
        <View style={[StyleSheet.absoluteFill, styles.shade]} />
        <View style={[styles.bar, { top: top + 15 }]}>
          <ScenePlayerButton icon="chevron-back" label={t('common.back')} onPress={close} />
          <View style={styles.brand}>
            <SiteLogo iconSize={32} />
            <Text numberOfLines={1} style={styles.site}>
              {SITE_NAME}
            </Text>
          </View>
          {onMenu ? (
            <ScenePlayerButton icon="list" label={t('visualNovel.chapters')} onPress={onMenu} />
          ) : (
            <View style={styles.space} />
          )}
        </View>
        <View style={[styles.bar, { top: top + 65 }]}>
          <View role="img" aria-label={t('visualNovel.views', { count: viewCount })} style={styles.chip}>
            <Ionicons name="eye-outline" size={15} color={palette.white} />
            <Text style={styles.small}>{formatNumber(viewCount)}</Text>
          </View>
          <Creator owner={owner} />
        </View>
        <View style={[styles.foot, { paddingBottom: bottom + 14 }]}>
          <View style={styles.panel}>
            <Text accessibilityRole="header" numberOfLines={3} style={styles.title}>
              {getLocalisedField(story, 'title') || 'Untitled Story'}
            </Text>
            <Text numberOfLines={6} style={styles.plot}>
              {getLocalisedField(story, 'plotSummary')}
            </Text>
            <View style={styles.ways}>
              <Way icon="home-outline" label={t('visualNovel.otherStories')} onPress={close} />
              {story?._id && <Way icon="arrow-forward" label={t('storylines.startButton')} onPress={openStory} />}
            </View>
            {language && (
              <PressableElement onPress={openStory}>
                <Text style={styles.notice}>{t('visualNovel.languageMismatch', { language })}</Text>
              </PressableElement>
            )}
          </View>
          <Text style={styles.note}>{t('visualNovel.realtimeNote')}</Text>
          <StartButton visit={visit} onStart={onStart} onJourney={openStory} />
        </View>
        {children}
      </View>
    </View>
  );
}

/**
 * Names the creator in a chip, which can be pressed only if the owner has an id.
 */
function Creator({ owner }: Pick<VisualNovelBook, 'owner'>) {
  const face = (
    <>
      {owner?.cover?.url && (
        <Picture source={owner.cover.url} contentPosition={CROP_POSITION_FOR_FACES} style={styles.face} />
      )}
      <Text numberOfLines={1} style={styles.small}>{`@${owner?.username || 'Unknown'}`}</Text>
    </>
  );
  if (!owner?._id) return <View style={styles.chip}>{face}</View>;
  const open = () => {
    // The order matters: first the stack is taken back to the start page, then the profile is
    // pushed on top. Going back from the profile thus leads to the start page and not to this
    // intro.
    close();
    // The path is put together at run time, so the cast is needed to satisfy the router's type for
    // links.
    router.push(`/creator/${owner._id}` as Href);
  };
  return (
    <PressableElement onPress={open} style={styles.chip}>
      {face}
    </PressableElement>
  );
}

/**
 * Loads the novel's backgrounds and shows them as a slideshow. Until they arrive, the list is
 * empty and the frame stays blank.
 */
function IntroBackdrop({ id }: { id: string }) {
  const [pictures, setPictures] = useState<readonly string[]>([]);
  useEffect(() => {
    // Belongs to one run of the effect. If the id changes or the page closes during loading, the
    // cleanup clears it, and a late answer can't replace the pictures of the newer novel.
    let isCurrent = true;
    void loadNovelBackgrounds(globalApi, id).then(found => isCurrent && setPictures(found));
    return () => {
      isCurrent = false;
    };
  }, [id]);
  // Starting with an empty list is fine, because the slideshow sets its timer only once there are
  // several pictures. The changes then come after 2, 6 and 10 seconds.
  return <Slideshow pictures={pictures} first={2000} every={4000} />;
}

interface WayProps {
  icon: 'home-outline' | 'arrow-forward';
  label: string;
  onPress: () => void;
}

/**
 * One of the two links side by side in the panel. Both take an equal share of the row through
 * flex, and a long label is cut to one line.
 */
const Way = ({ icon, label, onPress }: WayProps) => (
  <PressableElement onPress={onPress} style={styles.way}>
    <Ionicons aria-hidden name={icon} size={17} color={palette.white} />
    <Text numberOfLines={1} style={styles.wayLabel}>
      {label}
    </Text>
  </PressableElement>
);

/**
 * The cast ends 26% above the lower edge, and the shade becomes fully opaque at 74%, which is the
 * same height, so the lower edge of the picture isn't visible. The two values have to change
 * together. The width of 40 in space equals that of the menu button it replaces, which keeps the
 * brand in the same place. The foot takes up the remaining height and pushes its content to the
 * bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: palette.black },
  stage: { flex: 1, width: '100%', maxWidth: CONSTRAINED_WIDTH, overflow: 'hidden', backgroundColor: palette.black },
  cast: { position: 'absolute', top: 0, left: 0, right: 0, bottom: '26%' },
  shade: {
    pointerEvents: 'none',
    ...gradientStyle(
      'to bottom',
      'rgba(8,4,18,0.6)',
      'rgba(8,4,18,0) 22%',
      'rgba(8,4,18,0) 38%',
      'rgba(8,4,18,0.92) 66%',
      '#080412 74%',
    ),
  },
  bar: {
    position: 'absolute',
    left: 15,
    right: 15,
    zIndex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  brand: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 9 },
  site: {
    ...TEXT_SIZES[16],
    flexShrink: 1,
    color: palette.white,
    fontWeight: 'bold',
    letterSpacing: 0.5,
    ...TEXT_ON_PICTURE_STYLE,
  },
  space: { width: 40 },
  chip: {
    flexShrink: 1,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[50],
  },
  face: { width: 22, height: 22, marginLeft: -5, borderRadius: 99 },
  small: { ...TEXT_SIZES[13], flexShrink: 1, color: palette.white },
  foot: { flex: 1, justifyContent: 'flex-end', gap: 12, paddingHorizontal: 15 },
  panel: {
    gap: 10,
    padding: 18,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: 'rgba(14,8,26,0.82)',
  },
  title: { ...TEXT_SIZES[22], color: palette.white, fontFamily: 'Poppins-Bold' },
  plot: { ...TEXT_SIZES[15], color: palette.whiteAlpha[80] },
  ways: { flexDirection: 'row', gap: 10, marginTop: 4 },
  way: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[12],
  },
  wayLabel: { ...TEXT_SIZES[14], flexShrink: 1, color: palette.white, fontWeight: '600' },
  notice: { ...TEXT_SIZES[13], color: palette.orange[300], paddingVertical: 4 },
  note: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70], fontStyle: 'italic', textAlign: 'center' },
});
