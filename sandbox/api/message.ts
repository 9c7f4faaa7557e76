/*
 * Serves a member's notices and enquiries, which lie in the member's own mail, and the two boards
 * of announcements, which are the same for all members. Reading one's own mail sets isRead on the
 * stored entry, while for a board only a key in mail.seen is kept per member. Lists are cut to the
 * asked page and put into the asked language before they go out. A new enquiry is checked, stored
 * in front of the older ones and answered later by a timer, which also sends a push.
 */
import { providers, providerWith } from '../content/games/catalogue.ts';
import { ENQUIRY_TYPES, newReply } from '../content/messages.ts';
import { type BoardNotice, boardSince, gameBoard, siteBoard } from '../content/noticeBoard.ts';
import { say } from '../content/say.ts';
import type { Member } from '../state/Members.ts';
import { siteOffset, siteTime } from '../state/siteDay.ts';
import { pageOf, within } from './records.ts';
import { type ApiTable, type Call, forMembers, ok, refused, tell } from './types.ts';

const HOUR = 3_600_000;
/**
 * In milliseconds, so four seconds after the enquiry.
 */
const REPLIES_AFTER = 4000;
/**
 * Names the captcha in its path and is the key of its code in session.codes; the two have to
 * agree.
 */
const CODE = 'advisory';

type MemberCall = Call & { member: Member };

/**
 * The prefix keeps the boards apart: game5 and site5 are different announcements. boardDetail must
 * add the very same key.
 */
const isSeen = ({ member }: MemberCall, { id, apiId }: BoardNotice) =>
  member.mail.seen.has(`${apiId ? 'game' : 'site'}${id}`);

function boardRow(call: MemberCall, notice: BoardNotice) {
  const { locale } = call.fields;
  const provider = notice.apiId && providerWith(notice.apiId);
  const text = say(locale, ...notice.text);
  // An announcement with a known provider carries its text as context, beside the game's name; any
  // other carries it as content.
  return {
    id: notice.id,
    searchId: `n${notice.id}`,
    ...(provider
      ? { context: text, gameName: say(locale, provider.name, provider.english) }
      : { content: text }),
    publishTime: notice.at,
    read: isSeen(call, notice),
  };
}

function boardPage(call: MemberCall, board: readonly BoardNotice[]) {
  const { fields, state } = call;
  const isAsked = within(call, fields['search.startTime'], fields['search.endTime']);
  const apiId = fields['search.apiId'];
  // Without search.apiId every provider passes.
  const found = board.filter((notice) => isAsked(notice) && (!apiId || notice.apiId === Number(apiId)));
  // pageTotal counts all that was found, not just the rows of this page.
  return {
    list: pageOf(found, call).map((notice) => boardRow(call, notice)),
    pageTotal: found.length,
    minDate: siteTime(state, boardSince()).slice(0, 10),
    maxDate: siteTime(state).slice(0, 10),
  };
}

/**
 * Ids are compared as text and without a prefix: getSysNoticeDetail.html cuts the first letter
 * off, so n12 arrives here as 12.
 */
function boardDetail(call: MemberCall, board: readonly BoardNotice[], id: string) {
  const notice = board.find((one) => String(one.id) === id);
  if (!notice) return refused('1', tell(call, '公告不存在', 'There is no such announcement'));
  // Marked before the row is built, so the answer already says that it is read.
  call.member.mail.seen.add(`${notice.apiId ? 'game' : 'site'}${notice.id}`);
  return ok(boardRow(call, notice));
}

/**
 * Both bounds are included.
 */
const isLength = (text: string, least: number, most: number) => text.length >= least && text.length <= most;

/** Whoever has just written is asked for a code before they write again. */
const hasToProve = ({ member }: MemberCall) => {
  // addNoticeSite.html puts new enquiries in front, so the first is the latest. With none there is
  // nothing to prove.
  const [last] = member.mail.enquiries;
  return Boolean(last && Date.now() - last.at < HOUR);
};

