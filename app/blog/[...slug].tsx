export { BlogPage as default } from '@/components/document/BlogPage';
