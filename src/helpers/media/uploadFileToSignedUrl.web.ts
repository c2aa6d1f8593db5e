export { uploadBytes as uploadFileToSignedUrl } from './uploadBytes';
