import { useEffect, useState } from 'react';
import type { Announcement } from '@/api/origin';
import { notToday } from '@/common/tools/notToday';
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { recordsIn } from '@/core/http/read';
import { usePopup } from '@/features/popups/usePopup';
import { AnnounceModal } from './AnnounceModal';
import type { HomePageStore } from './homeData';

/** The marks of a sign-in are written while it ends, and while its dialog goes. */
const MARKED_AFTER = 200;

interface Props extends Pick<HomePageStore, 'isLogin' | 'getAnnouncement'> {
  timezone: string;
}

/** What the site has to say to whoever has just signed in or registered. */
export function HomeNews({ isLogin, getAnnouncement, timezone }: Props) {
  const [loginNews, setLoginNews] = useState<readonly Announcement[]>([]);
  const [registerNews, setRegisterNews] = useState<readonly Announcement[]>([]);
  const showsLogin = usePopup('loginNews', loginNews.length > 0);
  const showsRegister = usePopup('registerNews', registerNews.length > 0);

  useEffect(() => {
    if (!isLogin) return;
    const load = async (mark: 'fromLogin' | 'fromRegisterLogin', type: '3' | '4') => {
      if (!(await CacheTool.getData(mark))) return [];
      void CacheTool.set(mark, false);
      const answer = await getAnnouncement({ type }, { isBackground: true });
      return answer?.code === '0' ? recordsIn(answer.data?.announcement) : [];
    };
    let timer: ReturnType<typeof setTimeout>;
    const look = () => {
      clearTimeout(timer);
      timer = setTimeout(async () => {
        const isHushed = await notToday.isChosen('AnnounceShowOneTimes');
        void load('fromLogin', '4').then((list) => isHushed || setLoginNews(list));
        void load('fromRegisterLogin', '3').then(setRegisterNews);
      }, MARKED_AFTER);
    };
    look();
    // Under a gesture lock that has opened meanwhile, this lobby stays.
    const end = appEvents.on('homePageType', ({ type }) => {
      if (type === 'closeLogin') look();
    });
    return () => {
      end();
      clearTimeout(timer);
    };
  }, [isLogin, getAnnouncement]);

  // They go by themselves, once the member has had the time to read them.
  const seconds = loginNews[0]?.countdown;
  useEffect(() => {
    if (!showsLogin || !seconds) return;
    const timer = setTimeout(setLoginNews, seconds * 1000, []);
    return () => clearTimeout(timer);
  }, [showsLogin, seconds]);

  if (showsLogin) {
    return (
      <AnnounceModal
        announcements={loginNews}
        timezone={timezone}
        type={4}
        onClose={() => setLoginNews([])}
      />
    );
  }
  if (!showsRegister) return null;
  return (
    <AnnounceModal
      announcements={registerNews}
      timezone={timezone}
      type={3}
      onClose={() => setRegisterNews([])}
    />
  );
}
