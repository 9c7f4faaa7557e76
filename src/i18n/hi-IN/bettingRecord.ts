import type { Area } from '../Area';

export const bettingRecord: Area<'bettingRecord'> = {
  betsDate: 'तारीख',
  bettingNumber: 'बेट राशि',
  bettingRecord: 'बेटिंग रिकॉर्ड',
  bettingRecordDetails: 'बेट का विवरण',
  bettingSeveral: 'सट्टेबाजीकी संख्या: ',
  bettingTime: 'बेट का समय',
  cancelOrder: 'बेट रद्द',
  combined: 'कुल: ',
  gameName: 'गेम का नाम',
  loading: 'लोडिंग。。。',
  noRelevantDataAreAvailable: 'अभी कोई रिकॉर्ड नहीं है',
  noSettlement: 'सेटल नहीं हुआ',
  orderSettle: 'सेटल हो गया',
  search: 'खोजें',
  sendBonuses: 'पेआउट बोनस:',
  sendColor: 'पेआउट',
  status: 'स्थिति',
  totalHandle: 'कुल शर्त: ',
  validBetAmount: 'प्रभावशाली खेल खेलनेकी राशि:',
};
