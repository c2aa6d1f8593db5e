/*
 * Summarises the user's two-factor setup in a row and opens the dialog for managing it. The status
 * is fetched from the server per user, and fetched again when the dialog reports a change or
 * closes. Badges show the methods in use, with a short text in their place when there are none or
 * the status is unknown. Without a user, a press opens the sign-in dialog instead.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { TwoFactorModal } from '@/components/auth/twoFactor/TwoFactorModal';
import { PressableElement } from '@/components/kit/PressableElement';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api } from '@/helpers/net/api';
import { showAuthModal } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import type { TwoFactorStatus } from '@/types/twoFactor';

/**
 * Defined outside the component so that it remains the same function across renders. The signal
 * lets a request be aborted.
 */
const load = async (signal: AbortSignal) => (await api.get<TwoFactorStatus>('auth/mfa/status', { signal })).data;

export function TwoFactorRow({ disabled = false }: { disabled?: boolean }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(state => state.auth.user?._id);
  // Keyed by user id, so a status belongs to one account; nothing is requested while there is no
  // user.
  const { value, error, reload } = useServerRecord({ key: userId ?? '', load, enabled: userId !== undefined });
  const [isOpen, setOpen] = useState(false);

  // After an error any value is disregarded, so a status that may be out of date isn't presented
  // as current. `known` is then undefined, just as before the first answer.
  const known = error ? undefined : value;
  const passkeys = known?.passkeys.length ?? 0;
  // An enrolled app and two passkeys give two badges, the second with the number 2. A known status
  // with neither reads "off", while an unknown one reads "manage", so the row never claims that
  // protection is off without having been told.
  return (
    <>
      <PressableElement
        disabled={disabled}
        onPress={() => (userId ? setOpen(true) : dispatch(showAuthModal(true)))}
        style={[styles.row, disabled && styles.off]}
      >
        <Text style={styles.title}>{t('twoFactor.title')}</Text>
        {known?.enrolled && <Badge icon="phone-portrait-outline" label={t('twoFactor.authenticatorApp')} />}
        {passkeys > 0 && <Badge icon="finger-print" label={t('twoFactor.passkey')} count={passkeys} />}
        {!known?.enrolled && passkeys === 0 && (
          <Text style={styles.value}>{t(known ? 'twoFactor.off' : 'twoFactor.manage')}</Text>
        )}
        <Ionicons aria-hidden name="chevron-forward" size={18} color={palette.whiteAlpha[60]} />
      </PressableElement>
      <TwoFactorModal
        visible={isOpen}
        onChanged={reload}
        onClose={() => {
          // Reloading on close as well brings the badges up to date even if the dialog didn't
          // report a change.
          setOpen(false);
          void reload();
        }}
      />
    </>
  );
}

interface BadgeProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  label: string;
  count?: number;
}

/**
 * The number appears from two upwards, both on the badge and in its spoken label: one passkey is
 * read as the label alone, three as the label followed by 3. The icon itself is hidden from screen
 * readers, as the wrapper carries the label.
 */
const Badge = ({ icon, label, count = 1 }: BadgeProps) => (
  <View role="img" aria-label={count > 1 ? `${label} ${count}` : label} style={styles.badge}>
    <Ionicons aria-hidden name={icon} size={16} color={palette.white} />
    {count > 1 && <Text style={styles.count}>{count}</Text>}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 54, paddingHorizontal: 16 },
  off: { opacity: 0.5 },
  title: { ...TEXT_SIZES[16], flex: 1, color: palette.white },
  value: { ...TEXT_SIZES[15], color: palette.whiteAlpha[70] },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 28,
    paddingHorizontal: 8,
    borderRadius: 99,
    backgroundColor: palette.blueAlpha[20],
  },
  count: { ...TEXT_SIZES[13], color: palette.white, fontWeight: 'bold' },
});
