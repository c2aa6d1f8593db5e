/*
 * Lists the members of a JSON schema with their type, a required mark and a description, and calls
 * itself for nested objects and for the items of arrays.
 */
import { StyleSheet, Text, View } from 'react-native';
import { StyledText } from '@/components/kit/StyledText';
import { FONT_FAMILY_MONO } from '@/constants/chatText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { JsonSchema } from '@/types/functions';
import { formatSchemaType } from './formatSchemaType';

/**
 * Callers leave depth out; it is raised by one on the way down and serves only for the indent.
 */
export function SchemaParams({ schema, depth = 0 }: { schema?: JsonSchema | null; depth?: number }) {
  // A missing schema and one without properties both end up as an empty list and give the same
  // "(no parameters)" line.
  const members = Object.entries(schema?.properties ?? {});
  if (!members.length) return <StyledText size="note">(no parameters)</StyledText>;
  // Nested members are drawn inside their parent's view, so the margins add up: depth 1 starts at
  // 14, and depth 2 at 14 + 28 = 42. An object or array whose inner properties are not described
  // shows its type alone.
  return members.map(([name, member]) => (
    <View key={name} style={[styles.member, { marginLeft: depth * 14 }]}>
      <View style={styles.row}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.type}>{formatSchemaType(member)}</Text>
        {schema?.required?.includes(name) && <Text style={styles.required}>required</Text>}
      </View>
      {Boolean(member.description) && <StyledText size="note">{member.description}</StyledText>}
      {member.type === 'array' && member.items?.properties && (
        <>
          <StyledText size="note" style={styles.each}>
            each item:
          </StyledText>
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
  name: { ...TEXT_SIZES[13], color: palette.white, fontFamily: FONT_FAMILY_MONO, fontWeight: 'bold' },
  type: { ...TEXT_SIZES[12], flexShrink: 1, color: palette.blue[100], fontFamily: FONT_FAMILY_MONO },
  required: { ...TEXT_SIZES[11], color: palette.goldenrod, letterSpacing: 0.6, textTransform: 'uppercase' },
  each: { fontStyle: 'italic' },
});
