export { QrScannerScreen as default } from '@/components/earn/scanner/QrScannerScreen';
