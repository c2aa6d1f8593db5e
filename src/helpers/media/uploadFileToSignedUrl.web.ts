export { uploadBytes as transferFile } from './uploadBytes';
