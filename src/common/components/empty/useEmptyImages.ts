import { useEffect, useState } from 'react';
import { CacheTool } from '@/core/cache/CacheTool';
import { operatorHas } from '@/theme/operatorTraits';

const pictures = {
  disconnect: require('@/images/default_disconnect.webp'),
  lm_disconnect: require('@/images/lmsport/default_disconnect.webp'),
  emptyImg: require('@/images/default_no_data.webp'),
  lm_emptyImg: require('@/images/lmsport/default_no_data.webp'),
  noGame: require('@/images/subpage/default_no_game.webp'),
  lm_noGame: require('@/images/lmsport/default_no_game.webp'),
  noLike: require('@/images/collection/default_no_like.webp'),
  lm_noLike: require('@/images/lmsport/default_no_like.webp'),
  securitycode: require('@/images/default_securitycode.webp'),
  lm_securitycode: require('@/images/lmsport/default_securitycode.webp'),
  upgrade: require('@/images/default_upgrade.webp'),
  lm_upgrade: require('@/images/lmsport/default_upgrade.webp'),
};

/**
 * The pictures of empty pages. Where `isCommonSport` is true, those that begin with "lm_" are shown. Only one
 * operator has sites of both kinds; which kind this one is, the home data tells.
 */
export function useEmptyImages(initial = false) {
  const [isCommonSport, setCommonSport] = useState(initial);
  useEffect(() => {
    if (!operatorHas('sportsSites')) return;
    let mounted = true;
    void CacheTool.getData('mainIndex').then((site) => {
      if (mounted && site) setCommonSport(Boolean(site.commonSport));
    });
    return () => {
      mounted = false;
    };
  }, []);
  return { isCommonSport, ...pictures };
}
