export { table } from '@/constants/table';
