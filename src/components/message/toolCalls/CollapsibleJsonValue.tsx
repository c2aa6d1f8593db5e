/*
 * Shows an object or array as a one-line summary that opens to its indented JSON, which is
 * serialized only while it is open.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { FONT_FAMILY_MONO } from '@/constants/chatText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { MessageSectionHeader } from '../MessageSectionHeader';

/**
 * Only a count of 1 leaves out the plural ending, so an empty array gives "0 items".
 */
const counted = (count: number, thing: string) => `${count} ${thing}${count === 1 ? '' : 's'}`;

/**
 * Arrays need their own case because Object.keys works on them too: [4, 5] gives "[ 2 items ]" and
 * { a: 1 } gives "{ 1 field }".
 */
const summaryOf = (value: object) =>
  Array.isArray(value) ? `[ ${counted(value.length, 'item')} ]` : `{ ${counted(Object.keys(value).length, 'field')} }`;

export function CollapsibleJsonValue({ value }: { value: object }) {
  const [isOpen, setOpen] = useState(false);
  const summary = summaryOf(value);
  return (
    <>
      <MessageSectionHeader label={summary} isOpen={isOpen} onPress={() => setOpen(!isOpen)}>
        <Text style={styles.summary}>{summary}</Text>
      </MessageSectionHeader>
      {isOpen && (
        <Text selectable style={styles.json}>
          {JSON.stringify(value, null, 2)}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  summary: { ...TEXT_SIZES[12], color: palette.whiteAlpha[80], fontFamily: FONT_FAMILY_MONO },
  json: { ...TEXT_SIZES[11], color: palette.whiteAlpha[80], fontFamily: FONT_FAMILY_MONO },
});
