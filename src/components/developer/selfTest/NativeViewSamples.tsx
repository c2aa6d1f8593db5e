/*
 * Draws one panel of small samples, so that a person can see whether each native view or drawing
 * library works in this build. The samples keep their own local state and report no results,
 * except for the platform button, which calls onNativePress. The caller holds the ref to the whole
 * panel and can take a picture of it.
 */
import icon from '@assets/vesk/icon.png';
import { FlashList } from '@shopify/flash-list';
import { LinearGradient } from 'expo-linear-gradient';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type ReactNode, type Ref, useState } from 'react';
import { Button, StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import Svg, { Circle } from 'react-native-svg';
import { BarChart } from '@/components/kit/charts/BarChart';
import { DayPicker } from '@/components/kit/form/DayPicker';
import { EditSelection } from '@/components/kit/form/EditSelection';
import { Slider } from '@/components/kit/form/Slider';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { Picture } from '@/components/kit/Picture';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { Pager } from '../crash/Pager';
import { DevButton } from '../DevPage';
import { SAMPLE_VIDEO_URL } from './commonSelfTests';
import { InlineHtmlPage } from './InlineHtmlPage';
import { TEST_WEB_PAGE_URL } from './manualSelfTests';

/**
 * The literal types from "as const" keep the keys as 'a' and 'b', matching the type of the option
 * state.
 */
const OPTIONS = [
  { key: 'a', title: 'Option A' },
  { key: 'b', title: 'Option B' },
] as const;
/**
 * Each number is wrapped as an object, so 12 becomes { value: 12 }, the form in which the chart
 * gets its data.
 */
const BARS = [12, 24, 8, 30].map(value => ({ value }));
const CELLS = [1, 2, 3, 4, 5, 6];

/**
 * The outer view is marked as not collapsable because Android may otherwise flatten a plain layout
 * view away, which would leave the ref without a native view to capture.
 */
export function NativeViewSamples({ ref, onNativePress }: { ref: Ref<View>; onNativePress: () => void }) {
  // The callback sets up the player when it is created. It doesn't start playback, so the video
  // waits for the native controls.
  const player = useVideoPlayer(SAMPLE_VIDEO_URL, video => {
    video.loop = true;
  });
  // Starts in the middle of the slider's range of 0 to 1, which has 20 steps of 0.05.
  const [level, setLevel] = useState(0.5);
  const [option, setOption] = useState<'a' | 'b'>('a');
  // Any change in the date picker sets this back to false. The chosen date is not kept, and the
  // picker opens at the current date again.
  const [isPicking, setPicking] = useState(false);
  return (
    <View ref={ref} collapsable={false} style={styles.panel}>
      <Part title="expo-video (tap to play)">
        <VideoView player={player} nativeControls style={styles.video} />
      </Part>
      <Part title="A page within the page">
        <InlineHtmlPage html="<h3 style='font-family: sans-serif'>WebView OK ✅</h3>" style={styles.page} />
      </Part>
      <Part title="Blur and glass: not part of this application" />
      <Part title="A button of the platform's toolkit">
        <Button title="Tap me (native)" onPress={onNativePress} />
      </Part>
      <Part title="react-native-svg, react-native-qrcode-svg">
        <View style={styles.line}>
          <Svg width={48} height={48}>
            <Circle cx={24} cy={24} r={20} fill={palette.blue[100]} />
          </Svg>
          <QRCode value={TEST_WEB_PAGE_URL} size={64} />
        </View>
      </Part>
      <Part title="Slider, picker, date picker">
        <Slider title="Slider" value={level} min={0} max={1} step={0.05} onChange={setLevel} />
        <EditSelection title="Picker" selection={OPTIONS} value={option} onChange={setOption} />
        {isPicking ? (
          <DayPicker label="Date" value={new Date()} onChange={() => setPicking(false)} />
        ) : (
          <DevButton label="Open date picker" onPress={() => setPicking(true)} />
        )}
      </Part>
      <Part title="expo-image, expo-linear-gradient">
        <View style={styles.line}>
          <Picture source={icon} contentFit="contain" style={styles.icon} />
          <LinearGradient colors={['#6366F1', '#D317AE']} style={styles.gradient} />
        </View>
      </Part>
      <Part title="A gradient within letters">
        <LinearGradientText text="MASKED" fontSize={26} colors={['#CEB0F6', '#FFA8A8']} />
      </Part>
      <Part title="@shopify/flash-list">
        <View style={styles.list}>
          <FlashList
            horizontal
            data={CELLS}
            keyExtractor={String}
            renderItem={({ item }) => <StyledText style={styles.cell}>{item}</StyledText>}
          />
        </View>
      </Part>
      <Part title="Pager (swipe)">
        <Pager style={styles.pager}>
          {['Page 1 — swipe →', 'Page 2 ✅'].map(text => (
            <View key={text} style={styles.leaf}>
              <StyledText>{text}</StyledText>
            </View>
          ))}
        </Pager>
      </Part>
      <Part title="Bar chart">
        <BarChart data={BARS} height={70} barWidth={18} />
      </Part>
    </View>
  );
}

/**
 * Children are optional, so a part can consist of its title alone, as the one about blur and glass
 * does.
 */
const Part = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.part}>
    <StyledText size="small">{title}</StyledText>
    {children}
  </View>
);

/**
 * Some sizes depend on each other: a cell's lineHeight equals its height of 60 to centre the digit
 * vertically, the list needs at least that height, and a leaf is as high as the pager, 70.
 */
const styles = StyleSheet.create({
  panel: { gap: 16, padding: 12, borderRadius: 12, backgroundColor: palette.navy[750] },
  part: { gap: 6 },
  video: { width: '100%', height: 160 },
  page: { height: 80 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 48, height: 48 },
  gradient: { flex: 1, height: 48 },
  list: { height: 70 },
  cell: { width: 60, height: 60, textAlign: 'center', lineHeight: 60, backgroundColor: palette.navy[650] },
  pager: { width: '100%', height: 70 },
  leaf: { height: 70, alignItems: 'center', justifyContent: 'center', backgroundColor: palette.navy[650] },
});
