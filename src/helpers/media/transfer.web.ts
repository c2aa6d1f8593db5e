export { putBytes as transfer } from './putBytes';
