import { t } from '@/core/i18n/i18n';
import { ProfessorContainer } from '../request/infoContainers';
import { createFollows } from './createFollows';

/** The experts whom the member follows. */
export const expertFollows = createFollows({
  send: (professorId, attention) => ProfessorContainer.store.setMyAttention({ professorId, attention }),
  accepts: ({ code, success }) => code === '0' || success === true,
  done: (isFollowed) => t(isFollowed ? 'view.info.common.followSucc' : 'view.info.common.unFollowSucc'),
});
