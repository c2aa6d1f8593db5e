/*
 * Reproduces crashes in native image, gradient and pager code, one case at a time. A case starts
 * either from its button or from the scenario route parameter after a short delay; both ways set
 * the same chosen name, which selects the entry of CASES to mount. The steps are logged under one
 * prefix, so the last line in the device log tells how far a case came before the application
 * died.
 */
import type { ImageProps } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { type ComponentType, useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { StyledText } from '@/components/kit/StyledText';
import { useRouteParams } from '@/components/kit/useRouteParams';
import envConfig from '@/config/env';
import { DevButton, DevPage, DevRow } from '../DevPage';
import { StaffOnly } from '../StaffOnly';
import { Pager } from './Pager';
import { createRandomPageChanger } from './pageChanger';

const DELAY_MS = 1500;
const TALL = 1_000_000;
const COLOURS = ['#ff004c', '#6917D3', '#00c853', '#ffab00', '#D317AE', '#00b8d4'] as const;

const log = (what: string, details: object) => console.log(`[CRASH-REPRO] ${what}: ${JSON.stringify(details)}`);
/**
 * The opening tag is left unfinished on purpose: the argument supplies any attributes and the
 * closing bracket, as in ' width="0" height="0">'.
 */
const svg = (inside: string) => ({
  uri: `data:image/svg+xml;utf8,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg"${inside}</svg>`)}`,
});

/**
 * Each case receives the height, though only the gradient uses it.
 */
interface CaseProps {
  height: number;
}
interface Case {
  label: string | ((height: number) => string);
  Content: ComponentType<CaseProps>;
}

/**
 * Returns a component, so it is called once per case at module level. Calling it during a render
 * would create a new component type each time and remount the picture. The options come first in
 * the props, so they cannot replace the source or the log handlers.
 */
const picture = (name: string, source: ImageProps['source'], options?: Partial<ImageProps>) => () => (
  <Picture
    {...options}
    source={source}
    contentFit="contain"
    contentPosition="center"
    onLoad={event => log(`${name} onLoad (survived)`, event?.source ?? {})}
    onError={({ error }) => log(`${name} onError`, { error: String(error) })}
    style={styles.picture}
  />
);

/** All cases except the last have crashed a native library in the past. */
const CASES: Record<string, Case> = {
  gradient: {
    // The label is a function because the height is known only when the route parameters have been
    // read.
    label: height => `gradient ${height}pt tall`,
    Content: ({ height }) => (
      <LinearGradient
        colors={['#ff004c', '#D317AE']}
        onLayout={() => log('gradient onLayout (native display incoming)', {})}
        style={{ width: 300, height }}
      />
    ),
  },
  svg0: { label: '0x0 SVG + contentPosition', Content: picture('svg0', svg(' width="0" height="0">')) },
  svgNoDim: {
    label: 'dimensionless SVG + contentPosition',
    Content: picture('svgNoDim', svg('><rect width="0" height="0"/>')),
  },
  blurhash0: {
    label: '0x0 blurhash + contentPosition',
    Content: picture('blurhash0', { blurhash: 'LEHV6nWB2yk8pyo0adR*.7kCMdnj', width: 0, height: 0 }),
  },
  cached0: {
    label:
      "A 0x0 SVG planted in the disk cache: this way skips the downloader's check for images without pixels, as the crash seen in production did",
    Content: picture(
      'cached0',
      { uri: 'https://pictures.invalid/empty.svg', cacheKey: 'crash-repro-empty-svg' },
      { cachePolicy: 'disk' },
    ),
  },
  pager: { label: 'pager churn: animated setPage + add/remove pages mid-scroll', Content: ChurningPager },
  pagerStatic: { label: 'static pager (no churn) - render sanity', Content: () => <Pages ids={[0, 1, 2, 3]} /> },
};

export const CrashTestPage = () => (envConfig.production ? <StaffOnly>{<Cases />}</StaffOnly> : <Cases />);

function Cases() {
  const { scenario, h } = useRouteParams<{ scenario?: string; h?: string }>();
  const [chosen, setChosen] = useState<string | null>(null);
  // A missing, non-numeric or zero h gives the default: "2000" becomes 2000, while "abc" becomes
  // NaN and then 1000000.
  const height = Number(h) || TALL;
  useEffect(() => {
    if (!scenario) return;
    log('scheduling', { scenario, h });
    // The delay leaves time for the page to appear and the "scheduling" line to be written before
    // the case mounts.
    const timer = setTimeout(() => {
      log('triggering', { scenario });
      setChosen(scenario);
    }, DELAY_MS);
    // Cancels the pending start when the page closes or the parameters change, so an outdated
    // scenario does not mount.
    return () => clearTimeout(timer);
  }, [scenario, h]);

  // The name may come from the route, so only own keys count; "toString" would otherwise find an
  // inherited function instead of a case.
  const shown = chosen !== null && Object.hasOwn(CASES, chosen) ? CASES[chosen] : undefined;
  return (
    <DevPage title="Native crash repro">
      <StyledText>scenario: {chosen ?? 'none'}</StyledText>
      <DevRow>
        {Object.keys(CASES).map(name => (
          <DevButton key={name} label={name} isChosen={name === chosen} onPress={() => setChosen(name)} />
        ))}
      </DevRow>
      {shown && (
        <View key={chosen} style={styles.box}>
          <StyledText size="label" style={styles.label}>
            {typeof shown.label === 'string' ? shown.label : shown.label(height)}
          </StyledText>
          <shown.Content height={height} />
        </View>
      )}
    </DevPage>
  );
}

function ChurningPager() {
  // The initialiser runs once per mount, so the page changer and its list survive the renders that
  // it causes itself.
  const [churn] = useState(() => createRandomPageChanger(log));
  // start returns its own stop function, which React then uses as the clean-up of the effect.
  useEffect(churn.start, [churn]);
  return <Pages ids={useSyncExternalStore(churn.subscribe, churn.get, churn.get)} onSelect={churn.select} />;
}

/**
 * The id is the key as well as the source of the colour, so a page keeps its colour when its
 * position shifts: id 101 gives 101 % 6 = 5, the last colour.
 */
const Pages = ({ ids, onSelect }: { ids: readonly number[]; onSelect?: (position: number) => void }) => (
  <Pager onSelect={onSelect} style={styles.pager}>
    {ids.map(id => (
      <View key={id} style={[styles.pageOfPager, { backgroundColor: COLOURS[id % COLOURS.length] }]}>
        <Text style={styles.id}>{id}</Text>
      </View>
    ))}
  </Pager>
);

const styles = StyleSheet.create({
  box: { gap: 8, padding: 8, borderWidth: 1, borderColor: '#FFFFFF40' },
  label: { color: '#FFC107' },
  picture: { width: 220, height: 220 },
  pager: { width: '100%', height: 260 },
  pageOfPager: { height: 260, alignItems: 'center', justifyContent: 'center' },
  id: { color: 'white', fontSize: 48, fontWeight: 'bold' },
});
