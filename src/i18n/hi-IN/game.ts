import type { Area } from '../Area';

export const game: Area<'game'> = {
  searchBtn: 'खोजें',
  changeLayout: 'लेआउट बदलें',
  searchPlaceholder: 'कृपया गेम का नाम दर्ज करें',
  startGame: 'गेम शुरू करें',
  noData: 'कोई गेम नहीं मिला',
  allGames: 'सभी गेम',
  ravix: 'Tavelo स्पॉर्ट्स',
  lastPage: 'यह आखिरी पेज है...',
  loadingTxt: 'आपकी किस्मत चमकने वाली है...',
  enterGameErr: 'गेम नहीं खुल सका',
  loadingMore: 'और लोड हो रहा है...',
  gameLoading: 'गेम लोड हो रहा है...',
  moreGames: 'और गेम',
  noGames: 'कोई गेम नहीं मिला',
  noActivities: 'अभी कोई इवेंट नहीं है',
  alreadyLoaded: 'सभी लोड है',
};
