export { CommentThreadPage as default } from '@/components/comments/CommentThreadPage';
