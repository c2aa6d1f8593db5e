import { StyleSheet, Text } from 'react-native';

export const ModelBadge = ({ color, text }: { color: string; text: string }) => (
  <Text style={[styles.badge, { color, borderColor: color }]}>{text}</Text>
);

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 1,
    borderRadius: 10,
    borderWidth: 1,
    fontFamily: 'Roboto-Medium',
    fontSize: 11.5,
    lineHeight: 17,
  },
});
