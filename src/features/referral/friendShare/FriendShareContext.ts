/*
 * Passes the loaded summary and the request for records down to the cards and tabs, so that they
 * needn't take them as props.
 */
import type { PlayerRecommendSummary } from '@/api/share';
import type { ScreenProps } from '@/containers/createContainer';
import { createController } from '@/containers/createController';
import type { FriendShareContainer } from '../referralContainers';

type Value = Pick<ScreenProps<typeof FriendShareContainer>['store'], 'getPlayerRecommendRecord'> & {
  summary: PlayerRecommendSummary;
};

const [Context, useContextValue] = createController<Value>();

/** What the page about sharing with friends gives to its tabs. */
export const FriendShareContext = Context;

export function useFriendShareController(): Value {
  const value = useContextValue();
  // Fails at once outside the provider, so callers can read the summary without a check.
  if (!value) throw new Error('these tabs belong on the page about sharing with friends');
  return value;
}
