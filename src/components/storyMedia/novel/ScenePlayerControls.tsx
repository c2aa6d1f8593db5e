/*
 * Lays the controls over a playing scene: cost and media status at the top left, report,
 * descriptions and exit at the top right, and two buttons to hold at the lower right. It keeps no
 * state. What is hidden or described comes in through props, and each press only calls back, so
 * icons and labels change when the parent renders again.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { createKeyframeAnimationStyle } from '@/components/kit/motion/motion';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { listReplyUsageRecords, sumUsageCosts } from '@/services/message/messageCosts';
import { listPendingSceneMedia } from '@/services/novel/novelScenes';
import type { VisualNovelChapter, VisualNovelScene } from '@/types/message';
import { ScenePlayerButton } from './ScenePlayerButton';

/**
 * A single value, so figure and words can't be hidden at the same time. Null means that both are
 * visible.
 */
type Hidden = 'figure' | 'words' | null;

interface Props {
  chapter: VisualNovelChapter;
  scene: VisualNovelScene;
  onExit: () => void;
  /**
   * Without this callback the report button is left out, and the same goes for onDescribe and its
   * button.
   */
  onReport?: () => void;
  isDescribed: boolean;
  onDescribe?: () => void;
  hidden: Hidden;
  onHide: (what: Hidden) => void;
}

export function ScenePlayerControls(props: Props) {
  const { chapter, scene, onExit, onReport, isDescribed, onDescribe, hidden, onHide } = props;
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  // These buttons work while held and don't toggle: pressing hides the part and letting go brings
  // everything back, since null clears either choice.
  const hold = (what: Hidden) => ({ onPressIn: () => onHide(what), onPressOut: () => onHide(null), quiet: true });
  const [isBare, isWordless] = [hidden === 'figure', hidden === 'words'];
  // The three groups are positioned separately, so each adds the system inset itself. With a
  // bottom inset of 34, the buttons to hold sit 34 + 285 = 319 px above the edge.
  return (
    <>
      <View style={[styles.facts, { top: top + 16 }]}>
        <Cost chapter={chapter} />
        {chapter.streaming && <SceneMediaStatus scene={scene} />}
      </View>
      <View style={[styles.row, { top: top + 16 }]}>
        {onReport && <ScenePlayerButton icon="flag-outline" label={t('dropdownMenu.report')} onPress={onReport} />}
        {onDescribe && (
          <ScenePlayerButton
            icon={isDescribed ? 'information-circle' : 'information-circle-outline'}
            label={t(isDescribed ? 'visualNovelPage.hideDescriptions' : 'visualNovelPage.showDescriptions')}
            onPress={onDescribe}
          />
        )}
        <ScenePlayerButton icon="close" label={t('visualNovelPage.exit')} onPress={onExit} />
      </View>
      <View style={[styles.holds, { bottom: bottom + BUTTONS_BOTTOM_PX }]}>
        <ScenePlayerButton
          {...hold('words')}
          icon={isWordless ? 'chatbubble-outline' : 'chatbubble'}
          label={t(isWordless ? 'visualNovelPage.showDialogue' : 'visualNovelPage.hideDialogue')}
        />
        <ScenePlayerButton
          {...hold('figure')}
          icon={isBare ? 'eye-off' : 'eye'}
          label={t(isBare ? 'visualNovelPage.showForeground' : 'visualNovelPage.hideForeground')}
        />
      </View>
    </>
  );
}

/** In most scenes, the text below the buttons needs this height. */
const BUTTONS_BOTTOM_PX = 285;

function Cost({ chapter }: { chapter: VisualNovelChapter }) {
  // The total covers the usage records of this chapter. If they name no kind of coin, as with an
  // empty list, both kinds are drawn so that the number isn't left without a symbol.
  const { credits, coins } = sumUsageCosts(listReplyUsageRecords(chapter));
  return (
    <View style={styles.cost}>
      <CreditCoins coins={coins.length ? coins : ['free', 'paid']} size={14} />
      <Text style={[styles.amount, chapter.streaming && styles.growing]}>{credits}</Text>
    </View>
  );
}

/**
 * The satisfies check rejects unknown icon names but keeps the exact keys, so ICONS[kind] fails to
 * compile if a kind has no icon.
 */
const ICONS = { background: 'image', foreground: 'person', voice: 'mic' } satisfies Record<
  string,
  ComponentProps<typeof Ionicons>['name']
>;

function SceneMediaStatus({ scene }: { scene: VisualNovelScene }) {
  const media = listPendingSceneMedia(scene);
  // This also covers a scene without any media, because every is true for an empty list.
  if (media.every(({ isReady }) => isReady)) return null;
  // The key includes the readiness, so 'voice false' becoming 'voice true' mounts a new element.
  // The finished icon thus starts without the pulse instead of inheriting a half-faded state.
  return media.map(({ kind, isReady }) => (
    <TransitionView key={`${kind} ${isReady}`} style={!isReady && pulse}>
      <Ionicons name={ICONS[kind]} size={12} color={isReady ? '#4CAF50' : 'goldenrod'} />
    </TransitionView>
  ));
}

const pulse = createKeyframeAnimationStyle({
  frames: { from: { opacity: 1 }, to: { opacity: 0.2 } },
  duration: 800,
  easing: 'ease-in-out',
  pulses: true,
});

/**
 * The facts let touches through because there is nothing to press in them. Figures of equal width
 * in amount stop the row from shaking while the cost grows during streaming.
 */
const styles = StyleSheet.create({
  facts: {
    position: 'absolute',
    left: 12,
    zIndex: 4,
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingHorizontal: 10,
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[50],
    pointerEvents: 'none',
  },
  cost: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  amount: { ...TEXT_SIZES[12], color: palette.white, fontVariant: ['tabular-nums'] },
  growing: { color: '#B89968' },
  row: { position: 'absolute', right: 12, zIndex: 4, flexDirection: 'row', gap: 8 },
  holds: { position: 'absolute', right: 12, zIndex: 4, gap: 10 },
});
