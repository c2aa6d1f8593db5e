export { redirectSystemPath } from '@/helpers/device/window/systemPath';
