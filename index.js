import '@/helpers/device/textHistory';
import '@/helpers/device/window/openingAddress';
import '@/helpers/device/window/pageMoves';
import '@expo/metro-runtime';
import { ExpoRoot } from 'expo-router';
import { ctx } from 'expo-router/_ctx';
import { renderRootComponent } from 'expo-router/build/renderRootComponent';
import Head from 'expo-router/head';
import { withTimeout } from '@/components/shell/start/latePages';

const pages = withTimeout(ctx);

renderRootComponent(() => (
  <Head.Provider>
    <ExpoRoot context={pages} />
  </Head.Provider>
));
