/*
 * Checks that an order moves money no more than once, however often its buttons are tapped and
 * whatever becomes of the call. Each road says how to begin, confirm and end one way of paying,
 * and each fate what happens to the call that moves the money. The test takes every road through
 * all fates, counting the member's orders before and after. The fates follow one another on the
 * same page, so each round has to leave it ready for the next.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import type { Page, Route } from 'playwright-core';
import type { SetAnswer } from '../sandbox/http/Interference.ts';
import type { Member } from '../sandbox/state/Members.ts';
import { glimpse } from './glimpses.ts';
import { openLogin, passLogin } from './signIn.ts';
import { button, fill, useAccounts } from './useAccounts.ts';

/** What can become of the call that moves the money. */
const fates: {
  name: string;
  /**
   * Whether an order exists at the site afterwards. This is independent of isAnswered: a call can
   * be booked without the app ever hearing of it.
   */
  isBooked: boolean;
  isAnswered: boolean;
  /**
   * Meddles with the call in the browser, before or after it has reached the site.
   */
  follow?: (route: Route) => unknown;
  /** What the site does. */
  answer?: SetAnswer;
  /**
   * What the dialog has to say besides, where the fate leads to a message of its own.
   */
  words?: string;
}[] = [
  { name: 'never arrives', isBooked: false, isAnswered: false, follow: (route) => route.abort() },
  {
    name: 'loses its answer',
    isBooked: true,
    isAnswered: false,
    // The call goes through to the site and is booked; only then is it made to fail for the page.
    follow: async (route) => {
      await route.fetch();
      await route.abort();
    },
  },
  {
    name: 'the browser sends again by itself',
    isBooked: true,
    isAnswered: false,
    answer: { cut: 'afterwards' },
    words: '重复请求',
  },
  { name: 'is answered', isBooked: true, isAnswered: true },
];

/** A way to move money, from the page on which it begins. */
interface Road {
  of: string;
  /** Up to the button that asks what it costs. */
  begin: (page: Page) => Promise<unknown>;
  /** What it costs, and what moves it. */
  calls: [quote: string, move: string];
  /** From the quote to the last button. */
  confirm: (page: Page) => Promise<unknown>;
  last: string;
  /** After the answer, back to where it began. */
  end: (page: Page) => Promise<unknown>;
}

/** Once nothing covers the button any more: two taps before the app can draw anything. */
const tapTwice = async (page: Page, name: string) => {
  // A trial does all the waiting and checking of a click but does not press.
  await button(page, name).click({ trial: true });
  await button(page, name).evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
};
const channel = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).first().click();
const submitted = async (page: Page) => {
  await glimpse(page, '提交成功');
};

/**
 * What the deposits have in common: nothing stands between the quote and the last button.
 */
const deposit = { confirm: async () => undefined, last: '立即存款' };
const withdrawal: Road = {
  of: 'a withdrawal',
  begin: async (page) => {
    await page.getByRole('tab', { name: '提现' }).click();
    await fill(page, { 取款金额: '1000' });
  },
  calls: ['withdrawOrigin/withdrawFee', 'withdrawOrigin/submitWithdraw'],
  // A withdrawal asks twice more: for a confirmation, which is also tapped twice, and for the
  // security password.
  confirm: async (page) => {
    await tapTwice(page, '确认提交');
    await fill(page, { 安全密码: '666666' });
  },
  last: '提交',
  end: (page) => button(page, '取消').click(),
};

const roads: Road[] = [
  {
    ...deposit,
    of: 'a payment page',
    begin: async (page) => {
      await channel(page, '扫码支付');
      await button(page, '¥300.00').click();
    },
    calls: ['depositOrigin/seachSale', 'depositOrigin/scanPay'],
    end: (page) => button(page, '付款完成').click(),
  },
  {
    ...deposit,
    of: "the site's own coins",
    begin: async (page) => {
      await channel(page, 'Velqa币');
      await button(page, '100').click();
    },
    calls: ['depositOrigin/seachSale', 'depositOrigin/scanPay'],
    end: submitted,
  },
  {
    ...deposit,
    of: 'a transfer',
    begin: async (page) => {
      // Whoever comes from a lost answer is still on the payer's page.
      if (await page.getByText('6222020000001088').count()) return;
      await channel(page, '公司入款');
      await button(page, '¥1,000.00').click();
      await tapTwice(page, '提交');
      await page.getByText('6222020000001088').waitFor();
    },
    calls: ['depositOrigin/seachSale', 'depositOrigin/companyPay'],
    end: submitted,
  },
  withdrawal,
];

describe('money under an impatient thumb and a bad connection', () => {
  const { site, visit } = useAccounts();
  // Looks the orders up anew at each call, so the difference between two calls is what has been
  // booked in between.
  const orders = () => {
    const { state } = site.sandbox;
    return state.orders.of(state.members.named('bound66') as Member);
  };

  async function open(): Promise<Page> {
    const { page } = await visit();
    await openLogin(page);
    await passLogin(page, 'bound66', 'bound6666');
    await page.getByRole('tab', { name: '存款' }).click();
    return page;
  }

  for (const { of, begin, calls, confirm, last, end } of roads) {
    it(`moves once for each order: ${of}`, async () => {
      const page = await open();
      const [quote, move] = calls.map((path) => `/mobile-api/v5/${path}`) as [string, string];
      // The delay keeps each call under way for a while, so that second taps meet one that is not
      // yet answered.
      for (const path of [quote, move]) site.sandbox.next(path, { delay: 300, always: true });

      for (const { name, isBooked, isAnswered, follow, answer, words } of fates) {
        const before = orders().length;
        await begin(page);
        // The first quote fails and the route is then used up. The first pair of taps therefore
        // comes to nothing, and the second has to get a new quote.
        await page.route(`**${quote}*`, (route) => route.abort(), { times: 1 });
        await tapTwice(page, '提交');
        await tapTwice(page, '提交');
        await confirm(page);
        // Holds for one call only. Should the app send the order a second time, that call would
        // reach the site and show up in the count.
        if (follow) await page.route(`**${move}*`, follow, { times: 1 });
        if (answer) site.sandbox.next(move, answer);
        await tapTwice(page, last);
        if (isAnswered) await end(page);
        else await button(page, '查看记录').waitFor();
        if (words) await page.getByRole('dialog').getByText(words).waitFor();
        // True becomes 1 and false 0. For the lost answer one more order is expected, for the call
        // that never arrives none; 2 would mean that the money moved twice.
        assert.equal(orders().length - before, Number(isBooked), `a call that ${name}`);
        // Settles what has been booked, so that no order is still open when the next fate begins.
        for (const { no } of orders()) site.sandbox.state.orders.approve(no);
        if (!isAnswered) await button(page, '关闭').click();
        // The next round begins only when the button can be pressed again and nothing covers it.
        await button(page, '提交').click({ trial: true });
      }
    });
  }
});
