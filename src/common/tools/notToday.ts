import { CacheTool } from '@/core/cache/CacheTool';
import { isTodaysMark } from './dayMark';

type Choice = 'AnnounceShowOneTimes' | 'AdShowOneTimes';

/**
 * "Don't show this again today." What is stored is the day of the month, as in all installed apps; when it was
 * stored tells this month's from any other's.
 */
export const notToday = {
  async isChosen(choice: Choice): Promise<boolean> {
    const entry = await CacheTool.get(choice);
    return Boolean(entry?.data) && isTodaysMark(String(entry?.setDataTimed));
  },
  choose: (choice: Choice, isChosen: boolean): Promise<void> =>
    CacheTool.set(choice, isChosen ? new Date().getDate() : ''),
};
