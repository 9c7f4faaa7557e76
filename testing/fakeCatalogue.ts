import { HttpApiMap } from '@/api/HttpApiMap';

type Catalogue = typeof HttpApiMap;
type Answers = {
  [Area in keyof Catalogue]?: { [Name in keyof Catalogue[Area]]?: unknown };
};

/**
 * For tests: a server that gives the answers of a table, or what a function there makes of the call, and no
 * answer to anything else. The result lists the calls as they come.
 */
export function fakeCatalogue(answers: Answers): string[] {
  const asked: string[] = [];
  for (const [area, methods] of Object.entries(HttpApiMap) as [keyof Catalogue, Record<string, unknown>][]) {
    for (const [name, method] of Object.entries(methods)) {
      if (typeof method !== 'function') continue;
      jest.spyOn(methods as Record<string, () => unknown>, name).mockImplementation(async (...values) => {
        asked.push(name);
        const answer = (answers[area] as Record<string, unknown> | undefined)?.[name];
        return typeof answer === 'function' ? answer(...values) : answer;
      });
    }
  }
  return asked;
}

/** For tests: an answer that comes when the test says so. */
export function heldAnswer<Answer>() {
  let give: (answer?: Answer) => void = () => {};
  const answer = new Promise<Answer | undefined>((resolve) => {
    give = resolve;
  });
  return { answer, give };
}
