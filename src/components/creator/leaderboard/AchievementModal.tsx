/*
 * Celebrates a leaderboard rank in a modal and lets the user share it as a picture. The visible
 * panel and the shared picture are separate: CapturableRankCard gets the same card props and sits
 * in the modal unseen, and share asks it for a file through the camera ref. Both take their data
 * from the same props, so they show the same entry.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { RoundPortrait } from '@/components/boards/RoundPortrait';
import { AnimatedModal } from '@/components/kit/modal/AnimatedModal';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import { Portal } from '@/components/layout/Portal';
import { gradients, palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { shareFile } from '@/helpers/device/share/share';
import { getOrdinalSuffix } from '@/helpers/text/format';
import { getRankColor } from '@/helpers/text/markdownToPlainText';
import { showMessage } from '@/services/dialogs';
import { CapturableRankCard } from './CapturableRankCard';
import { FirstPurchaseBonus } from './LeaderboardEntryGiftsOrBonus';
import type { RankCardCapture, RankCardProps } from './RankCard.types';
import { useRankCardTexts } from './useRankCardTexts';

/**
 * The card props are kept together in one object because they are passed on whole, to
 * useRankCardTexts and to the card that is captured.
 */
export function AchievementModal({ onClose, ...card }: RankCardProps & { onClose: () => void }) {
  const { t } = useTranslation();
  const { entry, tab, type } = card;
  const { name, value, portrait } = useRankCardTexts(card);
  // Filled by CapturableRankCard once it is mounted. In browsers that component renders nothing,
  // so the ref stays null there.
  const camera = useRef<RankCardCapture>(null);
  const [isSharing, setSharing] = useState(false);
  // Ranks 1 to 3 have colours of their own; from 4 on it is always pink. The colour is used for
  // the ring, the crown and the rank itself.
  const color = entry.rank > 3 ? palette.pink[250] : getRankColor(entry.rank);

  async function share() {
    // Has to come before the capture, since there is no card to capture on the web. The user gets
    // a message and the modal closes.
    if (IS_WEB) {
      showMessage(t('common.featureOnlyInApp'), 'info');
      return onClose();
    }
    // Makes the button busy and changes its label until the attempt is over.
    setSharing(true);
    try {
      // The capture must finish first, because its result is the file to share. An error from
      // either step ends up in the catch below.
      await shareFile(await camera.current!.capture(), { title: t('leaderboard.shareTitle'), type: 'png' });
    } catch (error) {
      console.error('Share error:', error);
      showMessage(t('leaderboard.shareFailed'), 'error');
    }
    // Reached after success and failure alike, because the catch does not throw again. The modal
    // stays open, so the user can try once more or close it.
    setSharing(false);
  }
  return (
    <Portal layer="sheet">
      <AnimatedModal modal={{ onClose }} label={t('leaderboard.achievementUnlocked')} style={styles.area}>
        <LinearGradient colors={gradients.pinkToDeepBlueToBlue} style={styles.frame}>
          <View style={styles.panel}>
            <View style={[styles.ring, { borderColor: color }]}>
              <RoundPortrait portrait={portrait} size={82} letterSize={34} />
              <View style={[styles.crown, { backgroundColor: color }]}>
                <MaterialCommunityIcons aria-hidden name="crown" size={18} color={palette.black} />
              </View>
            </View>
            <StyledText size="title" role="heading" style={styles.centred}>
              {name}
            </StyledText>
            <StyledText>{t('leaderboard.achievementUnlocked')}</StyledText>
            <StyledText size="title" style={{ color }}>{`${entry.rank}${getOrdinalSuffix(entry.rank)}`}</StyledText>
            <StyledText size="title" style={styles.value}>
              {value}
            </StyledText>
            {tab === 'referral' && <FirstPurchaseBonus bonus={entry.firstPurchaseBonus} />}
            <StyledText size="note">{`${t(`leaderboard.period.${type}`)} • ${t(`leaderboard.tabs.${tab}`)}`}</StyledText>
            <StyledText size="label" style={styles.centred}>
              {t('leaderboard.congratulations')}
            </StyledText>
            <PillButton
              label={isSharing ? t('common.sharing') : t('leaderboard.share')}
              icon={<Ionicons aria-hidden name="share-social-outline" size={18} color={palette.white} />}
              busy={isSharing}
              onPress={() => void share()}
            />
          </View>
        </LinearGradient>
        <CapturableRankCard ref={camera} {...card} />
      </AnimatedModal>
    </Portal>
  );
}

/**
 * The ring measures about 90 pixels, a portrait of 82 and two borders of 4. A margin of -64
 * against the panel's padding of 20 lifts it 44 above the panel's edge, so about half of it stands
 * out. The area's overflow must therefore stay visible.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  frame: { width: '100%', maxWidth: 340, padding: 2, borderRadius: 20 },
  panel: { alignItems: 'center', gap: 10, padding: 20, borderRadius: 20 - 2, backgroundColor: palette.navy[850] },
  ring: { marginTop: -64, borderWidth: 4, borderRadius: 99, backgroundColor: palette.navy[850] },
  crown: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
  },
  centred: { textAlign: 'center' },
  value: { color: palette.green[650] },
});
