/*
 * Ties the list of an expert's tips to the session and the chosen tab. The source is shared by the
 * module; the hook holds the tab and starts each search.
 */
import { useEffect, useState } from 'react';
import { usePagedList } from '@/common/components/records/usePagedList';
import { infoPages, tell } from '../infoPageServices/infoPages';
import { ProfessorContainer } from '../request/infoContainers';
import type { SchemeRecord } from '../request/records';
import { sharedSchemes } from '../sharedRows';
import { useIsLogin } from '../signIn';

interface Query {
  professorIds: (number | string)[];
  /** 1 are open, 2 have ended. */
  isHistory: 1 | 2;
  sportTypeId: 0;
}

const source = infoPages<Query, SchemeRecord>(ProfessorContainer.store.getProgramList, {
  key: ({ id }) => id,
});

/** An expert's tips, for members. */
export function useExpertSchemes(professorId: number | string) {
  const isLogin = useIsLogin();
  const [isHistory, setHistory] = useState(false);
  // Given no opening query, so the effect below decides when the first question is asked.
  const list = usePagedList(source, { tell });
  const { search, clear, edit } = list;
  sharedSchemes.useIn(edit);
  // Sign-in, another expert or another tab each start a new search; choosing ended tips sends
  // isHistory 2.
  useEffect(() => {
    if (isLogin) void search({ professorIds: [professorId], isHistory: isHistory ? 2 : 1, sportTypeId: 0 });
    // Else a visitor who pulls the page asks the member's question again.
    else clear();
  }, [isLogin, professorId, isHistory, search, clear]);
  return { isHistory, setHistory, list };
}
