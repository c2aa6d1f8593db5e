/*
 * Shows the progress of a chapter that is still loading, over a slideshow of background pictures
 * from the story. The progress comes in through props, while the backdrop fetches its pictures
 * itself and depends only on the history id. Progress updates therefore redraw the text, bar and
 * mascot without repeating the fetch.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { highContrastFillProps } from '@/components/kit/look/highContrastMarkers';
import { TEXT_ON_PICTURE_STYLE } from '@/components/kit/look/textOnPicture';
import { LottieView } from '@/components/kit/lottie/LottieView';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { radialGradientStyle } from '@/helpers/look/gradientStyle';
import { api } from '@/helpers/net/api';
import { loadNovelBackgrounds } from '@/services/novel/backgrounds';
import { ScenePlayerButton } from './ScenePlayerButton';
import { Slideshow } from './Slideshow';
import type { VisualNovelProps } from './visualNovelProps';

const RUN = require('@assets/lotties/pobbin-run-right.json');
const WALK = require('@assets/lotties/pobbin-walk-right.json');

type Props = Pick<VisualNovelProps, 'loading'> & {
  /**
   * May be absent while loading; the backdrop then has no history id and requests no pictures.
   */
  chapter: VisualNovelProps['data'];
  width: number;
  onExit: () => void;
};

/**
 * The chapter's history id is preferred for the backdrop, with its chat id as the fallback.
 */
export function ChapterLoadingScreen({ chapter, loading, width, onExit }: Props) {
  const { t } = useTranslation();
  // Keeps the exit button below the status bar or notch.
  const { top } = useSafeAreaInsets();
  // Missing progress counts as 0. Rounding comes before the comparison with 50, so 49.6 already
  // switches the mascot from walking to running. The animation's key changes only at that
  // threshold, so it is remounted there and not at each percent.
  const percent = Math.round(loading?.percent ?? 0);
  return (
    <View style={[styles.stage, { width }]}>
      <LoadingBackdrop historyId={chapter?._chatHistoryId ?? chapter?._chatId} />
      <View style={[styles.close, { top: top + 12 }]}>
        <ScenePlayerButton icon="close" label={t('visualNovelPage.exit')} onPress={onExit} />
      </View>
      <LottieView key={String(percent >= 50)} source={percent >= 50 ? RUN : WALK} autoPlay loop style={styles.mascot} />
      <Text style={styles.title}>{t('visualNovel.simulatingWorld')}</Text>
      <View style={styles.progress}>
        <Text role="status" style={styles.text}>
          {loading?.message || `${t('visualNovel.loading')}...`}
        </Text>
        <View style={styles.track}>
          <View {...highContrastFillProps} style={[styles.fill, { width: `${percent}%` }]} />
        </View>
        <Text style={styles.text}>{percent}%</Text>
      </View>
      <Text style={styles.note}>{t('visualNovel.experimentalNote')}</Text>
    </View>
  );
}

function LoadingBackdrop({ historyId }: { historyId?: string }) {
  // Empty until the fetch succeeds; the slideshow has to accept an empty list.
  const [pictures, setPictures] = useState<readonly string[]>([]);
  useEffect(() => {
    if (!historyId) return;
    // Belongs to one run of the effect. If the id changes or the screen closes before the answer
    // arrives, the cleanup clears it and the late result is dropped, so it can't replace the
    // pictures of the newer id.
    let isCurrent = true;
    void loadNovelBackgrounds(api, historyId).then(found => isCurrent && setPictures(found));
    return () => {
      isCurrent = false;
    };
  }, [historyId]);
  // The order matters: the pictures lie at the bottom, then an even veil, then a gradient that
  // darkens the area behind the words.
  return (
    <>
      <Slideshow pictures={pictures} first={4000} every={5500} alt="Story background scene" />
      <View style={[StyleSheet.absoluteFill, styles.veil]} />
      <View style={[StyleSheet.absoluteFill, styles.behindWords]} />
    </>
  );
}

/**
 * Both dark layers let presses through. The track clips the fill, whose width in percent refers to
 * the track and so follows the progress directly.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 14, paddingHorizontal: 24 },
  veil: { backgroundColor: palette.blackAlpha[35], pointerEvents: 'none' },
  behindWords: {
    pointerEvents: 'none',
    ...radialGradientStyle(
      '420px 320px at 50% 56%',
      palette.blackAlpha[60],
      `${palette.blackAlpha[50]} 45%`,
      palette.blackAlpha[0],
    ),
  },
  close: { position: 'absolute', right: 12 },
  mascot: { width: 150, height: 150 },
  title: { ...TEXT_SIZES[22], color: palette.white, fontWeight: 'bold', textAlign: 'center', ...TEXT_ON_PICTURE_STYLE },
  progress: { width: '80%', maxWidth: 400, alignItems: 'center', gap: 10 },
  text: { ...TEXT_SIZES[15], color: palette.white, textAlign: 'center', ...TEXT_ON_PICTURE_STYLE },
  track: { width: '100%', height: 8, overflow: 'hidden', borderRadius: 99, backgroundColor: palette.blackAlpha[50] },
  fill: { height: '100%', borderRadius: 4, backgroundColor: palette.orange[600] },
  note: {
    ...TEXT_SIZES[13],
    maxWidth: 360,
    marginTop: 12,
    color: palette.whiteAlpha[80],
    textAlign: 'center',
    ...TEXT_ON_PICTURE_STYLE,
  },
});
