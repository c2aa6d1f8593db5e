import crystal from '@assets/vesk/blueCrystal45.png';
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { Press } from '@/components/kit/Press';
import { Skeleton } from '@/components/kit/Skeleton';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { type CheckInDay, countdownText } from '@/helpers/wallet/checkInWeek';
import { useDailyCheckin } from './useDailyCheckin';

/** A little credit for whoever comes back every day. */
export function DailyCheckin() {
  const { t } = useTranslation();
  const { week, streak, isClaiming, leftMs, press } = useDailyCheckin();
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.words}>
          <Text accessibilityRole="header" style={styles.title}>
            {t('profile.dailyCheckIn')}
          </Text>
          <Text style={styles.note}>
            {leftMs > 0 ? t('profile.nextCheckinIn', { time: countdownText(leftMs) }) : t('profile.dailyCheckinReset')}
          </Text>
        </View>
        <View style={styles.streak}>
          <Text style={styles.note}>{t('profile.totalStreak')}</Text>
          <Text style={styles.days}>{streak === undefined ? '…' : `${streak} ${t('profile.streakDays')}`}</Text>
        </View>
      </View>
      <View style={styles.week}>
        {week
          ? week.map(day => (
              <DayItem key={day.day} {...day} isClaiming={isClaiming} onPress={() => void press(day.day)} />
            ))
          : Array.from({ length: 7 }, (_, i) => (
              <View key={i} style={styles.day}>
                <Skeleton width="100%" height={58} borderRadius={12} />
              </View>
            ))}
      </View>
    </View>
  );
}

interface DayProps extends CheckInDay {
  isClaiming: boolean;
  onPress: () => void;
}

function DayItem({ day, reward, claimed, isToday, isClaiming, onPress }: DayProps) {
  const { t } = useTranslation();
  const name = claimed ? 'dayClaimedAccessibility' : isToday ? 'dayTodayAccessibility' : 'dayAccessibility';
  return (
    <Press
      label={t(`profile.${name}`, { day, reward })}
      disabled={claimed || isClaiming}
      accessibilityState={{ busy: isToday && isClaiming }}
      onPress={onPress}
      style={styles.day}
    >
      <View style={[styles.tile, claimed && styles.claimed, isToday && styles.today]}>
        {claimed ? (
          <Ionicons aria-hidden name="checkmark-circle" size={24} color={palette.white} />
        ) : isToday && isClaiming ? (
          <Spinner />
        ) : (
          <>
            <Picture source={crystal} contentFit="contain" style={styles.crystal} />
            <Text style={styles.reward}>x{reward}</Text>
          </>
        )}
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {t('profile.day', { day })}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 14,
    padding: 16,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.blue[550],
    backgroundColor: palette.navy[650],
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  words: { flex: 1, gap: 2 },
  title: { color: palette.white, fontFamily: 'Poppins-Medium', fontSize: 17 },
  note: { color: palette.whiteAlpha[80], fontSize: 13 },
  streak: { alignItems: 'flex-end' },
  days: { color: palette.white, fontFamily: 'Roboto-Bold', fontSize: 20, fontWeight: 'bold' },
  week: { flexDirection: 'row', gap: 6 },
  day: { flex: 1, alignItems: 'center', gap: 4 },
  tile: {
    width: '100%',
    height: 58,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.transparent,
    backgroundColor: palette.whiteAlpha[12],
  },
  claimed: { backgroundColor: palette.whiteAlpha[6] },
  today: { borderColor: palette.blue[100], backgroundColor: palette.blue[475] },
  crystal: { width: 26, height: 26 },
  reward: { color: palette.white, fontFamily: 'Roboto-Bold', fontSize: 13, fontWeight: 'bold' },
  name: { color: palette.whiteAlpha[80], fontSize: 11.5 },
});
