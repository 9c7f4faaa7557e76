/*
 * Loads the first page of live anchors and of rooms side by side and merges both into one state.
 * The same load runs on mount, from the timer, through useSignedIn and by the caller's hand, so
 * answers can overtake each other; a token taken per load lets the newest one win. The most liked
 * post is asked for once per mount, apart from that cycle.
 */
import { use, useCallback, useEffect, useEffectEvent, useState } from 'react';
import type { CallOptions } from '@/core/http/types';
import { latestWins } from '@/core/latestWins';
import { CoveredContext } from '@/platform/topLayer/CoveredContext';
import { type AnchorPost, AnchorService } from '../infoPageServices/AnchorService';
import type { AnchorLiveRecord, AnchorRoomRecord } from '../request/records';
import { useSignedIn } from '../signIn';

const EVERY = 30_000;
const FIRST = { pageNumber: 1, pageSize: 20 };

interface AnchorHome {
  lives: readonly AnchorLiveRecord[];
  rooms: readonly AnchorRoomRecord[];
  /** Of all anchors. */
  roomCount: number;
}

/**
 * Who is on air, asked again every half minute while the page can be seen. What did not come leaves what was there
 * before.
 */
export function useAnchorHome() {
  const [home, setHome] = useState<AnchorHome>();
  const [hasFailed, setFailed] = useState(false);
  const [mostLiked, setMostLiked] = useState<AnchorPost>();
  const [newQuestion] = useState(latestWins);
  const load = useCallback(
    async (options?: CallOptions) => {
      const isLatest = newQuestion();
      const [live, room] = await Promise.all([
        AnchorService.getAnchorLiveListFn(FIRST, options),
        AnchorService.getHomeRoomListFn(FIRST, options),
      ]);
      // An older load stops here, before it can touch the failure flag or the lists.
      if (!isLatest()) return;
      // One good answer is enough: if live has code '0' and room is undefined, lives are replaced
      // while rooms and their count stay.
      const hasCome = live?.code === '0' || room?.code === '0';
      setFailed(!hasCome);
      if (!hasCome) return;
      setHome((last) => ({
        lives: live?.code === '0' ? (live.data?.list ?? []) : (last?.lives ?? []),
        rooms: room?.code === '0' ? room.data.list : (last?.rooms ?? []),
        roomCount: room?.data.paging?.totalCount ?? last?.roomCount ?? 0,
      }));
    },
    [newQuestion],
  );
  useSignedIn(load);
  const isCovered = use(CoveredContext);
  // An effect event reads the current isCovered, so covering the page need not restart the timer.
  const askAgain = useEffectEvent(() => {
    if (!isCovered) void load({ isBackground: true });
  });
  useEffect(() => {
    void load();
    void AnchorService.getMostLikeFn().then(([first]) => setMostLiked(first));
    const timer = setInterval(() => askAgain(), EVERY);
    return () => {
      clearInterval(timer);
      // Taking a new token makes a load still under way outdated once the page is gone.
      newQuestion();
    };
  }, [load, newQuestion]);
  // Once lists are there, a failed reload goes unreported and they stay.
  return { home, hasFailed: hasFailed && !home, mostLiked, load };
}
