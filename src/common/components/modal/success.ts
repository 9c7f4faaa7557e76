/*
 * Opens a notice with the success picture and the theme's submit colours, and returns what
 * `openNotice` returns.
 */
import { AppTheme } from '@/theme/AppTheme';
import { openNotice } from './openNotice';

export const success = (title: string, description?: string): (() => void) =>
  openNotice({
    picture: require('@/images/pop_up_success.webp'),
    title,
    description,
    titleColour: AppTheme.SUCCESS_SUBMIT_FONT_COLOR,
    descriptionColour: AppTheme.SUCCESS_SUBMIT_DESC_COLOR,
  });
