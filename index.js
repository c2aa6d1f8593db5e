// @ts-check
import '@/helpers/device/textHistory';
import '@/helpers/device/window/initialUrl';
import '@/helpers/device/window/browserNavigation';
import '@expo/metro-runtime';
import { ExpoRoot } from 'expo-router';
import { ctx } from 'expo-router/_ctx';
import { renderRootComponent } from 'expo-router/build/renderRootComponent';
import Head from 'expo-router/head';
import { addLoadingFallbackToRoutes } from '@/components/shell/start/lazyRoutes';

/**
 * Made once, outside the render function, so each render passes the router the same context. The
 * router gets the wrapped routes instead of ctx, and so has the fallbacks from the start.
 */
const pages = addLoadingFallbackToRoutes(ctx);

renderRootComponent(() => (
  <Head.Provider>
    <ExpoRoot context={pages} />
  </Head.Provider>
));
