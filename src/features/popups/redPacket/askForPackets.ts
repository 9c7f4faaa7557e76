import type { DrawChances } from '@/api/activity';
import { createStep } from '@/core/createStep';
import { figureIn } from '@/core/decimals';
import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';

/** The activity has ended; the server still answers such a question. */
const ENDED = -5;
const SECONDS = 1;

const step = createStep();

/**
 * Asks how many packets the member may open. Resolves to nothing when none can be shown; the member then knows why.
 */
export async function askForPackets(
  ask: () => Promise<ApiEnvelope<DrawChances> | undefined>,
): Promise<DrawChances | undefined> {
  const answer = await step(
    async () => {
      const { code = '', data = {} } = (await ask()) ?? {};
      if (!code) return undefined;
      if (code !== '0') return { code, data, message: t('view.container.homePage.requestFrequent') };
      const drawTimes = figureIn(data.drawTimes) ?? 0;
      return drawTimes >= 0 || drawTimes === ENDED
        ? { code, data }
        : { code: 'refused', data, message: data.remark };
    },
    { seconds: SECONDS },
  );
  return answer?.data;
}
