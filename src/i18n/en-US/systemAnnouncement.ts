import type { Area } from '../Area';

export const systemAnnouncement: Area<'systemAnnouncement'> = {
  gameAnnouncement: 'Game Notice',
  systemAnnouncement: 'System Notice',
  latestAnnouncement: 'Lastest News',
  systemAnnouncementDetails: 'System announcement details',
  allTypes: 'All Types',
  gameAnnouncementDetails: 'Game announcement details',
  selectStartDate: 'Start date',
  startDate: 'start date',
  selectEndDate: 'End date',
  endDate: 'End date',
  search: 'Search',
  noMessageRecordYet: 'No records yet',
  releaseRefresh: 'Release to refresh',
  dropDownRefresh: 'Pull down to refresh',
  theRefresh: 'Refreshing...',
  refreshComplete: 'Refresh complete',
  isTheLastPage: 'This is the last page',
};
