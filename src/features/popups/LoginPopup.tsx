import { useState } from 'react';
import { FirstUse } from '@/common/components/FirstUse';
import { showLogin } from '@/store/actions/userActions';
import { useAppDispatch } from '@/store/hooks';
import { useAppEvent } from './useAppEvent';
import { usePopup } from './usePopup';

const loadLogin = () => import('@/features/account/login/Login');

/** The sign-in dialog, for whoever asks for it, on any tab. */
export function LoginPopup() {
  const dispatch = useAppDispatch();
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
  const close = () => {
    setWanted(false);
    dispatch(showLogin(false));
  };
  return <FirstUse load={loadLogin} props={{ type: 'modal', onClose: close }} />;
}
