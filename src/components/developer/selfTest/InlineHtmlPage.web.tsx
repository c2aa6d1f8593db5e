/*
 * Shows an HTML string in an iframe whose empty sandbox attribute applies every restriction,
 * scripts included.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

export const InlineHtmlPage = ({ html, style }: { html: string; style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <iframe title="Sample" sandbox="" srcDoc={html} style={{ height: '100%', border: 0, background: 'white' }} />
  </View>
);
