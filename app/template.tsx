export { TemplateRoute as default } from '@/components/developer/registry';
