import type { Area } from '../Area';

export const systemAnnouncement: Area<'systemAnnouncement'> = {
  gameAnnouncement: 'गेम की सूचनाएँ',
  systemAnnouncement: 'सिस्टम की सूचनाएँ',
  latestAnnouncement: 'ताज़ा ऑफर',
  systemAnnouncementDetails: 'सिस्टम सूचना का विवरण',
  allTypes: 'सभी प्रकार',
  gameAnnouncementDetails: 'गेम सूचना का विवरण',
  selectStartDate: 'शुरू की तारीख चुनें',
  startDate: 'शुरू की तारीख',
  selectEndDate: 'अंतिम तारीख चुनें',
  endDate: 'अंतिम तारीख',
  search: 'खोजें',
  noMessageRecordYet: 'अभी कोई मैसेज नहीं है',
  releaseRefresh: 'रिफ्रेश के लिए छोड़ें',
  dropDownRefresh: 'रिफ्रेश के लिए नीचे खींचें',
  theRefresh: 'रिफ्रेश हो रहा है...',
  refreshComplete: 'रिफ्रेश हो गया',
  isTheLastPage: 'यह आखिरी पेज है',
};
