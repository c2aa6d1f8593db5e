/*
 * Builds the staff page that tests the installed libraries and the device's abilities. A runner,
 * created once, gets all checks as one map and writes through the shared report, whose results
 * fill the rows and whose lines fill the log. The runner can also reveal parts of the page, since
 * the 3D scenes and the view capture need something mounted. Tests start from buttons or, with the
 * autorun route parameter, shortly after the page opens.
 */
import { useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { MONOSPACE_FONT } from '@/constants/monospace';
import { palette } from '@/constants/palette';
import { DevButton, DevPage, DevRow } from '../DevPage';
import { LogBox, ResultRow } from '../ReportRows';
import { StaffOnly } from '../StaffOnly';
import { useTestReport } from '../testReport';
import { commonSelfTests } from './commonSelfTests';
import { manualSelfTests } from './manualSelfTests';
import { NativeViewSamples } from './NativeViewSamples';
import { runPasskeyCeremony } from './passkeyCeremony';
import { capture, platformSelfTests, readDeviceDetails } from './platformSelfTests';
import { SelfTestScene } from './SelfTestScene';
import { CAPABILITY_TESTS, LIBRARY_TESTS, MANUAL_TESTS, TEST_ROW_COUNT_ABOVE_3D_SCENES } from './selfTestRows';
import { createSelfTestRunner } from './selfTestRunner';

/**
 * Wait between opening the page with autorun and the start of the tests.
 */
const AUTORUN_MS = 1500;

/**
 * Each entry holds the button's label, the key of the check and the testID. The key goes to
 * tryOut, so it has to exist among the checks given to the runner.
 */
const ACTIONS = [
  ['Camera perm', 'camReq', 'btn-camera-perm'],
  ['Mic perm', 'micReq', 'btn-mic-perm'],
  ['Pick image', 'imagePicker', 'btn-pick-image'],
  ['Pick file', 'documentPicker', 'btn-pick-file'],
  ['Share sheet', 'shareSheet', 'btn-share-sheet'],
  ['Web browser', 'webBrowser', 'btn-web-browser'],
  ['Local notification', 'localNotif', 'btn-local-notif'],
  ['Push token', 'pushToken', 'btn-push-token'],
  ['Take photo', 'cameraCapture', 'btn-take-photo'],
  ['View shot', 'viewShot', 'btn-view-shot'],
  ['Age range', 'ageRangeRequest', 'btn-age-range'],
] as const;

/**
 * The hooks live in the inner component, so neither the runner nor an autorun timer exists unless
 * StaffOnly renders its children.
 */
export const TestLibraries = () => (
  <StaffOnly>
    <SelfTest />
  </StaffOnly>
);

function SelfTest() {
  const router = useRouter();
  const { autorun } = useRouteParams<{ autorun?: string }>();
  const { report, results, lines } = useTestReport('[TestLibraries]');
  // The runner switches parts on through its show callback; the button further down toggles only
  // the native views.
  const [shown, setShown] = useState({ cube: false, model: false, views: false });
  // Stays null until the deviceInfo check has run, and the page shows a hint instead of the table
  // until then.
  const [device, setDevice] = useState<Record<string, string> | null>(null);
  // Filled only while the native views are shown, and null otherwise.
  const panel = useRef<View>(null);

  // The initializer runs once per mount, so the runner survives rerenders and keeps the report and
  // callbacks of the first render. In the map of checks a later entry replaces an earlier one with
  // the same key: platform checks win over common ones, manual ones over both, and the two written
  // here over all.
  const [test] = useState(() =>
    createSelfTestRunner({
      report,
      platform: Platform.OS,
      // Merges into the latest state, so showing the cube doesn't hide a model or the views that
      // are already open.
      show: parts => setShown(now => ({ ...now, ...parts })),
      checks: {
        ...commonSelfTests,
        ...platformSelfTests,
        ...manualSelfTests,
        // Reads the ref when the check runs and not when the runner is created, as the panel isn't
        // mounted at that time.
        viewShot: () => capture(panel.current),
        // One reading serves three places: the table on the page, a log line per fact and the
        // short summary returned as the result.
        deviceInfo(log) {
          const facts = readDeviceDetails();
          setDevice(facts);
          for (const [name, value] of Object.entries(facts)) log(`  ${name}: ${value}`);
          return `${facts.device} · ${facts.os} · v${facts.appVersion} (${facts.build})`;
        },
      },
    }),
  );
  // An effect event sees the values of the latest render without being a dependency, so a new
  // report object doesn't restart the timer below. Values other than 'all' and 'passkey' start
  // nothing.
  const start = useEffectEvent(() => {
    if (autorun === 'all') void test.runAll();
    if (autorun === 'passkey') void runPasskeyCeremony(report);
  });
  useEffect(() => {
    if (!autorun) return;
    const timer = setTimeout(start, AUTORUN_MS);
    // Leaving the page or changing the parameter within the 1.5 seconds cancels the start. Tests
    // that are already running are not stopped here.
    return () => clearTimeout(timer);
  }, [autorun]);

  // Takes pairs of key and name. The key finds the result, so a row whose key matches no check
  // gets undefined as its result.
  const rows = (of: readonly (readonly [key: string, name: string])[]) =>
    of.map(([key, name]) => <ResultRow key={key} name={name} result={results[key]} />);
  return (
    <DevPage title="Library Tests">
      <StyledText>Platform: {Platform.OS}</StyledText>
      <PressableElement accessibilityRole="link" onPress={() => router.push('/dice-roller')} style={styles.dice}>
        <GlyphIcon glyph={['community', 'dice-d20-outline']} size={32} color={palette.white} />
        <View style={styles.fill}>
          <StyledText size="label">D20 Dice Roller</StyledText>
          <StyledText size="note">Roll a 3D dice with physics!</StyledText>
        </View>
        <GlyphIcon glyph={['ion', 'chevron-forward']} size={20} color={palette.white} />
      </PressableElement>
      <View style={styles.line}>
        <DevButton label="Run All Tests" testID="btn-run-all" onPress={() => void test.runAll()} style={styles.fill} />
        <DevButton label="Clear" testID="btn-clear" onPress={report.clear} style={styles.narrow} />
      </View>

      <Title text="Installed Libraries" />
      {rows(LIBRARY_TESTS.slice(0, TEST_ROW_COUNT_ABOVE_3D_SCENES))}
      <DevRow>
        <DevButton label="Cube" testID="btn-gl-cube" onPress={test.showCube} />
        <DevButton label="GLB" testID="btn-gl-glb" onPress={test.showModel} />
      </DevRow>
      {shown.cube && <SelfTestScene test="glScene" report={report} />}
      {shown.model && <SelfTestScene test="glbLoader" report={report} />}
      {rows(LIBRARY_TESTS.slice(TEST_ROW_COUNT_ABOVE_3D_SCENES))}

      <Title text="Device & Build" />
      {device ? (
        <View style={styles.box}>
          {Object.entries(device).map(([name, value]) => (
            <View key={name} style={styles.line}>
              <StyledText size="note">{name}</StyledText>
              <StyledText size="note" selectable style={styles.value}>
                {value}
              </StyledText>
            </View>
          ))}
        </View>
      ) : (
        <StyledText>Run tests to load device info</StyledText>
      )}

      <Title text="Native Capabilities" />
      {rows(CAPABILITY_TESTS)}

      <Title text="Native Views" />
      <DevButton
        label={shown.views ? 'Hide native views' : 'Show native views'}
        testID="btn-native-views"
        onPress={() => setShown(now => ({ ...now, views: !now.views }))}
      />
      {shown.views && (
        <NativeViewSamples
          ref={panel}
          onNativePress={() => report.addResult('nativeUiButton', true, 'native button press received')}
        />
      )}

      <Title text="Manual only (takes over the screen)" />
      <StyledText>
        Permissions, notification, push token and view-shot already run inside “Run All Tests”. The five below open a
        system picker/camera/browser that must be dismissed by hand, so they stay manual.
      </StyledText>
      <DevRow>
        {ACTIONS.map(([label, key, testID]) => (
          <DevButton key={key} label={label} testID={testID} onPress={() => void test.tryOut(key)} />
        ))}
        <DevButton label="Passkey" testID="btn-passkey" onPress={() => void runPasskeyCeremony(report)} />
      </DevRow>
      {rows(MANUAL_TESTS)}
      <LogBox lines={lines} />
    </DevPage>
  );
}

const Title = ({ text }: { text: string }) => (
  <StyledText accessibilityRole="header" size="title" style={styles.title}>
    {text}
  </StyledText>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  narrow: { flexGrow: 0 },
  line: { flexDirection: 'row', gap: 8 },
  title: { marginTop: 14 },
  dice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 14,
    borderRadius: 14,
    backgroundColor: palette.navy[650],
  },
  box: { gap: 4, padding: 12, borderRadius: 10, backgroundColor: palette.navy[950] },
  value: { flex: 1, textAlign: 'right', fontFamily: MONOSPACE_FONT },
});