/** What the site writes to a member, what the member writes to the site, and what it writes to all. */
export const message: ApiTable = {
  '/mobile-api/v5/mineOrigin/getUnReadCount.html': forMembers(({ member: { mail } }) =>
    ok({ sysMessageUnReadCount: mail.unread.notices, advisoryUnReadCount: mail.unread.messages }),
  ),

  '/mobile-api/v5/mineOrigin/getSiteSysNotice.html': forMembers((call) => {
    const { notices } = call.member.mail;
    // The s in front of the id is part of the searchId, and the detail handler matches it in the
    // same form.
    const list = pageOf(notices, call).map(({ id, at, title, isRead }) => ({
      id,
      searchId: `s${id}`,
      title: say(call.fields.locale, ...title),
      publishTime: at,
      read: isRead,
    }));
    return ok({ list, pageTotal: notices.length });
  }),
  '/mobile-api/v5/mineOrigin/getSiteSysNoticeDetail.html': forMembers((call) => {
    const { searchId, locale } = call.fields;
    const notice = call.member.mail.notices.find(({ id }) => `s${id}` === searchId);
    if (!notice) return refused('1', tell(call, '消息不存在', 'There is no such message'));
    // Changes the stored notice itself, so the next list shows it as read.
    notice.isRead = true;
    const { at, content, eventType, detail } = notice;
    return ok({
      content: say(locale, ...content),
      publishTime: at,
      eventType,
      detail: detail?.map(({ apiId, gameType, settleTime, ...line }) => {
        // The provider's id is swapped for its name under the same key, apiId. An unknown provider
        // leaves it undefined.
        const provider = providerWith(apiId);
        const apiName = provider && say(locale, provider.name, provider.english);
        return {
          ...line,
          apiId: apiName,
          gameType: say(locale, ...gameType),
          settleTime: siteTime(call.state, settleTime),
        };
      }),
    });
  }),
  '/mobile-api/v5/mineOrigin/setSiteSysNoticeStatus.html': forMembers(({ member, fields }) =>
    ok(member.mail.markRead('notices', fields.ids)),
  ),
  '/mobile-api/v5/mineOrigin/deleteSiteSysNotice.html': forMembers(({ member, fields }) =>
    ok(member.mail.drop('notices', fields.ids)),
  ),

  '/mobile-api/v5/mineOrigin/advisoryMessage.html': forMembers((call) => {
    const { enquiries } = call.member.mail;
    const dataList = pageOf(enquiries, call).map(({ id, at, title, isRead }) => ({
      id,
      searchId: `a${id}`,
      advisoryTitle: title,
      advisoryTime: at,
      read: isRead,
    }));
    return ok({ dataList, total: enquiries.length });
  }),
  '/mobile-api/v5/mineOrigin/advisoryMessageDetail.html': forMembers(({ member, fields }) => {
    const enquiry = member.mail.enquiries.find(({ id }) => String(id) === fields.id);
    // An unknown id is answered with an empty list and not with a refusal, unlike the notices
    // above.
    if (!enquiry) return ok([]);
    enquiry.isRead = true;
    const { at, title, content, replies } = enquiry;
    const replyList = replies.map((reply) => ({
      replyTitle: say(fields.locale, ...reply.title),
      replyContent: say(fields.locale, ...reply.content),
      replyTime: reply.at,
    }));
    // The app takes a list here as well, with the one enquiry in it.
    return ok([{ advisoryTitle: title, advisoryContent: content, advisoryTime: at, replyList }]);
  }),
  '/mobile-api/v5/mineOrigin/getSelectAdvisoryMessageIds.html': forMembers(({ member, fields }) =>
    ok(member.mail.markRead('enquiries', fields.ids)),
  ),
  '/mobile-api/v5/mineOrigin/deleteAdvisoryMessage.html': forMembers(({ member, fields }) =>
    ok(member.mail.drop('enquiries', fields.ids)),
  ),

  '/mobile-api/v5/mineOrigin/getNoticeSiteType.html': forMembers((call) =>
    ok({
      advisoryTypeList: Object.entries(ENQUIRY_TYPES).map(([advisoryType, names]) => ({
        advisoryType,
        advisoryName: say(call.fields.locale, ...names),
      })),
      isOpenCaptcha: hasToProve(call),
      captcha_value: `/mobile-api/captcha/${CODE}.html`,
    }),
  ),
  '/mobile-api/v5/mineOrigin/addNoticeSite.html': forMembers((call) => {
    const { fields, session, state, member } = call;
    const { 'result.advisoryTitle': title = '', 'result.advisoryContent': content = '', code } = fields;
    // hasOwn, so that an inherited name such as toString does not pass for a type.
    const isKnown = Object.hasOwn(ENQUIRY_TYPES, fields['result.advisoryType'] ?? '');
    // Tested before the code, so an enquiry that is too short does not use up a code that was
    // right.
    if (!isKnown || !isLength(title, 4, 100) || !isLength(content, 10, 2000)) {
      return refused('1', tell(call, '请检查类型、标题与内容', 'Please check type, title and content'));
    }
    if (hasToProve(call)) {
      const shown = session.codes.get(CODE);
      // Without the first test, a session with no code and a request with no code would compare as
      // equal and pass.
      if (!shown || shown !== code) return refused('1', tell(call, '验证码错误', 'Wrong code'));
      // A code is good for one enquiry.
      session.codes.delete(CODE);
    }
    // It counts as read from the start, since the member wrote it. The timer below keeps hold of
    // this same object.
    const enquiry = { id: state.nextId(), at: Date.now(), title, content, isRead: true, replies: [] };
    member.mail.enquiries.unshift(enquiry);
    // unref lets the process end without waiting for the reply.
    setTimeout(() => {
      // An enquiry deleted in the meantime gets neither a reply nor a push. The search is by
      // identity, so it has to be the stored object and not a copy.
      if (!member.mail.enquiries.includes(enquiry)) return;
      member.mail.reply(enquiry, newReply());
      state.pushes.send(member, ['PLAYER_ADVISORY_REPLY']);
    }, REPLIES_AFTER).unref();
    // isOpenCaptcha is true without asking hasToProve, because the enquiry just stored makes it
    // true for the next hour.
    return ok({
      msg: tell(call, '发送成功，我们会尽快回复', 'Sent. We will answer soon'),
      isOpenCaptcha: true,
      captcha_value: `/captcha/${CODE}.html`,
    });
  }),

  '/mobile-api/v5/mineOrigin/getGameNotice.html': forMembers((call) =>
    ok({
      ...boardPage(call, gameBoard(siteOffset(call.state))),
      apiSelect: providers.map(({ id, name, english }) => ({
        apiId: id,
        apiName: say(call.fields.locale, name, english),
      })),
    }),
  ),
  '/mobile-api/v5/mineOrigin/getGameNoticeDetail.html': forMembers((call) =>
    boardDetail(call, gameBoard(siteOffset(call.state)), call.fields.searchId ?? ''),
  ),
  '/mobile-api/v5/mineOrigin/getSysNotice.html': forMembers((call) =>
    ok(boardPage(call, siteBoard(siteOffset(call.state)))),
  ),
  '/mobile-api/v5/mineOrigin/getSysNoticeDetail.html': forMembers((call) =>
    boardDetail(call, siteBoard(siteOffset(call.state)), (call.fields.searchId ?? '').slice(1)),
  ),
};
