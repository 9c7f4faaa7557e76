/*
 * Supplies the site's feature switches and names its offers in the visitor's language. The record
 * carries Chinese names, and offerMenu swaps in the English ones by the offer's type. Some
 * switches are held at 0 or false.
 */
import type { ActivityMenuItem, SwitchRecord } from '../../src/api/types.ts';
import { say } from './say.ts';

/** What the offers are called in English, by their number. */
const ENGLISH: Record<number, string> = {
  3: 'Gift pack exchange',
  4: 'Lucky Roulette',
  6: 'Bind to send bonus',
  7: 'Task Center',
};

/** Every feature is on: the sandbox is there to see them. */
export const switches = (): SwitchRecord => ({
  activityMenu: [
    { type: 3, name: '礼包兑换', status: true },
    { type: 4, name: '幸运转盘', status: true },
    { type: 6, name: '绑定送彩金', status: true },
    { type: 7, name: '任务中心', status: true },
  ],
  isShowSponsor: false,
  mapSwitch: { switch: 1, recommendSwitch: 'v2' },
  vipFunctionSwitch: { open: 1 },
  signSwitch: { open: 1 },
  taskSwitch: { open: 1 },
  siteApiRelationSwitch: { open: 1 },
  appStartSoundSwitch: { open: 1 },
  guestModeSwitch: { open: 1 },
  loginShowQrCodeSwitch: { open: 0 },
  playerCenterPopupSwitch: { open: 0 },
  serviceTermsForcedShow: { open: 0 },
  serviceTermsShow: { open: 1 },
  infoHallSwitch: { open: 1 },
});

/**
 * Returns copies, so the record keeps its names. An offer without an entry in ENGLISH keeps its
 * own name in either language, and a record without a menu gives an empty list.
 */
export const offerMenu = ({ activityMenu = [] }: SwitchRecord, locale?: string): ActivityMenuItem[] =>
  activityMenu.map((offer) => ({
    ...offer,
    name: say(locale, offer.name ?? '', ENGLISH[offer.type] ?? offer.name ?? ''),
  }));
