/*
 * Shows a sheet with a picture, a spinner and a link to the help community while updateInProgress
 * is set in the app slice. The component starts no update and measures none; it only reflects the
 * flag and can clear it.
 */
import excitement from '@assets/vesk/renvi/renvi_excitement.webp';
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { HELP_DISCORD_URL } from '@/constants/links';
import { palette } from '@/constants/palette';
import { setUpdateInProgress } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { openLink } from '@/services/openLink';
import { AppNoticeSheet } from './AppNoticeSheet';

export function UpdateModal() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The flag is both the state of the update and the visibility of the sheet. Closing the sheet
  // therefore sets it to false for whatever else reads it, and there is no separate "dismissed"
  // state to keep in step.
  const isVisible = useAppSelector(state => state.app.updateInProgress);
  // The spinner carries no percentage, since the store is asked only for a yes or no. The second
  // line of the community button is the link with its http or https prefix cut off, for display
  // only; the press opens the full constant.
  return (
    <AppNoticeSheet
      visible={isVisible}
      onClose={() => dispatch(setUpdateInProgress(false))}
      maxWidth={320}
      picture={<Picture source={excitement} contentFit="contain" style={styles.picture} />}
      title={t('update.modal.title')}
      message={t('update.modal.message')}
    >
      <View style={styles.line} />
      <PressableElement
        label={t('update.modal.discordCta')}
        onPress={() => openLink(HELP_DISCORD_URL)}
        style={styles.community}
      >
        <Ionicons aria-hidden name="logo-discord" size={26} color={palette.white} />
        <View style={styles.words}>
          <StyledText size="label">{t('update.modal.discordCta')}</StyledText>
          <StyledText numberOfLines={1} size="note">
            {HELP_DISCORD_URL.replace(/^https?:\/\//, '')}
          </StyledText>
        </View>
      </PressableElement>
      <View style={styles.progress}>
        <Spinner />
        <StyledText size="note">{t('update.modal.updating')}</StyledText>
      </View>
    </AppNoticeSheet>
  );
}

const styles = StyleSheet.create({
  picture: { width: 220, height: 150, alignSelf: 'center' },
  line: { height: 1, backgroundColor: palette.whiteAlpha[12] },
  community: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 14,
    borderRadius: 16,
    backgroundColor: palette.whiteAlpha[6],
  },
  words: { flex: 1, gap: 2 },
  progress: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
});
