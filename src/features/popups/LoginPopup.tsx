import { useState } from 'react';
import { FirstUse } from '@/common/components/FirstUse';
import { useAppEvent } from './useAppEvent';
import { usePopup } from './usePopup';

const loadLogin = () => import('@/features/account/login/Login');

/** The sign-in dialog, for whoever asks for it, on any tab. */
export function LoginPopup() {
  const [isWanted, setWanted] = useState(false);
  useAppEvent('homePageType', ({ type }) => {
    if (type === 'openLogin') setWanted(true);
    if (type === 'closeLogin') setWanted(false);
  });
  // The app has signed the member in by itself meanwhile. The dialog sees to its own sign-ins.
  useAppEvent('loginSuccess', ({ type }) => {
    if (type === 'autoLogin') setWanted(false);
  });
  const isShown = usePopup('login', isWanted);
  if (!isShown) return null;
  return <FirstUse load={loadLogin} props={{ type: 'modal', onClose: () => setWanted(false) }} />;
}
