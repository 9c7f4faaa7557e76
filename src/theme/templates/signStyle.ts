import type { SignStyle } from '../themeValues';

/** The sign-in panel as the newer templates draw it. */
export const signStyle: SignStyle = {
  text_color: '#FFFFFF',
  dots_text_color: '#333333',
  gift_bg_color: '#F5F5F5',
  insideDots_bg_color: '#FFFFFF',
  rewardTip_bg_color: '#FFCA4D',
  processBar: '#F5F5F5',
  dot_bg_color: { achieved: '#FFB300', notAchieved: '#F5F5F5' },
  signContent_bg_color: '#FFFFFF',
  grandTotal_text_color: '#CCCCCC',
  disabled_color: '#CCCCCC',
  grandTotalDays_text_color: '#333333',
  insideProcessBar: '#FFB300',
  dailySign_bg_color: { available: '#0FC8A3', received: '#CFF5ED', unAvailable: '#F5F5F5' },
  dailySign_text_color: { available: '#FFFFFF', received: '#0FC8A3', unAvailable: '#999999' },
  signContentTopDecorate_bg_color: '#71F6E1',
};
