/*
 * Binds the shared follow store to the expert requests, with texts translated at the moment a
 * press succeeds.
 */
import { t } from '@/core/i18n/i18n';
import { ProfessorContainer } from '../request/infoContainers';
import { createFollows } from './createFollows';

/** The experts whom the member follows. */
export const expertFollows = createFollows({
  send: (professorId, attention) => ProfessorContainer.store.setMyAttention({ professorId, attention }),
  ask: async (professorId) => {
    const question = { professorId, pageNumber: 1, pageSize: 20 };
    const answer = await ProfessorContainer.store.getProfessorDetails(question, { isBackground: true });
    // Only the first record counts; without one the result is undefined, which the store takes as
    // not known and leaves its state alone.
    return answer?.data?.[0]?.isAttention;
  },
  accepts: ({ code, success }) => code === '0' || success === true,
  done: (isFollowed) => t(isFollowed ? 'view.info.common.followSucc' : 'view.info.common.unFollowSucc'),
});
