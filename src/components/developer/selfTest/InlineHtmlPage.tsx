/*
 * Shows an HTML string in a native WebView with scripts off and only about:blank whitelisted.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import WebView from 'react-native-webview';

export const InlineHtmlPage = ({ html, style }: { html: string; style?: StyleProp<ViewStyle> }) => (
  <WebView originWhitelist={['about:blank']} javaScriptEnabled={false} source={{ html }} style={style} />
);
