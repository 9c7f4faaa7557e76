import type { LinkTarget } from '../../src/api/types.ts';

export interface Banner extends LinkTarget {
  id: number;
  name: string;
  cover: string;
}

/** Pictures at the top of the lobby, and where they lead. */
export const banners: Banner[] = [
  { id: 1, name: '新会员首存礼', cover: 'welcome', link_target: 'activity', link_target_type: 'newcomer' },
  { id: 2, name: '真人百家乐周榜', cover: 'live', link_target: 'activity', link_target_type: 'live' },
  { id: 3, name: '捕鱼嘉年华', cover: 'fishing', link_target: 'activity', link_target_type: 'electronic' },
  { id: 4, name: '体育返水加码', cover: 'sports', link_target: 'activity', link_target_type: 'sports' },
  { id: 5, name: '数字币充值加赠', cover: 'deposit', link_target: 'deposit' },
  { id: 6, name: '尊享会员等级', cover: 'vip', link_target: 'activity', link_target_type: 'vip' },
].map((banner) => ({ ...banner, cover: `/fserver/files/banner/${banner.cover}.webp` }));

export const advertisement = { initAppAd: '/fserver/files/start/advertisement.webp' };
