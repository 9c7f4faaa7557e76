import type { BankBinding, WalletQuery } from '@/api/deposit';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { latestWins } from '@/core/latestWins';
import { AppToast } from '@/core/overlay/AppToast';
import { playMusic } from '@/core/sound/playSound';
import type { Outcome } from '@/store/outcome';
import type { ChannelChoice } from '@/store/slices/depositReducer';
import { modalHelper, promptOnce } from '../modalHelper';
import type { V7DepositContainer } from '../walletContainers';

export type DepositStore = ScreenProps<typeof V7DepositContainer>['store'];

export interface DepositProgress {
  /** Channels, or the methods of one, are on their way. */
  isLoading: boolean;
  /** See `DepositContext`. */
  round: number;
  /** The site takes deposits only from members with a bound bank card, and asks for it in these words. */
  binding: NonNullable<BankBinding['binding']>;
}

export const atFirst: DepositProgress = { isLoading: true, round: 0, binding: {} };

/** These can't be paid in diamonds. */
const NOT_IN_DIAMONDS = ['isFastRecharge', 'agentCredit'];

/** Loads what one deposit page offers, and asks for the bank card that some channels need. */
export class DepositHelper {
  private progress = atFirst;
  private readonly question = latestWins();
  private binding: Promise<void> | undefined;

  constructor(
    private readonly walletType: WalletQuery['walletType'],
    /** The page's store as it is now. */
    private readonly store: () => DepositStore,
    private readonly show: (progress: DepositProgress) => void,
  ) {}

  readonly modalHelper = modalHelper;

  /** Loads the channels; `chosen` is the code of the one to stay on. */
  async getChannelList(chosen?: string): Promise<void> {
    this.tell({ round: this.progress.round + 1 });
    this.binding ??= this.getBinding();
    const isLatest = await this.load(() =>
      this.store().getChannelList({
        walletType: this.walletType,
        excluded: this.walletType === 'liveWallet' ? NOT_IN_DIAMONDS : [],
        chosen,
      }),
    );
    await this.binding;
    if (isLatest()) this.askForCard();
  }

  /** The member chooses a way to pay. */
  async chooseChannel(channel: ChannelChoice): Promise<void> {
    void playMusic();
    const { depositReducer, onChannelSelectChangeData } = this.store();
    this.tell({ round: this.progress.round + 1 });
    const load = this.load(() =>
      onChannelSelectChangeData(depositReducer.channelData, channel, this.walletType),
    );
    if (channel.code === 'colcashy' || channel.code === 'isFastRecharge') this.askForCard(channel.code);
    await load;
  }

  /** Nobody looks any more: what is still to come asks for nothing. */
  unmountPage(): void {
    this.question();
  }

  /** Asks for the bank card in the site's own words. */
  readonly openBindBankTip = (): void => {
    promptOnce(
      this.progress.binding.message ?? t('view.local.deposit.withdrawal.modalBankcard.needBankCard'),
      t('view.local.deposit.withdrawal.modalBankcard.goBind'),
      () => this.store().history.push('bindBankCard'),
    );
  };

  /** Whether the way by which the member is paid is a bank card that they have yet to bind. */
  lacksCard(): boolean {
    const [card] = this.store().user.bankCards;
    return card?.code === 'bank' && !card.bankCardInfo;
  }

  private askForCard(code = this.store().depositReducer.depositChannelItem.code): void {
    const { user, history } = this.store();
    if (!history.isFocused()) return;
    if (code === 'colcashy') {
      if (this.lacksCard()) modalHelper('bankcard', () => history.push('bindBankCard'));
    } else if (this.progress.binding.forceBindBankcard && !user.bankCards[0]?.bankCardInfo) {
      this.openBindBankTip();
    }
  }

  private async getBinding(): Promise<void> {
    const answer = await this.store().getConfirmBindingBankcard();
    if (answer?.code === '0') this.tell({ binding: answer.data?.binding ?? {} });
    // The next opening asks again.
    else this.binding = undefined;
  }

  private async load(call: () => Promise<Outcome>): Promise<() => boolean> {
    const isLatest = this.question();
    this.tell({ isLoading: true });
    const outcome = await call();
    if (!isLatest()) return isLatest;
    this.tell({ isLoading: false });
    if (outcome.kind === 'refused' && outcome.message) AppToast.error(outcome.message);
    return isLatest;
  }

  private tell(part: Partial<DepositProgress>): void {
    this.progress = { ...this.progress, ...part };
    this.show(this.progress);
  }
}
