export { redirectSystemPath } from '@/helpers/systemPath';
