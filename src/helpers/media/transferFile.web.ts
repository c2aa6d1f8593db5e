export { uploadBytes as transferFile } from './putBytes';
