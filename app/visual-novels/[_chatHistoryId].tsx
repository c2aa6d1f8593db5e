export { VisualNovelPage as default } from '@/components/storyMedia/novel/VisualNovelPage';
