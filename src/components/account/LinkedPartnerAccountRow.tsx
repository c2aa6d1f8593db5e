/*
 * Tells the user that their account is tied to a partner account, and since when. It only displays
 * what it is given and offers no action. The wording separates accounts that were claimed from
 * those that were merely linked.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { formNoticeStyles } from '@/components/kit/form/formNoticeStyles';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { UserProfile } from '@/types/user';

type Partner = Pick<UserProfile, 'username' | 'claimedFrom' | 'claimedAt' | 'linkedAt'>;

export function LinkedPartnerAccountRow({ user: { username, claimedFrom, claimedAt, linkedAt } }: { user: Partner }) {
  const { t } = useTranslation();
  // The claim date wins if both are set. With neither, the date text is left out and the rest of
  // the row still shows.
  const since = claimedAt || linkedAt;
  // The description depends on `claimedFrom`, not on which date was found, and only the claimed
  // version mentions the username. The date is formatted for the device's locale.
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <Text style={styles.label}>{t('profile.partnerAccount')}</Text>
        {since && (
          <Text style={styles.value}>
            {t('profile.partnerAccountLinked', { date: new Date(since).toLocaleDateString() })}
          </Text>
        )}
      </View>
      <Text style={formNoticeStyles.hint}>
        {claimedFrom
          ? t('profile.partnerAccountClaimedDescription', { username })
          : t('profile.partnerAccountLinkedDescription')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 4, paddingHorizontal: 16, paddingVertical: 14 },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  label: { ...TEXT_SIZES[16], color: palette.white },
  value: { ...TEXT_SIZES[15], color: palette.whiteAlpha[70] },
});
