export { UnlinkProviders as default } from '@/components/auth/UnlinkProviders';
