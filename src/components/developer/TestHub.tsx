/*
 * Gives developers a menu of routes to open and a panel of buttons that produce errors for Sentry.
 * Both lists are plain data turned into buttons by the hub. Two of the error buttons report
 * through crashReporter and confirm with an alert, while the other two throw and leave the error
 * uncaught.
 */
import { type Href, useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { StyledText } from '@/components/kit/StyledText';
import { showPlatformAlert } from '@/components/layers/showPlatformAlert';
import envConfig from '@/config/env';
import { crashReporter } from '@/helpers/device/crashes/crashes';
import { DevButton, DevPage } from './DevPage';
import { StaffOnly } from './StaffOnly';

/** No screen exists for "activity" and "benefits"; they test how the application handles unknown URLs. */
const PLACES = [
  ['activity', '/activity'],
  ['account', '/account'],
  ['unlink', '/account/unlink'],
  ['ads', '/ads'],
  ['notification', '/notification'],
  ['benefits', '/benefits'],
] as const;

/**
 * Each entry is spread onto a DevButton, so its fields must be valid props of that button; the
 * label doubles as the React key and must stay unique.
 */
const CRASHES = [
  {
    label: '1. Test Sentry Exception',
    colour: '#c0392b',
    // The error is created but not thrown, so the application keeps running after the report.
    onPress() {
      crashReporter.captureException(new Error('Test Error: Manual Sentry Exception'));
      showPlatformAlert('', 'Error sent to Sentry!');
    },
  },
  {
    label: '2. Crash App (Uncaught Error)',
    colour: '#a93226',
    // Nothing here may catch this error, or the button would no longer test the uncaught path.
    onPress() {
      throw new Error('Test Error: an uncaught script error that crashes the app');
    },
  },
  {
    label: '3. Null Reference Crash',
    colour: '#A84294',
    // The cast through unknown makes the compiler accept the null. Reading member then throws a
    // TypeError, before name is read or console.log is called.
    onPress() {
      const nothing = null as unknown as { member: { name: string } };
      console.log(nothing.member.name);
    },
  },
  {
    label: '4. Test Sentry Message (Info)',
    colour: '#2471a3',
    onPress() {
      crashReporter.captureMessage('Test Message: User clicked test button', 'info');
      showPlatformAlert('', 'Message sent to Sentry!');
    },
  },
];

/**
 * Outside production the hub is open to everybody; in production StaffOnly guards it.
 */
export const TestHub = () => (envConfig.production ? <StaffOnly>{<Hub />}</StaffOnly> : <Hub />);

function Hub() {
  const router = useRouter();
  return (
    <DevPage>
      {PLACES.map(([label, path]) => (
        <DevButton key={label} label={label} onPress={() => router.push(path as Href)} />
      ))}
      <View style={styles.panel}>
        <StyledText accessibilityRole="header" size="title">
          🔥 Sentry Crash Tests
        </StyledText>
        {CRASHES.map(crash => (
          <DevButton key={crash.label} {...crash} />
        ))}
      </View>
    </DevPage>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 10, marginTop: 18, padding: 16, borderRadius: 14, backgroundColor: '#120C24' },
});
