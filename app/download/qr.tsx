export { DownloadRoute as default } from '@/components/document/DownloadLanding';
