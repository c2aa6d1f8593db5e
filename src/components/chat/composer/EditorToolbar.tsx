/*
 * Draws the formatting buttons of the message editor from a constant table. Each entry pairs an
 * icon and a label key with a function that receives the editor's controls, so a press runs undo,
 * redo, a wrap of the selection or a prefix on lines. The component keeps no state; text,
 * selection and history belong to the editor passed in.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { keepFieldFocusProps } from '@/components/kit/keyboard/textFieldKeyboard';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import type { MessageEditorControls } from './useMessageEditor';

interface Tool {
  icon: ComponentProps<typeof MaterialCommunityIcons>['name'];
  /**
   * A translation key rather than finished text, because TOOLS is built when the module loads,
   * before the useTranslation hook can supply t.
   */
  labelKey: string;
  /**
   * Takes the editor as an argument, since the one shared table cannot hold the controls of a
   * particular editor.
   */
  use: (editor: MessageEditorControls) => void;
}

/**
 * Builds a tool's action ahead of time and runs it on press: wrap('**') becomes a function calling
 * wrapEditorSelection('**', undefined). Without a closing mark, the choice of one is left to the
 * editor.
 */
const wrap =
  (open: string, close?: string): Tool['use'] =>
  editor =>
    editor.wrapEditorSelection(open, close);
/**
 * Counterpart of wrap for marks that belong at the start of a line, such as headings and lists.
 */
const prefix =
  (mark: string): Tool['use'] =>
  editor =>
    editor.prefixEditorLines(mark);

/**
 * Every inner array is one visual group, and icons must be unique within it because they serve as
 * keys. The line marks end in a space, which Markdown needs to recognise '# ' as a heading or '- '
 * as a list item. The code block mark carries its own line breaks so that the fence stands on a
 * separate line.
 */
const TOOLS: readonly (readonly Tool[])[] = [
  [
    { icon: 'undo', labelKey: 'chatInput.undo', use: editor => editor.undo() },
    { icon: 'redo', labelKey: 'chatInput.redo', use: editor => editor.redo() },
  ],
  [
    { icon: 'format-bold', labelKey: 'chatInput.formatBold', use: wrap('**') },
    { icon: 'format-italic', labelKey: 'chatInput.formatItalic', use: wrap('*') },
    { icon: 'format-strikethrough', labelKey: 'chatInput.formatStrikethrough', use: wrap('~~') },
    { icon: 'code-tags', labelKey: 'chatInput.formatCode', use: wrap('`') },
    { icon: 'format-quote-close', labelKey: 'chatInput.wrapQuotes', use: wrap('"') },
  ],
  [
    { icon: 'format-header-pound', labelKey: 'chatInput.formatHeading', use: prefix('# ') },
    { icon: 'format-list-bulleted', labelKey: 'chatInput.formatBulletList', use: prefix('- ') },
    { icon: 'format-list-numbered', labelKey: 'chatInput.formatNumberedList', use: prefix('1. ') },
    { icon: 'format-indent-increase', labelKey: 'chatInput.formatBlockquote', use: prefix('> ') },
    { icon: 'code-braces', labelKey: 'chatInput.formatCodeBlock', use: wrap('\n```\n') },
  ],
];

/**
 * A divider follows each group but the last, so three groups give two dividers. The index is a
 * stable key because the table does not change.
 */
export function EditorToolbar({ editor }: { editor: MessageEditorControls }) {
  const { t } = useTranslation();
  return (
    <View role="toolbar" style={styles.bar}>
      {TOOLS.map((group, i) => (
        <View key={i} style={styles.group}>
          {group.map(({ icon, labelKey, use }) => (
            <PressableElement
              {...keepFieldFocusProps}
              key={icon}
              label={t(labelKey)}
              onPress={() => use(editor)}
              style={styles.tool}
            >
              <View style={styles.disc}>
                <MaterialCommunityIcons name={icon} size={17} color={palette.white} />
              </View>
            </PressableElement>
          ))}
          {i < TOOLS.length - 1 && <View style={styles.divider} />}
        </View>
      ))}
    </View>
  );
}

/**
 * The bar wraps but the groups do not, so a narrow screen moves whole groups to the next line.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 10, paddingBottom: 4 },
  group: { flexDirection: 'row', alignItems: 'center' },
  divider: { width: 1, height: 24, marginHorizontal: 4, backgroundColor: palette.whiteAlpha[20] },
  tool: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[9],
  },
});
