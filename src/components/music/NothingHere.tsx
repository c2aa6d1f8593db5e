import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { webStyle } from '@/helpers/look/webStyle';

interface Props {
  text: string;
  icon?: ComponentProps<typeof MaterialCommunityIcons>['name'];
  /** A way on. */
  children?: ReactNode;
}

/** In place of music that there is none of. */
export const NothingHere = ({ text, icon = 'music-off', children }: Props) => (
  <View style={styles.scene}>
    <MaterialCommunityIcons aria-hidden name={icon} size={48} color={palette.blueAlpha[45]} />
    <Text role="status" style={styles.text}>
      {text}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  scene: { alignItems: 'center', gap: 14, paddingVertical: 48, paddingHorizontal: 24 },
  text: {
    maxWidth: 320,
    color: palette.blueGray[200],
    fontFamily: 'Poppins-Regular',
    fontSize: 15,
    lineHeight: 23,
    textAlign: 'center',
    ...webStyle({ textWrap: 'balance' }),
  },
});
