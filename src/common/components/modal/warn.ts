/*
 * Opens a notice with the warning picture and hands over no colours.
 */
import { openNotice } from './openNotice';

export const warn = (title: string, description?: string): (() => void) =>
  openNotice({ picture: require('@/images/pop_up_warning.webp'), title, description });
