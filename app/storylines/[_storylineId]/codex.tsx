export { CodexEditorScreen as default } from '@/components/gameFunctions/codex/CodexEditorScreen';
