import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasAllTexts, loadAllTexts } from '@/config/i18n';

const RETRY_MS = 3000;

/** Holds a screen back until its words are there. Home has its own from the beginning. */
export function WithTexts({ children }: { children: ReactNode }) {
  const [isReady, setReady] = useState(hasAllTexts);
  useEffect(() => {
    if (isReady) return;
    let retry: ReturnType<typeof setTimeout>;
    const bring = () => {
      loadAllTexts().then(
        () => setReady(true),
        () => {
          retry = setTimeout(bring, RETRY_MS);
        },
      );
    };
    bring();
    return () => clearTimeout(retry);
  }, [isReady]);
  return isReady ? children : null;
}

/** While it is empty, the browser's page shows there that something is on its way (`public/index.html`). */
const awaited: object = { dataSet: { awaited: true } };

/** For the navigators: every screen but the one that begins. */
export const withTexts =
  (first: string) =>
  ({ route, children }: { route: { name: string }; children: React.ReactElement }) =>
    route.name === first ? (
      children
    ) : (
      <View {...awaited} style={styles.page}>
        <WithTexts>{children}</WithTexts>
      </View>
    );

const styles = StyleSheet.create({ page: { flex: 1 } });
