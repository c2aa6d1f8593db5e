import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { areAllTextsLoaded, i18n, loadAllTexts } from '@/config/i18n';
import { loadUntilSuccess } from '@/helpers/flow/loadUntilSuccess';
import { appUpdates } from '@/services/updates/appUpdates';
import { offerReloadForNewVersion } from '@/services/updates/newBuild';

export function TranslationsLoader({ children }: { children: ReactNode }) {
  const [isReady, setReady] = useState(areAllTextsLoaded);
  const [isReplaced, setReplaced] = useState(false);
  useEffect(() => {
    if (isReady) return;
    const onReplaced = () => void offerReloadForNewVersion().then(() => setReplaced(true));
    return loadUntilSuccess(loadAllTexts, { onHere: () => setReady(true), onReplaced });
  }, [isReady]);
  if (isReady) return children;
  // If the user has declined an update that this screen needs, shows a button for it instead of an empty page.
  return (
    isReplaced && (
      <BodyContainer>
        <View style={styles.middle}>
          <LoadErrorMessage error={{ message: i18n.t('update.isReplaced') }} retry={() => void appUpdates.restart()} />
        </View>
      </BodyContainer>
    )
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center' } });

/** The first screen isn't wrapped, because its translations are part of the first download. */
export const wrapScreenInTranslationsLoader =
  (first: string) =>
  ({ route, children }: { route: { name: string }; children: React.ReactElement }) =>
    route.name === first ? children : <TranslationsLoader>{children}</TranslationsLoader>;
