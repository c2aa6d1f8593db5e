export { redirectSystemPath } from '@/helpers/device/systemPath';
