import '@/helpers/device/textHistory';
import '@/helpers/device/window/openingAddress';
import '@/helpers/device/window/pageMoves';
import '@expo/metro-runtime';
import { ExpoRoot } from 'expo-router';
import { ctx } from 'expo-router/_ctx';
import { renderRootComponent } from 'expo-router/build/renderRootComponent';
import Head from 'expo-router/head';
import { withPatience } from '@/components/shell/start/latePages';

const pages = withPatience(ctx);

renderRootComponent(() => (
  <Head.Provider>
    <ExpoRoot context={pages} />
  </Head.Provider>
));
