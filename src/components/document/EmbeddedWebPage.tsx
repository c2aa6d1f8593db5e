/*
 * Shows a web address inside the application, with a spinner laid over it while it loads.
 */
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import type { EmbeddedWebPageProps } from './EmbeddedWebPage.types';

/**
 * The loading view is used only because startInLoadingState is set. It fills the WebView and
 * repeats the page's dark background, which hides the unfinished page.
 */
export const EmbeddedWebPage = ({ address }: EmbeddedWebPageProps) => (
  <View style={styles.page}>
    <WebView
      startInLoadingState
      source={{ uri: address }}
      renderLoading={() => (
        <View style={[StyleSheet.absoluteFill, styles.page, styles.loading]}>
          <Spinner alone size="large" />
        </View>
      )}
      style={styles.page}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.navy[950] },
  loading: { alignItems: 'center', justifyContent: 'center' },
});
