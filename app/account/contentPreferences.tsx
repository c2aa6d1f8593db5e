export { ContentPreferences as default } from '@/components/account/preferences/ContentPreferences';
