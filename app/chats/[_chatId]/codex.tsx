export { ChatCodexBrowser as default } from '@/components/gameFunctions/codex/ChatCodexBrowser';
