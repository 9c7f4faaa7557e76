import { CacheTool } from '../cache/CacheTool';

/** Whether the member wants to hear sounds. */
export const soundSwitch = {
  /** Until somebody has chosen, `unchosen` holds. */
  async isOn(unchosen = true): Promise<boolean> {
    const chosen = (await CacheTool.getData('voiceChecked')) ?? '';
    if (String(chosen) !== '') return String(chosen) === 'true';
    // Kept, because the settings page shows a choice that is missing as off.
    void soundSwitch.set(unchosen);
    return unchosen;
  },
  set: (on: boolean): Promise<void> => CacheTool.set('voiceChecked', on ? 'true' : 'false'),
};
