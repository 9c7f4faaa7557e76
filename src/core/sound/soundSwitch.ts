import { CacheTool } from '../cache/CacheTool';

/** Whether the member wants to hear sounds. Until somebody has chosen they do. */
export const soundSwitch = {
  async isOn(): Promise<boolean> {
    const chosen = (await CacheTool.getData('voiceChecked')) ?? '';
    if (String(chosen) !== '') return String(chosen) === 'true';
    // Kept, because the settings page shows a choice that is missing as off.
    void soundSwitch.set(true);
    return true;
  },
  set: (on: boolean): Promise<void> => CacheTool.set('voiceChecked', on ? 'true' : 'false'),
};
