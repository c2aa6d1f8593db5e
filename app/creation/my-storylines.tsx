export { MyStorylinesScreen as default } from '@/components/creator/own/OwnContent';
