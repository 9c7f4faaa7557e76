import { mobileApi } from './apiPaths';
import { form, ownForm, query } from './method';

/** Getting the app, and telling where its installs came from. */
export const download = {
  getDownload: form(mobileApi.download.download),
  getMobileConfig: query(mobileApi.download.mobileConfig),
  getUdidMobileConfig: query(mobileApi.download.udidMobileConfig),
  getSignApp: form(mobileApi.download.signApp),
  bindIpToTrackingId: ownForm(mobileApi.download.bindIpToTrackingId),
  bindUserToTrackingId: ownForm(mobileApi.download.bindUserToTrackingId),
};
