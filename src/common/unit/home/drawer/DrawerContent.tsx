/*
 * Gives the shared NotBuiltPage out as this module's default export.
 */
import { NotBuiltPage } from '@/common/components/NotBuiltPage';

export default NotBuiltPage;
