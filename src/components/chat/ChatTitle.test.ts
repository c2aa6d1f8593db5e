/*
 * Checks with tables of partial chats which title wins and how a draft label is put together.
 */
import type { ChatInfo } from '@/types/chat';
import { formatDraftPreviewLabel, getChatTitle } from './ChatTitle';

/**
 * The cast lets each row list only the fields that matter to it.
 */
const chat = (record: object) => record as ChatInfo;

it.each([
  ['the branch', { history: { name: 'Left' }, storylineSnapshot: { title: 'Inn' } }, 'Left'],
  ['the story if the branch has no name', { history: { name: '' }, storylineSnapshot: { title: 'Inn' } }, 'Inn'],
  ['the translated story', { storylineSnapshot: { title: 'Inn', localeSnapshot: { data: { title: '宿' } } } }, '宿'],
  [
    'the translation even if it is empty',
    { storylineSnapshot: { title: 'Inn', localeSnapshot: { data: { title: '' } } } },
    '',
  ],
])('takes the chat title from %s', (_name, record, expected) => {
  expect(getChatTitle(chat(record))).toBe(expected);
});

// Version 3 is shown as v4, and a missing version counts as 0 and gives v1. The last row has a
// revision but no preview flag, so it gets no label.
it.each([
  [{ isRevisionPreview: true, revisionPreviewVersion: 2, storylineSnapshot: { version: 3 } }, '[v4 Draft R2] '],
  [{ isRevisionPreview: true }, '[v1 Draft] '],
  [{ revisionPreviewVersion: 2 }, ''],
])('formats the label of a draft preview: %j', (record, expected) => {
  expect(formatDraftPreviewLabel(chat(record), 'Draft')).toBe(expected);
});
