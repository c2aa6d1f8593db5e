export { OwnCommentsScreen as default } from '@/components/comments/OwnCommentsScreen';
