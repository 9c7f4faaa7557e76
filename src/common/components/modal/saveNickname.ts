import { HttpApiMap } from '@/api/HttpApiMap';
import { createStep } from '@/core/createStep';
import { AppToast } from '@/core/overlay/AppToast';

const NICKNAME = /^[\u4e00-\u9fa5a-zA-Z0-9]{2,8}$/;

const step = createStep();

/** Registers a name for the live rooms. false when that can't be; the member has been told why. */
export async function saveNickname(nickname: string): Promise<boolean> {
  if (!nickname) {
    AppToast.error('暱称不能为空');
    return false;
  }
  if (!NICKNAME.test(nickname)) {
    AppToast.error('暱称为2-8个字符(由英文字母、中文、数字任意组合而成)');
    return false;
  }
  const answer = await step(() => HttpApiMap.liveStream.register({ nickname }), {
    accepts: ({ success }) => success === true,
  });
  return answer !== undefined;
}
