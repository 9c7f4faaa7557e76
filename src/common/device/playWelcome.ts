import { playSound } from '@/core/sound/playSound';
import { soundSwitch } from '@/core/sound/soundSwitch';
import { currentStore } from '@/store/currentStore';

/** The pages that greet, and the number of each one's greeting. */
const greetings = {
  home: '001',
  deposit: '002',
  withdrawal: '003',
  sharing: '004',
  vip: '005',
  customerService: '007',
  game: '008',
  promotion: '009',
  inbox: '010',
} as const;

const greeted = new Set<keyof typeof greetings>();

/** Greets the member aloud when a page opens for the first time in a run; the greetings are Chinese. */
export async function playWelcome(page: keyof typeof greetings): Promise<void> {
  if (!(await soundSwitch.isOn()) || greeted.has(page)) return;
  // Decided once for the run, whatever the currency: a site that changes it doesn't greet late.
  greeted.add(page);
  const { config, user } = currentStore().getState();
  if (config.currencyCode !== 'CNY') return;
  await playSound(`${user.guestPlayer ? 'CT' : 'G'}${greetings[page]}`);
}
