/*
 * Draws the bar above a manga scene, with its cost, a button for a new scene and one for the usage
 * details. The amounts come from sumMangaSceneCredits, while the scene's usage records decide the
 * kind of coin and fill the details dialog. The button and the bar's styles are exported so that
 * other bars of the viewer look the same.
 */
import type Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { IconButton } from '@/components/kit/IconButton';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { askConfirmation, openModal } from '@/services/dialogs';
import { sumMangaSceneCredits } from '@/services/message/media/mangaScenes';
import type { MangaScene } from '@/types/message';

interface CostBarProps {
  scenes: readonly MangaScene[];
  scene: MangaScene;
  isBusy: boolean;
  onNewScene: () => unknown;
}

export function MangaCostBar({ scenes, scene, isBusy, onNewScene }: CostBarProps) {
  const { t } = useTranslation();
  const { llmUsages = [], pages = [] } = scene;
  // Pages without a picture or without a usage record add nothing to the list.
  const priced = pages.flatMap(({ mediaSnapshot }) => mediaSnapshot?.imageGenUsageSnapshot ?? []);
  // The scene's own list takes precedence, even when empty; the pages' records serve only when the
  // scene has none.
  const imageGenUsages = scene.imageGenUsages ?? priced;
  // A single paid record in either list is enough for the paid coin.
  const isPaid = [...priced, ...imageGenUsages].some(({ paid }) => paid);
  // Marks the amounts as provisional while pages are still being drawn.
  const about = isBusy ? '~' : '';
  // The sum over all scenes. With scenes of 10 and 4 credits and the second one shown, the bar
  // reads "14 (4)", or "~14 (~4)" while busy; a lone scene has no part in brackets.
  const credits = sumMangaSceneCredits(scenes);
  // Asks first, because the button starts a whole new scene and not just a page.
  const askForNewScene = async () => {
    const question = {
      message: t('chatSettings.playMode.generateNewScene'),
      confirmText: t('chatSettings.playMode.generate'),
    };
    if (await askConfirmation(question)) onNewScene();
  };
  // The cost is hidden at zero, except while busy, when it reads "~0".
  return (
    <View style={mangaBarStyles.bar}>
      {(credits > 0 || isBusy) && (
        <>
          <CreditCoins coins={[isPaid ? 'paid' : 'free']} size={14} />
          <Text style={[mangaBarStyles.amount, isBusy && styles.busy]}>
            {about}
            {credits}
            {scenes.length > 1 && (
              <Text style={!isBusy && styles.part}>{` (${about}${sumMangaSceneCredits([scene])})`}</Text>
            )}
          </Text>
        </>
      )}
      <View style={styles.gap} />
      <MangaBarButton
        icon="refresh"
        label={t('chatSettings.playMode.generate')}
        disabled={isBusy}
        onPress={askForNewScene}
      />
      <MangaBarButton
        icon="information-circle-outline"
        label={t('usageInfo.title')}
        onPress={() => openModal({ name: 'usage-info', data: { llmUsages, imageGenUsages } })}
      />
    </View>
  );
}

interface BarButtonProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  label: string;
  disabled?: boolean;
  onPress: () => unknown;
}

export const MangaBarButton = ({ icon, label, disabled, onPress }: BarButtonProps) => (
  <IconButton icon={icon} label={label} onPress={onPress} size={20} color={palette.black} disabled={disabled} />
);

export const mangaBarStyles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 12,
    borderBottomWidth: 2,
    borderColor: palette.black,
    backgroundColor: palette.white,
  },
  amount: { ...TEXT_SIZES[14], color: palette.black, fontFamily: 'Roboto-Medium' },
});

const styles = StyleSheet.create({
  busy: { color: '#8A6A35' },
  part: { color: '#666666' },
  gap: { flex: 1 },
});
