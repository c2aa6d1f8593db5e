/*
 * Shows staff a panel of buttons that inspect, verify, expire or clear the current session. The
 * actions come from createSessionTestActions, which gets storage, network, Firebase and alerts
 * passed in here, so this component only decides who sees the buttons and hands the signed-in user
 * to the pressed one.
 */
import { StyleSheet, View } from 'react-native';
import { StyledText } from '@/components/kit/StyledText';
import { showPlatformAlert } from '@/components/layers/showPlatformAlert';
import { auth } from '@/config/firebase';
import { putSecureItem } from '@/helpers/identity/secureItems';
import { clearSession, getDeviceId, getSession } from '@/helpers/identity/secureStorage';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { DevButton } from './DevPage';
import { useIsStaff } from './StaffOnly';
import { createSessionTestActions } from './sessionTestActions';

/**
 * Built once when the module loads; the user is therefore an argument of each action and not part
 * of this setup.
 */
const tools = createSessionTestActions({
  getSession,
  getDeviceId,
  clearSession,
  // Overwrites only the stored expiry time; the other session items are not touched by this call.
  expireAt: time => putSecureItem('session_expires', time),
  verify: async body => (await api.post<{ user?: { username?: string } }>('auth/session/verify', body)).data,
  identity: auth,
  alert: showPlatformAlert,
});

const BUTTONS = [
  { label: '🐛 Simulate Keystore Bug (Clear Firebase Only)', onPress: tools.simulateKeystoreBug },
  { label: 'ℹ️ View Session Info', onPress: tools.viewSessionInfo },
  { label: '🔍 Test Session Verify', onPress: tools.testSessionVerify },
  { label: '⏰ Force Session Expiry', onPress: tools.forceSessionExpiry, colour: '#A8560A' },
  { label: '🗑️ Clear Everything (Full Reset)', onPress: tools.clearEverything, colour: '#B3261E' },
];

/**
 * The staff hook stands first in the condition so that it runs on every render, even when there is
 * no user.
 */
export function SessionDebug() {
  const user = useAppSelector(state => state.auth.user);
  if (!useIsStaff() || !user) return null;
  return (
    <View style={styles.panel}>
      <StyledText accessibilityRole="header" size="title">
        🔧 Debug Tools (Session Management) {user.admin ? '[ADMIN]' : '[TESTER]'}
      </StyledText>
      {BUTTONS.map(({ onPress, ...button }) => (
        <DevButton key={button.label} {...button} onPress={() => void onPress(user)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ panel: { gap: 10 } });
