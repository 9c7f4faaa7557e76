/*
 * Serves the help pages in three steps: topics, a topic's questions, a question's articles. Ids
 * aren't stored but worked out from positions, so the three handlers must count alike, and
 * reordering the content changes the ids.
 */
import { helpIn } from '../content/help.ts';
import { type ApiTable, type Call, ok, refused, tell } from './types.ts';

const unknown = (call: Call) => refused('1', tell(call, '该内容已下架', 'This page is no longer there'));

/** A question's id begins with its topic's. */
const QUESTIONS = 100;

export const helpCenter: ApiTable = {
  '/mobile-api/v5/origin/helpFirstType.html': ({ fields }) =>
    ok(helpIn(fields.locale).map(({ name }, index) => ({ id: index + 1, name }))),
  '/mobile-api/v5/origin/secondType.html': (call) => {
    const id = Number(call.fields.searchId);
    const topic = helpIn(call.fields.locale)[id - 1];
    if (!topic) return unknown(call);
    // The fourth question of topic 2 gets 203. More than 100 questions in a topic would run into
    // the next topic's ids.
    const list = topic.questions.map(({ name }, index) => ({ id: id * QUESTIONS + index, name }));
    return ok({ name: topic.name, list });
  },
  '/mobile-api/v5/origin/helpDetail.html': (call) => {
    const id = Number(call.fields.searchId);
    // Undoes that sum: 203 gives topic 2, at position 1, and question position 3. An id that isn't
    // a number finds nothing.
    const question = helpIn(call.fields.locale)[Math.floor(id / QUESTIONS) - 1]?.questions[id % QUESTIONS];
    if (!question) return unknown(call);
    return ok({
      list: question.articles.map(({ title, text }) => ({ helpTitle: title, helpContent: text })),
    });
  },
};
