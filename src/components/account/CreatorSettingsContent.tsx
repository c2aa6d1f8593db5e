/*
 * Shows the creator's switches for receiving gifts and, where the site has it enabled, for sharing
 * with partners. The values come from the signed-in user in the store, and `ProfileSettingSwitch`
 * does the saving. An extra row opens a dialog that explains partner sharing. Signed-out visitors
 * get a sign-in prompt instead.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { SettingGroup, SettingRow } from '@/components/kit/form/SettingRow';
import { InfoModal } from '@/components/kit/modal/InfoModal';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { SITE } from '@/config/platform';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { ProfileSettingSwitch } from './ProfileSettingSwitch';

/**
 * Suffixes of translation keys: 1 becomes `profile.partnerSharingHow1`. Another number here needs
 * a text under the matching key.
 */
const POINTS = [1, 2, 3, 4] as const;

export function CreatorSettingsContent({ showTitle = false }: { showTitle?: boolean }) {
  const { t } = useTranslation();
  const { user, signInSettled } = useAppSelector(state => state.auth);
  const [isExplained, setExplained] = useState(false);
  // The prompt waits for sign-in to settle, so a user whose session is still being restored
  // doesn't see it briefly. Until then the switches are rendered without a user, at their
  // defaults.
  if (!user && signInSettled) return <SignInPrompt text={t('profile.signInForSettings')} />;
  // Both switches count as on unless the user has decided otherwise, hence the strict comparisons:
  // an undefined `receiveGifts` or `partnerSharingOptOut` shows as on. The second field is an
  // opt-out, so its value is flipped when saving: switching off sends `partnerSharingOptOut:
  // true`, while switching gifts off sends `receiveGifts: false`.
  return (
    <ScrollView contentContainerStyle={styles.column}>
      {showTitle && (
        <Text accessibilityRole="header" style={styles.title}>
          {t('profile.creatorSettings')}
        </Text>
      )}
      <SettingGroup title={t('profile.giftSettingsSection')}>
        <ProfileSettingSwitch
          title={t('profile.receiveGifts')}
          description={t('profile.receiveGiftsDescription')}
          value={user?.receiveGifts !== false}
          changeTo={receiveGifts => ({ receiveGifts })}
        />
      </SettingGroup>
      {SITE.partnerSharing && (
        <SettingGroup title={t('profile.distributionSection')}>
          <ProfileSettingSwitch
            title={t('profile.partnerSharing')}
            description={t('profile.partnerSharingDescription')}
            value={user?.partnerSharingOptOut !== true}
            changeTo={isOn => ({ partnerSharingOptOut: !isOn })}
          />
          <SettingRow
            icon={['ion', 'information-circle-outline']}
            label={t('profile.partnerSharingHow')}
            onPress={() => setExplained(true)}
          />
        </SettingGroup>
      )}
      <InfoModal
        visible={isExplained}
        onClose={() => setExplained(false)}
        icon={<Ionicons name="share-social" size={32} color={palette.blue[100]} />}
        title={t('profile.partnerSharingHowTitle')}
        description={t('profile.partnerSharingHowIntro')}
        features={POINTS.map(point => ({
          icon: <Ionicons name="checkmark-circle" size={20} color={palette.blue[100]} />,
          text: t(`profile.partnerSharingHow${point}`),
        }))}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: 'center', width: '100%', maxWidth: 640, gap: 22, padding: 16, paddingBottom: 40 },
  title: { ...TEXT_SIZES[22], color: palette.white, fontFamily: 'Poppins-Bold' },
});
