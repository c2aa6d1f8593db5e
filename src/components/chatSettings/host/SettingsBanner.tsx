/*
 * Draws the header of the chat settings: a bar with the close button, title, saving note and
 * balance, and below it the played story, which can fold away. Folding follows from a stored
 * choice, the scroll position passed in by the parent and the window height. The outer view
 * animates its height while the story fades, both over the same time.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BalancePills } from '@/components/kit/credit/BalancePills';
import { IconButton } from '@/components/kit/IconButton';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';
import { setSettingsHeaderCollapsed } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import { PlayedStoryBanner } from './PlayedStoryBanner';
import { useIsSavingChatSettings } from './useIsSavingChatSettings';

interface Props {
  chatInfo: ChatInfo;
  inline: boolean;
  /** Whether the user has scrolled down, which folds the banner. */
  isAway: boolean;
  onBringBack: () => void;
  onClose: () => void;
}

const BAR_HEIGHT = 55;
const HEIGHT = 200;
/**
 * The 145 that folding frees. The scroll hook in the parent is given this value, so it must follow
 * any change to the two heights.
 */
export const BANNER_COLLAPSIBLE_HEIGHT = HEIGHT - BAR_HEIGHT;
const SHORT = 480;
const FOLD_MS = 250;

export function SettingsBanner({ chatInfo, inline, isAway, onBringBack, onClose }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  // In a low window the banner stays folded and the toggle is left out, as pressing it couldn't
  // unfold anything.
  const isShort = useLayoutContext().windowHeight < SHORT;
  const isCollapsed = useAppSelector(({ setting }) => setting.chat?.settingsHeaderCollapsed ?? false);
  // Any one of the three reasons is enough to fold, so the banner opens only when none holds.
  const isFolded = isCollapsed || isAway || isShort;
  const isSaving = useIsSavingChatSettings(chatInfo._id);
  // The inset is added to the height and to the bar's margin alike, so the bar keeps its full 55.
  // With a top inset of 47 the screen's banner is 102 high folded and 247 open; inline it is 55 or
  // 200.
  const inset = inline ? 0 : top;
  return (
    <TransitionView style={[styles.banner, folding('height'), { height: (isFolded ? BAR_HEIGHT : HEIGHT) + inset }]}>
      <Picture
        source={chatInfo.storylineSnapshot?.cover?.url}
        contentFit="cover"
        contentPosition="top"
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient colors={[palette.blackAlpha[60], palette.navy[975]]} style={StyleSheet.absoluteFill} />
      <View style={[styles.bar, { marginTop: inset }]}>
        <IconButton
          icon={inline ? 'close' : 'chevron-back'}
          label={t(inline ? 'common.close' : 'common.back')}
          onPress={onClose}
        />
        <View style={styles.titles}>
          <StyledText role="heading" aria-level={1} numberOfLines={1} size="title">
            {t('title.setting')}
          </StyledText>
          <Text aria-live="polite" numberOfLines={1} style={styles.saving}>
            {isSaving ? t('chatSettings.saving') : ''}
          </Text>
        </View>
        <BalancePills paidMarginRight={10} />
        {!isShort && (
          <PressableElement
            label={t(isFolded ? 'chatSettings.showStory' : 'chatSettings.hideStory')}
            accessibilityState={{ expanded: !isFolded }}
            onPress={() => {
              // Stores the opposite of what is seen, not of the stored flag. If only scrolling has
              // folded the banner, the flag is false already and a press leaves it so.
              dispatch(setSettingsHeaderCollapsed(!isFolded));
              // The stored flag alone can't unfold a banner that is folded by scrolling; isAway
              // has to end as well, and that state belongs to the parent.
              onBringBack();
            }}
            style={styles.button}
          >
            <Ionicons name={isFolded ? 'chevron-down' : 'chevron-up'} size={20} color={palette.white} />
          </PressableElement>
        )}
      </View>
      <TransitionView aria-hidden={isFolded} style={[styles.story, folding('opacity'), isFolded && styles.folded]}>
        <PlayedStoryBanner chatInfo={chatInfo} />
      </TransitionView>
    </TransitionView>
  );
}

const folding = (property: string) => ({ transitionProperty: property, transitionDuration: `${FOLD_MS}ms` }) as object;

/**
 * The folded story stays mounted, and a transparent view would still take presses, so folded turns
 * off pointer events too. On the web, visibility 'hidden' also takes its links and buttons out of
 * the tab order.
 */
const styles = StyleSheet.create({
  banner: { overflow: 'hidden', backgroundColor: palette.navy[975] },
  bar: { height: BAR_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  titles: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  saving: { ...TEXT_SIZES[12], flexShrink: 1, color: palette.blueGray[200] },
  story: { flex: 1 },
  folded: { opacity: 0, pointerEvents: 'none', ...webStyle({ visibility: 'hidden' }) },
});
