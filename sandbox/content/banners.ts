/*
 * Builds what the lobby advertises: a row of banners made from the promotions, the adverts that
 * pop up, and the picture for the app's start. Banners and adverts take the reader's locale for
 * their names and pictures, and a link target tells the app where a tap leads.
 */
import type { AdvertItem, LinkTarget } from '../../src/api/types.ts';
import { picture } from './files.ts';
import { bannerPicture, promotions } from './promotions.ts';
import { say } from './say.ts';

/** Each promotion's banner leads to it; the one about paying in leads to the deposit page. */
export function banners(locale?: string) {
  return promotions.map(({ searchId, type, name, english, art }) => {
    // The deposit page needs no type or id, while an activity is found by both.
    const target: LinkTarget =
      art === 'deposit'
        ? { link_target: 'deposit' }
        : { link_target: 'activity', link_target_type: type, link_target_id: searchId };
    // The target is spread so that its link fields lie flat beside the name and the cover.
    return { id: searchId, name: say(locale, name, english), cover: bannerPicture(art, locale), ...target };
  });
}

/** What pops up over the lobby. */
export const adverts = (locale?: string): AdvertItem[] => [
  {
    id: 'a1',
    name: say(locale, '新人礼包', 'A gift for you'),
    content_type: '1',
    cover: picture(`advert/welcome${say(locale, '', '.en')}`),
    openTransparent: true,
    start_time: Date.UTC(2026, 8, 1),
    link_target: 'activity',
    link_target_type: 'newcomer',
    link_target_id: 'p1001',
  },
  {
    id: 'a2',
    name: say(locale, '安全提醒', 'Stay safe'),
    content_type: '2',
    content: say(
      locale,
      '<p>鲸屿客服不会向您索要密码或验证码。</p><p>充值前请以充值页显示的收款账户为准，切勿向私人账户转账。</p>',
      '<p>Our staff never ask for your password or codes.</p><p>Pay only to the account that the deposit page shows.</p>',
    ),
    openTransparent: false,
    start_time: '2026-09-01 00:00:00',
  },
];

/**
 * Takes no locale, so readers of both languages get the same picture.
 */
export const advertisement = { initAppAd: picture('start/advertisement') };
