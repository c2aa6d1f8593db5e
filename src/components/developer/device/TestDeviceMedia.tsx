/*
 * Shows the device checks and the music player on one developer page, both given the same test
 * report. Runs fill the report through the tests object, and the page draws its rows and log from
 * the results and lines that come back.
 */
import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { StyledText } from '@/components/kit/StyledText';
import { DevButton, DevPage, DevRow } from '../DevPage';
import { LogBox, ResultRow } from '../ReportRows';
import { useTestReport } from '../testReport';
import { deviceInfoReader } from './deviceInfoReader';
import { createDeviceTests } from './deviceTests';
import { MusicPlayerCard } from './MusicPlayerCard';

/**
 * The keys must match the test names in createDeviceTests, since results are looked up by them.
 */
const ROWS = {
  volume: 'Volume (react-native-volume-manager)',
  network: "Network (the platform's own)",
  layout: 'Layout (expo-device)',
  ram: 'RAM (expo-device)',
};

export function TestDeviceMedia() {
  const { report, results, lines } = useTestReport();
  // The lazy initializer builds the tests once, so the volume listener they hold outlives
  // re-renders and leave can remove it on unmount.
  const [tests] = useState(() => createDeviceTests(deviceInfoReader, report, Platform.OS));
  useEffect(() => tests.leave, [tests]);
  return (
    <DevPage title="Device & Media Tests">
      <StyledText>Platform: {Platform.OS}</StyledText>
      <DevRow>
        <DevButton label="Run All Tests" onPress={() => void tests.runAll()} />
        <DevButton label="Clear" onPress={report.clear} />
      </DevRow>
      <StyledText accessibilityRole="header" size="title">
        Device Detection
      </StyledText>
      {Object.entries(ROWS).map(([key, name]) => (
        <ResultRow key={key} name={name} result={results[key]} />
      ))}
      <StyledText accessibilityRole="header" size="title">
        Music Player (expo-audio)
      </StyledText>
      <ResultRow name="Track Player" result={results.music} />
      <MusicPlayerCard report={report} />
      <LogBox lines={lines} />
    </DevPage>
  );
}
