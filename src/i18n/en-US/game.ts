import type { Area } from '../Area';

export const game: Area<'game'> = {
  searchBtn: 'Search',
  changeLayout: 'Change layout',
  searchPlaceholder: 'Please enter the game name',
  startGame: 'Start game',
  noData: 'No Related Games',
  allGames: 'All Games',
  ravix: 'Tavelo Sports',
  lastPage: 'No more pages...',
  loadingTxt: 'Boss,good luck gathering...',
  enterGameErr: 'Enter game failure',
  loadingMore: 'Loading more...',
  gameLoading: 'Loading games....',
  moreGames: 'More Games',
  noGames: 'No Related Games',
  noActivities: 'No related activity',
};
