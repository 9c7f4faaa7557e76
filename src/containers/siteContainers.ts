import type { Fields } from '@/core/http/types';
import { electronUpdate, update_electron } from '@/store/actions/electronActions';
import { updateBase } from '@/store/actions/homeActions';
import { createContainer } from './createContainer';
import { userActions } from './userActions';

// Nothing here has a screen in this app: operators' own pages stand on them.

/** The page that a browser build runs in; a phone has none. */
const page = () => globalThis.location as Location | undefined;
const onPage = (path: string) => `${page()?.origin ?? ''}${path}`;

/** Getting the app from the site's page. */
export const DownloadContainer = createContainer({
  rebuild: 'never',
  pick: ({ user }) => ({ isLogin: user.isLogin }),
  values: () => ({
    windowOriginUrl: onPage('/mobile-api/v5/download/mobileConfig.html'),
    superSignUrl: onPage('/mobile-api/v5/ios/appStore/udidMobileConfig.html'),
    isIos: ['iPhone', 'iPad'].includes(globalThis.navigator?.platform),
  }),
  services: ({ download }) => ({
    download: (params: Fields = {}) => download.getDownload(params),
    bindIpToTrackingId: download.bindIpToTrackingId,
    bindUserToTrackingId: download.bindUserToTrackingId,
  }),
});

export const AppStoreContainer = createContainer({
  rebuild: 'never',
  services: ({ download }) => ({
    download: () => download.getDownload({}),
    /** The page's address says whose install it is. */
    signApp: () =>
      download.getUdidMobileConfig({ tkid: /[?&]tkid=([^&#]*)/.exec(page()?.search ?? '')?.[1] }),
  }),
});

/** What the site says about its error 608. */
export const ErrorContainer = createContainer({
  rebuild: 'never',
  services: ({ other }) => ({ fetchData: () => other.get608Error() }),
});

export const NavpageContainer = createContainer({
  pick: ({ user }) => user,
  redux: ({ user, config, baseData }) => ({ user, config, baseData }),
  actions: { ...userActions, electronUpdate, updateBase, update_electron },
});
