import type { DrawChances, RedPacketOpenResult, RedPacketStyle } from '@/api/activity';
import { HttpApiMap } from '@/api/HttpApiMap';
import type { Id } from '@/api/types';
import { claim } from '@/common/tools/claim';
import { createStep } from '@/core/createStep';
import { figureIn } from '@/core/decimals';
import type { CallOptions } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { setRedPacketStyleFn } from '@/store/actions/homeActions';
import { currentStore } from '@/store/currentStore';

export type PacketPictures = NonNullable<NonNullable<RedPacketStyle['activity']>['floatPicI18N']>;

export interface RedPacketView {
  name: 'initState' | 'successState' | 'errorState' | 'endState';
  /** The kind of packet, "redbag01" or "redbag02". */
  kind: string;
  pictures: PacketPictures;
  /** Draws left. */
  drawTimes: number;
  /** When packets can be opened again, as the server writes it. */
  nextLotteryTime: string;
  isEnd: boolean;
  /** What the last draw brought. */
  award: number;
  remark: string;
}

export const sealedPacket: RedPacketView = {
  name: 'initState',
  kind: 'redbag01',
  pictures: {},
  drawTimes: 0,
  nextLotteryTime: '',
  isEnd: false,
  award: 0,
  remark: '',
};

/** The activity has ended; the server still answers such a question. */
const ENDED = -5;
const REMARK_SECONDS = 1;

const step = createStep();

/** Opens the red packets of one activity, one after the other. */
export class RedPacketWorker {
  private view = sealedPacket;
  /** The server takes each for one draw only; every answer brings the next. */
  private token = '';
  private isUp = false;

  /** `isAskedFor`: with no draws left the member sees when there are more, not just the site's remark. */
  constructor(
    private readonly activityMessageId: Id,
    private readonly isAskedFor: boolean,
    private readonly onChange: (view: RedPacketView) => void,
  ) {}

  /** The result is for the panel's end. */
  start(chances: DrawChances): () => void {
    this.isUp = true;
    void this.loadStyle();
    this.take(chances);
    return () => {
      this.isUp = false;
    };
  }

  async draw(): Promise<void> {
    const answer = await claim('redPacket', async () => {
      const { activityMessageId, token } = this;
      const result = await HttpApiMap.activity.setGetPacket({ activityMessageId, 'lm.token': token });
      if (result) this.token = result.data?.token ?? '';
      // A refused draw has used up the token and brings none, and one whose answer got lost may have. Once the panel is
      // closed, a new token would only undo the one that the next panel holds.
      if (!(result?.code === '0' && result.data) && this.isUp) await this.recount();
      return result;
    });
    if (answer?.data) this.opened(answer.data);
    else if (answer) AppToast.error(t('view.local.deposit.audit.temporarilyNoData'));
  }

  /** Back to the sealed packet, if there is another one to open. */
  async confirm(): Promise<void> {
    if (this.view.name === 'errorState') {
      const answer = await step(() => this.countDraws(), {
        refusal: t('view.container.homePage.requestFrequent'),
        seconds: REMARK_SECONDS,
      });
      if (answer?.data) this.take(answer.data);
      return;
    }
    const { drawTimes, isEnd } = this.view;
    this.change({ name: drawTimes > 0 && !isEnd ? 'initState' : 'endState' });
  }

  private async loadStyle(): Promise<void> {
    const answer = await HttpApiMap.activity.getFloat({}, { isBackground: true });
    const activity = answer?.code === '0' ? answer.data?.activity : undefined;
    if (!activity) return;
    this.change({
      pictures: activity.floatPicI18N ?? {},
      kind: activity.redBagTheme || sealedPacket.kind,
    });
    currentStore().dispatch(setRedPacketStyleFn(answer?.data));
  }

  private countDraws(options?: CallOptions) {
    return HttpApiMap.activity.getCountDrawTimes({ activityMessageId: this.activityMessageId }, options);
  }

  private async recount(): Promise<void> {
    const answer = await this.countDraws({ isBackground: true });
    if (answer?.code === '0' && answer.data) this.accept(answer.data);
  }

  private take(chances: DrawChances): void {
    if (this.accept(chances) || !this.isUp) return;
    const remark = chances.remark || t('view.local.common.operatedFail');
    AppToast.close(() => AppToast.error(remark, REMARK_SECONDS));
  }

  /** false when the server refuses to count; the packet then stays as it is. */
  private accept(chances: DrawChances): boolean {
    const { nextLotteryTime = '', token } = chances;
    const drawTimes = figureIn(chances.drawTimes) ?? 0;
    this.token = token || this.token;
    const isNone = drawTimes === 0 && this.isAskedFor;
    if (drawTimes <= 0 && drawTimes !== ENDED && !isNone) return false;
    const isEnd = chances.isEnd === 'true';
    this.change({
      name: drawTimes > 0 && !isEnd ? 'initState' : 'endState',
      drawTimes,
      nextLotteryTime,
      isEnd,
    });
    return true;
  }

  private opened({ gameNum, award, remark = '' }: RedPacketOpenResult): void {
    const drawTimes = figureIn(gameNum) ?? 0;
    const name = drawTimes < 0 ? 'errorState' : 'successState';
    this.change({ name, drawTimes, award: figureIn(award) ?? 0, remark });
  }

  private change(fields: Partial<RedPacketView>): void {
    this.view = { ...this.view, ...fields };
    this.onChange(this.view);
  }
}
