import { StyleSheet, Text, View } from 'react-native';
import { FONT_FAMILY_MONO } from '@/constants/chatText';
import { palette } from '@/constants/palette';
import type { JsonSchema } from '@/types/functions';
import { formatSchemaType } from './formatSchemaType';

/** Lists the properties of a JSON schema, with nested ones indented. */
export function SchemaParams({ schema, depth = 0 }: { schema?: JsonSchema | null; depth?: number }) {
  const members = Object.entries(schema?.properties ?? {});
  if (!members.length) return <Text style={styles.text}>(no parameters)</Text>;
  return members.map(([name, member]) => (
    <View key={name} style={[styles.member, { marginLeft: depth * 14 }]}>
      <View style={styles.row}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.type}>{formatSchemaType(member)}</Text>
        {schema?.required?.includes(name) && <Text style={styles.required}>required</Text>}
      </View>
      {Boolean(member.description) && <Text style={styles.text}>{member.description}</Text>}
      {member.type === 'array' && member.items?.properties && (
        <>
          <Text style={[styles.text, styles.each]}>each item:</Text>
          <SchemaParams schema={member.items} depth={depth + 1} />
        </>
      )}
      {member.type === 'object' && member.properties && <SchemaParams schema={member} depth={depth + 1} />}
    </View>
  ));
}

const styles = StyleSheet.create({
  member: { gap: 3, marginBottom: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  name: { color: palette.white, fontFamily: FONT_FAMILY_MONO, fontSize: 13.5, fontWeight: 'bold' },
  type: { flexShrink: 1, color: palette.blue[100], fontFamily: FONT_FAMILY_MONO, fontSize: 12.5 },
  required: { color: palette.goldenrod, fontSize: 10.5, letterSpacing: 0.6, textTransform: 'uppercase' },
  text: { color: palette.whiteAlpha[70], fontSize: 13, lineHeight: 18 },
  each: { fontStyle: 'italic' },
});
