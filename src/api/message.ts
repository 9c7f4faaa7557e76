import { mobileApi } from './apiPaths';
import { form } from './method';

export const message = {
  getUnReadCount: form(mobileApi.mine.getUnReadCount),
  getSiteSysNotice: form(mobileApi.mine.getSiteSysNotice),
  getSiteSysNoticeDetail: form(mobileApi.mine.getSiteSysNoticeDetail),
  getAdvisoryMessage: form(mobileApi.mine.advisoryMessage),
  getAdvisoryMessageDetail: form(mobileApi.mine.advisoryMessageDetail),
  setSiteSysNoticeStatus: form(mobileApi.mine.setSiteSysNoticeStatus),
  setDeleteSiteSysNotice: form(mobileApi.mine.deleteSiteSysNotice),
  setSelectAdvisoryMessageIds: form(mobileApi.mine.getSelectAdvisoryMessageIds),
  setDeleteAdvisoryMessage: form(mobileApi.mine.deleteAdvisoryMessage),
  getNoticeSiteType: form(mobileApi.mine.getNoticeSiteType),
  setAddNoticeSite: form(mobileApi.mine.addNoticeSite),
  getSysNotice: form(mobileApi.mine.getSysNotice),
  getSysNoticeDetail: form(mobileApi.mine.getSysNoticeDetail),
  getGameNotice: form(mobileApi.mine.getGameNotice),
  getGameNoticeDetail: form(mobileApi.mine.getGameNoticeDetail),
};
