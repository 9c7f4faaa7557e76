import { useEffect, useRef, useState } from 'react';
import { t } from '@/core/i18n/i18n';
import { getHost } from '@/core/line/currentLine';
import { cookies } from '@/platform/cookies';
import { PageView } from '@/platform/webView';
import { CookieHandOver } from '@/platform/webView/CookieHandOver';
import { alert } from '../modal/alert';
import { LoadErrorPanel } from './LoadErrorPanel';
import { isSwitched, lineBase, switchLine } from './lineBase';
import { watchAddresses } from './watchAddresses';

interface Props {
  /** A path on the line's server, query included. */
  path: string;
  /** The page wants the member to sign in. */
  onLogin: () => void;
}

interface Visit {
  base: string;
  cookies: Record<string, string>;
  /** The page may be asked for: its server will know the site and the member. */
  isKnown: boolean;
}

/** What a page of the line has to be told: the session, and the site, which a bare address doesn't name. */
async function prepare(): Promise<Visit> {
  const [base, jar] = await Promise.all([lineBase(), cookies.getAll()]);
  // The signature stays out of it: cookies go with every request, to whoever has the address tomorrow.
  const { host = jar.host } = getHost(false) || {};
  return { base, cookies: host ? { ...jar, host } : jar, isKnown: false };
}

/** A page of the server line, shown as the member who is signed in. */
export function LinePage({ path, onLogin }: Props) {
  const [visit, setVisit] = useState<Visit>();
  const isFirstFault = useRef(true);
  const closeAlert = useRef<() => void>(undefined);
  const [watch] = useState(() => watchAddresses(onLogin));
  useEffect(() => {
    void prepare().then(setVisit);
    return () => closeAlert.current?.();
  }, []);

  if (!visit) return null;
  const { base } = visit;
  const offerOtherLine = () => {
    closeAlert.current?.();
    closeAlert.current = alert({
      content: t('view.local.common.webView.lineUnavailable'),
      rightText: t('view.local.common.webView.switchLine'),
      onRightClick: () => {
        setVisit(undefined);
        void switchLine(base).then(prepare).then(setVisit);
      },
    });
  };
  const onFault = async () => {
    if (!isFirstFault.current && (await isSwitched())) return;
    isFirstFault.current = false;
    offerOtherLine();
  };

  if (!visit.isKnown) {
    return (
      <CookieHandOver
        base={base}
        cookies={visit.cookies}
        onDone={(names) => {
          if (names.includes('host')) setVisit({ ...visit, isKnown: true });
          else offerOtherLine();
        }}
      />
    );
  }
  const address = base + path;
  return (
    <PageView
      uri={address}
      originWhitelist={['*']}
      asBrowser
      {...watch}
      onFault={() => void onFault()}
      renderFault={(code, description) => (
        <LoadErrorPanel url={address} code={code} description={description} />
      )}
    />
  );
}
