export { NotBuiltPage as default } from '@/common/components/NotBuiltPage';
